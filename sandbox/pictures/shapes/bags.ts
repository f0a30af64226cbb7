/** Bags and luggage. */
import { ellipse, path, rect, stitch, stroke } from '../studio/brush';
import type { Drawing, Paint, Shape } from '../studio/paint';
import { both, looks, pair, piece, seam, slab } from '../studio/piece';

/**
 * The spread comes first, so round and gloss here replace whatever the leather look sets.
 */
const hide = { ...looks.leather, round: 22, gloss: 0.35 };
const panel = { ...looks.leather, round: 6, puff: 0.45, trim: true, gloss: 0.3 };
const brass = '#cda75c';
const steel = '#c4c8cd';

/**
 * Fixes the drawing function and box at load time; draw runs once the returned Shape receives a
 * Paint. The box reads as left, top, width, height, so for the handbag's [-126, -2, 252, 258] the
 * focus is x 0, y -2 + 258 * 0.55 = 139.9, with 252 * 0.55 = 138.6 as third value.
 */
const bag =
  (draw: (p: Paint) => string, box: Drawing['box'], stands = true): Shape =>
  (p) => ({
    art: draw(p),
    box,
    stands,
    focus: [0, box[1] + box[3] * 0.55, box[2] * 0.55],
  });

/** A handle: a thick line that the lamp rounds off. */
const handle = (p: Paint, d: string, width: number, light = 0) =>
  stroke(d, p.tone(light - 0.28), width) +
  stroke(d, p.tone(light), width * 0.72, 1, 'transform="translate(-.8 -.8)"') +
  stroke(
    d,
    p.tone(light + 0.4),
    width * 0.18,
    0.7,
    `transform="translate(${-width * 0.16} ${-width * 0.16})"`,
  );

/**
 * Later markup paints over earlier markup. The strap goes first so that the body hides its ends at
 * y 108, and the brass tabs, centred on x 52, then cover the places where it enters.
 */
function handbag(p: Paint): string {
  // The top edge up to 104 96 is repeated in the flap below; change both together or the flap no
  // longer meets the body.
  const body =
    'M-104 96C-60 88 60 88 104 96C112 140 120 190 124 226C126 242 116 248 100 250C40 256 -40 256 -100 250C-116 248 -126 242 -124 226C-120 190 -112 140 -104 96Z';
  return (
    handle(p, 'M-52 108C-52 20 -30 4 0 4C30 4 52 20 52 108', 9, -0.1) +
    piece(p, body, hide) +
    piece(p, 'M-104 96C-60 88 60 88 104 96L108 122C90 168 40 184 0 184C-40 184 -90 168 -108 122Z', {
      ...panel,
      round: 10,
    }) +
    stitch('M-102 122C-84 162 -38 177 0 177C38 177 84 162 102 122', p.tone(-0.55), 0.7) +
    both(rect(46, 92, 12, 20, 4, brass) + ellipse(52, 98, 2.4, 2.4, '#7d6230')) +
    piece(p.in(brass), slab(-13, 168, 26, 24, 5), { ...looks.metal, trim: true }) +
    rect(-5, 176, 10, 5, 2, '#8b6d36')
  );
}

/**
 * The rear handle precedes the body, which hides its ends at y 96. The front handle follows the
 * body, and its ends at x 58 are covered by patches spanning x 50 to 67.
 */
const tote = (p: Paint) =>
  handle(p, 'M-46 96C-46 10 -34 2 0 2C34 2 46 10 46 96', 8, -0.2) +
  piece(
    p,
    'M-116 78C-40 84 40 84 116 78C112 140 104 206 98 262C40 270 -40 270 -98 262C-104 206 -112 140 -116 78Z',
    { ...hide, gloss: 0.15, crease: 0.35 },
  ) +
  stitch('M-113 92C-40 98 40 98 113 92', p.tone(-0.55), 0.6) +
  handle(p, 'M-58 150C-60 60 -44 26 0 26C44 26 60 60 58 150', 9) +
  pair(p, slab(50, 142, 17, 40, 3, 8), panel) +
  both(ellipse(58.5, 152, 2.6, 2.6, brass) + ellipse(58.5, 170, 2.6, 2.6, brass));

/**
 * Calls quilting, a const declared further down. That works because this arrow runs when a picture
 * is drawn, after the module has finished loading.
 */
const crossbody = (p: Paint) =>
  stroke('M-92 112C-124 40 -60 -14 0 -14C60 -14 124 40 92 112', brass, 5, 1, 'stroke-dasharray="7 3"') +
  piece(p, slab(-100, 96, 200, 132, 18, 26), { ...hide, round: 18 }) +
  piece(
    p,
    'M-100 114C-100 102 -92 96 -82 96L82 96C92 96 100 102 100 114L100 150C70 176 30 182 0 182C-30 182 -70 176 -100 150Z',
    panel,
  ) +
  quilting(p) +
  piece(p.in(brass), slab(-14, 162, 28, 22, 10), { ...looks.metal, trim: true });

/**
 * Two mirrored sets of 14 diagonals, 30 apart, start as far out as x -210 and 210 so that they
 * cross the whole bag. They overrun it, hence the confining outline, which is the body slab inset
 * by 4 on each side.
 */
const quilting = (p: Paint) =>
  p.sheet.inside(
    slab(-96, 100, 192, 124, 16, 22),
    Array.from({ length: 14 }, (_, i) =>
      seam(p, `M${-210 + i * 30} 96l140 140M${210 - i * 30} 96l-140 140`, 0.32),
    ).join(''),
  );

const clutch = (p: Paint) =>
  piece(p, slab(-122, 60, 244, 130, 10, 14), { ...hide, round: 14, gloss: 0.6 }) +
  piece(p, 'M-122 70C-122 63 -118 60 -112 60L112 60C118 60 122 63 122 70L0 150Z', {
    ...panel,
    round: 8,
    gloss: 0.5,
  }) +
  ellipse(0, 146, 9, 9, brass) +
  ellipse(-2, 143, 3, 3, '#fff', 'fill-opacity=".6"');

/**
 * The stitching is the body slab moved in by 7: x -104 becomes -97 and width 208 becomes 194.
 * Resize both together.
 */
const wallet = (p: Paint) =>
  piece(p, slab(-104, 60, 208, 116, 9), { ...hide, round: 9 }) +
  stitch(slab(-97, 67, 194, 102, 6), p.tone(-0.6), 0.7) +
  piece(p, 'M104 96L52 96C42 96 38 104 38 112C38 122 42 130 52 130L104 130Z', panel) +
  ellipse(54, 113, 7, 7, brass) +
  seam(p, 'M-92 84L30 84', 0.4);

/**
 * Each zip is one path stroked twice, a wide dark line and then narrow steel dashes, so the two
 * strings must stay identical.
 */
const backpack = (p: Paint) =>
  handle(p, 'M-24 30C-24 4 24 4 24 30', 9) +
  both(handle(p, 'M74 90C108 110 110 210 92 244', 13, -0.25)) +
  piece(
    p,
    'M-88 96C-90 44 -58 20 0 20C58 20 90 44 88 96L94 238C94 262 78 270 56 272C20 276 -20 276 -56 272C-78 270 -94 262 -94 238Z',
    { ...hide, round: 34, gloss: 0.1, crease: 0.35 },
  ) +
  stroke('M-72 118C-74 62 -48 38 0 38C48 38 74 62 72 118', p.tone(-0.6), 4) +
  stroke('M-72 118C-74 62 -48 38 0 38C48 38 74 62 72 118', steel, 1.6, 0.9, 'stroke-dasharray="2 2"') +
  piece(p, slab(-66, 150, 132, 100, 16, 22), { ...panel, round: 16, puff: 0.6 }) +
  stroke('M-56 170L56 170', p.tone(-0.6), 4) +
  stroke('M-56 170L56 170', steel, 1.6, 0.9, 'stroke-dasharray="2 2"') +
  rect(50, 166, 5, 20, 2, steel) +
  piece(p.in(p.accent), slab(-24, 96, 48, 20, 4), { ...looks.card, trim: true });

/**
 * The five ribs are 12 wide and centred on the listed x values. The dark band comes after them so
 * that it runs across the ribs as one line.
 */
const suitcase = (p: Paint) =>
  stroke('M-34 8L-34 64M34 8L34 64', '#9da2a8', 7) +
  rect(-42, 0, 84, 14, 7, '#3b3d42') +
  piece(p, slab(-92, 50, 184, 236, 24, 24), { ...looks.plastic, round: 22, gloss: 0.35 }) +
  [-62, -31, 0, 31, 62]
    .map((x) => piece(p, slab(x - 6, 64, 12, 208, 6), { ...looks.plastic, round: 5, trim: true, gloss: 0.2 }))
    .join('') +
  path('M-92 166L92 166L92 171L-92 171Z', p.tone(-0.5)) +
  rect(-20, 158, 40, 20, 4, '#d0d3d7') +
  both(piece(p.in('#2d2e32'), slab(60, 284, 20, 18, 2, 8), looks.rubber));

/**
 * Each box has to enclose the whole drawing, handles and wheels included: the suitcase's wheels
 * end at y 302 and its box at 304.
 */
export const bags = {
  handbag: bag(handbag, [-126, -2, 252, 258]),
  tote: bag(tote, [-118, -4, 236, 274]),
  crossbody: bag(crossbody, [-112, -18, 224, 248]),
  clutch: bag(clutch, [-124, 58, 248, 134]),
  wallet: bag(wallet, [-106, 58, 212, 120]),
  backpack: bag(backpack, [-108, 6, 216, 270]),
  suitcase: bag(suitcase, [-94, -2, 188, 306]),
} satisfies Record<string, Shape>;
