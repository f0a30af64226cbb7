/** Rugs, cushions, curtains, bed and bath linen. */
import { ellipse, path, stroke } from '../studio/brush';
import { type Paint, type Shape, thing } from '../studio/paint';
import { both, looks, oval, piece, seam, slab } from '../studio/piece';

const brass = '#c9a45c';
/**
 * The spread comes first, so `round` and `puff` here win over the cushion look. Shapes below
 * spread `soft` in the same way and put their own values after it; moved in front, those values
 * would be lost.
 */
const soft = { ...looks.cushion, round: 30, puff: 0.85 };

/**
 * The fringe is joined first so that the mat covers its inner ends: the threads start at y 96,
 * while the mat reaches 98. One path holds the upper and the lower thread, and 30 steps of 9.8
 * carry x from -142 to about 142. The medallion is left to plain rugs, as it would compete with a
 * printed pattern.
 */
const rug = (p: Paint) =>
  Array.from({ length: 30 }, (_, i) =>
    stroke(`M${-142 + i * 9.8} -96l0 -12M${-142 + i * 9.8} 96l0 12`, '#ded3bd', 3),
  ).join('') +
  piece(p, slab(-148, -98, 296, 196, 3), { ...looks.cushion, round: 6, puff: 0.35, crease: 0.12 }) +
  stroke(slab(-134, -84, 268, 168, 2), p.accent, 5, 0.75) +
  stroke(slab(-123, -73, 246, 146, 2), p.accent, 1.8, 0.6) +
  (p.pattern === 'plain' ? medallion(p) : '');

/**
 * Three nested figures, largest first. The middle one is filled with the base colour and so turns
 * the outer accent figure into a ring. The corner path spells out just the right-hand corners, x
 * 88 to 120, and is passed through `both`.
 */
const medallion = (p: Paint) =>
  path(
    'M0 -58C30 -40 84 -26 92 0C84 26 30 40 0 58C-30 40 -84 26 -92 0C-84 -26 -30 -40 0 -58Z',
    p.accent,
    'fill-opacity=".55"',
  ) +
  path('M0 -38C20 -26 54 -16 60 0C54 16 20 26 0 38C-20 26 -54 16 -60 0C-54 -16 -20 -26 0 -38Z', p.base) +
  path('M0 -18L22 0L0 18L-22 0Z', p.accent, 'fill-opacity=".75"') +
  both(
    path(
      'M120 -70L88 -70C104 -62 112 -54 120 -38ZM120 70L88 70C104 62 112 54 120 38Z',
      p.accent,
      'fill-opacity=".55"',
    ),
  );

/**
 * The sides bow inwards between the corners: from x 110 the curve pulls towards 100 and passes
 * about 102.5 halfway down. The seam follows the upper and lower edges with numbers of its own, so
 * a changed outline needs a changed seam.
 */
const pillow = (p: Paint) =>
  piece(
    p,
    'M-104 -100C-60 -92 60 -92 104 -100C110 -98 112 -94 110 -88C100 -50 100 50 110 92C112 100 106 104 98 102C60 94 -60 94 -100 102C-108 102 -112 98 -110 90C-100 50 -100 -50 -110 -90C-112 -98 -108 -102 -104 -100Z',
    { ...soft, round: 60, crease: 0.3 },
  ) + seam(p, 'M-106 -97C-60 -88 60 -88 107 -97M-106 99C-60 90 60 90 104 99', 0.5);

/**
 * The 24 threads run from x -92 to 92 and lean by -1, 0 or 1 in turn, from `(i % 3) - 1`. They
 * start at y 108, the lower edge of the body, which is painted after them. The body also covers
 * the lower part of the folded top, from about y -70 down.
 */
const throwover = (p: Paint) =>
  Array.from({ length: 24 }, (_, i) => stroke(`M${-92 + i * 8} 108l${(i % 3) - 1} 20`, p.tone(-0.1), 3)).join(
    '',
  ) +
  piece(p, slab(-98, -110, 196, 76, 16), { ...soft, round: 24, crease: 0.5 }) +
  piece(p, 'M-98 -70C-60 -60 60 -60 98 -70L98 108L-98 108Z', { ...soft, round: 18, crease: 0.9, puff: 0.5 }) +
  seam(p, 'M-98 -62C-50 -52 50 -52 98 -62', 0.5);

const curtain = (p: Paint) => {
  // One hanging strip, about 25 wide. Strips within a panel stand 24 apart, so at the top
  // neighbours overlap by one unit and no gap shows between them.
  const fold = (x: number) =>
    `M${x} 8C${x + 4} 100 ${x - 4} 220 ${x + 2} 318Q${x + 13} 324 ${x + 26} 318C${x + 22} 220 ${x + 30} 100 ${x + 25} 8Z`;
  // The rod and rings come after the cloth and lie over it. Each ring sits above the middle of a
  // strip: the strip from 32 to 57 has its ring at 44. Moving a strip means moving its ring too.
  return (
    [-128, -104, -80, -56, 32, 56, 80, 104]
      .map((x) => piece(p, fold(x), { crease: 0.3, puff: 0.9 }))
      .join('') +
    piece(p.in(brass), slab(-150, -6, 300, 9, 4), looks.metal) +
    both(
      piece(p.in(brass), oval(152, -2, 9), looks.plastic) +
        [44, 68, 92, 116]
          .map((x) => ellipse(x, 0, 5, 8, 'none', `stroke="${brass}" stroke-width="2.6"`))
          .join(''),
    )
  );
};

/** Bed linen, folded into a stack and tied with a ribbon. */
const linen = (p: Paint) =>
  piece(p, slab(-118, 62, 236, 62, 22, 12), { ...soft, round: 22, crease: 0.3 }) +
  seam(p, 'M-118 92C-60 98 60 98 118 92', 0.6) +
  piece(p, slab(-114, 8, 228, 60, 22, 14), { ...soft, round: 22, crease: 0.3 }) +
  seam(p, 'M-114 38C-60 44 60 44 114 38', 0.6) +
  piece(p.in(p.tone(0.35)), slab(-104, -38, 208, 52, 24, 18), { ...soft, round: 24, crease: 0.4 }) +
  piece(p.in(p.accent), slab(-11, -40, 22, 166, 2), { ...looks.card, trim: true }) +
  piece(
    p.in(p.accent),
    'M0 -40C-20 -66 -52 -64 -50 -48C-48 -32 -20 -32 0 -40C20 -32 48 -32 50 -48C52 -64 20 -66 0 -40Z',
    { ...looks.cushion, round: 8, trim: true },
  );

const towels = (p: Paint) => {
  // `tone` is handed on as the roll's `light`, not as a colour. The three stripes stand at x 62,
  // 72 and 82, the middle one wider, and stop 2 units short of the roll's upper and lower edges.
  const roll = (y: number, tone: number) =>
    piece(p, slab(-106, y, 212, 56, 26, 20), { ...soft, round: 26, crease: 0.35, light: tone }) +
    Array.from({ length: 3 }, (_, i) =>
      stroke(`M${62 + i * 10} ${y + 2}L${62 + i * 10} ${y + 54}`, p.accent, i === 1 ? 5 : 2, 0.5),
    ).join('') +
    seam(p, `M-106 ${y + 30}C-50 ${y + 34} 40 ${y + 34} 106 ${y + 30}`, 0.45);
  // Lowest roll first. Rolls are 56 high but placed 52 apart, so each later one overlaps the one
  // beneath by 4 units.
  return roll(104, -0.1) + roll(52, 0) + roll(0, 0.1);
};

/**
 * Painted from the headboard forwards: pale pillows, coloured pillows, cover, turned-down edge.
 * The cover must follow the pillows because it hides their lower ends, which reach y -4 while its
 * top edge lies at -14 or higher. The turned-down strip repeats that top edge exactly.
 */
const duvet = (p: Paint) =>
  piece(p.in('#f5f2ec'), slab(-150, -86, 142, 70, 26), { ...soft, round: 28, crease: 0.5 }) +
  piece(p.in('#f5f2ec'), slab(8, -86, 142, 70, 26), { ...soft, round: 28, crease: 0.5 }) +
  piece(p, slab(-136, -64, 122, 60, 22), { ...soft, round: 24, crease: 0.5 }) +
  piece(p, slab(14, -64, 122, 60, 22), { ...soft, round: 24, crease: 0.5 }) +
  piece(p, 'M-160 -14C-80 -24 80 -24 160 -14L176 116C90 132 -90 132 -176 116Z', {
    ...soft,
    round: 30,
    crease: 1.3,
  }) +
  piece(p.in(p.tone(0.4)), 'M-160 -14C-80 -24 80 -24 160 -14L164 18C80 8 -80 8 -164 18Z', {
    ...soft,
    round: 12,
    trim: true,
  });

/**
 * The boxes are x, y, width and height, and must take in strokes as well as outlines: the rug's
 * threads end at y -108 with round caps 1.5 further out, inside the box's -112. `put` in goods.ts
 * scales and centres by these numbers.
 */
export const textiles = {
  rug: thing(rug, [-150, -112, 300, 224], false),
  cushion: thing(pillow, [-114, -104, 228, 210], false),
  throw: thing(throwover, [-100, -112, 200, 242], false),
  curtain: thing(curtain, [-164, -14, 328, 338], false),
  linen: thing(linen, [-120, -66, 240, 192]),
  towels: thing(towels, [-108, -2, 216, 164]),
  duvet: thing(duvet, [-178, -88, 356, 218], false),
} satisfies Record<string, Shape>;
