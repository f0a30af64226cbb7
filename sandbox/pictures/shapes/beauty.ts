/** Beauty: bottles, jars, sticks and the scents of the house. */
import { ellipse, path, rect, stroke } from '../studio/brush';
import type { Drawing, Paint, Shape } from '../studio/paint';
import { both, looks, oval, piece, slab, turned } from '../studio/piece';

const gold = '#cfa858';
/**
 * Works like the wrapper for bags, but stands is fixed to true and the third focus value is 0.9 of
 * the width. Perfume's box [-72, 2, 144, 260] gives a focus of 0, 145 and 129.6.
 */
const standing =
  (draw: (p: Paint) => string, box: Drawing['box']): Shape =>
  (p) => ({
    art: draw(p),
    box,
    stands: true,
    focus: [0, box[1] + box[3] * 0.55, box[2] * 0.9],
  });

/** Clear walls over the filling: pale edges and a long reflection. */
const glass = (d: string, shine: string) =>
  path(d, '#fff', 'fill-opacity=".16"') +
  stroke(d, '#fff', 3, 0.55) +
  path(shine, '#fff', 'fill-opacity=".34"');

/**
 * Draws bars that stand in for lines of text, each a fraction of w wide and centred on x 0, 11
 * apart. The first is 5 high as a heading, the rest 2.6. With w 78, y 172 and [0.9, 0.5], the bars
 * are 70.2 wide from x -35.1 and 39 wide from x -19.5 at y 183. An empty list yields an empty
 * string.
 */
const label = (w: number, y: number, lines: number[], colour: string) =>
  lines
    .map((part, i) =>
      rect((-w * part) / 2, y + i * 11, w * part, i ? 2.6 : 5, 1.2, colour, 'fill-opacity=".85"'),
    )
    .join('');

function perfume(p: Paint): string {
  // Used for both the solid bottle and the glass walls, so the pale edge follows the silhouette
  // exactly.
  const flacon = slab(-70, 92, 140, 168, 16, 20);
  // Inset 12 from the flacon's sides and starting 30 below its top, which leaves thick walls and
  // an unfilled space above the liquid.
  const juice = slab(-58, 122, 116, 124, 8, 12);
  // Painted from back to front: the cap overlaps the collar by 2, the flacon covers the collar's
  // lower end, and the glass comes after the juice so that its white veil and reflection lie over
  // the filling.
  return (
    piece(p.in(gold), slab(-22, 68, 44, 28, 3), looks.steel) +
    piece(p.in('#2a292c'), slab(-32, 4, 64, 66, 6), { ...looks.plastic, round: 14, gloss: 0.8 }) +
    piece(p.in(p.tone(0.55)), flacon, { ...looks.plastic, round: 12, gloss: 0.9 }) +
    path(juice, p.tone(-0.05), 'fill-opacity=".9"') +
    path('M-58 122L58 122L58 130C20 136 -20 126 -58 132Z', '#fff', 'fill-opacity=".35"') +
    glass(flacon, 'M-60 104L-46 104L-46 246L-60 240Z') +
    label(78, 172, [0.9, 0.5], '#fff')
  );
}

/**
 * The profile points are pairs of half-width and y. The gold bands reuse three of them, [46, 108],
 * [58, 152] and [46, 198], as their end points, so moving one of those points means moving its
 * band too.
 */
const attar = (p: Paint) =>
  piece(
    p.in(gold),
    turned([
      [5, 0],
      [11, 12],
      [7, 26],
      [15, 40],
      [15, 52],
    ]),
    looks.steel,
  ) +
  piece(
    p.in(p.tone(0.15)),
    turned([
      [16, 52],
      [18, 72],
      [46, 108],
      [58, 152],
      [46, 198],
      [30, 210],
      [36, 222],
    ]),
    { ...looks.glazed, gloss: 0.9 },
  ) +
  stroke(
    'M-46 108C-20 124 20 124 46 108M-58 152C-24 170 24 170 58 152M-46 198C-20 210 20 210 46 198',
    gold,
    3,
  ) +
  both(ellipse(28, 138, 4, 4, gold) + ellipse(14, 184, 3.4, 3.4, gold)) +
  ellipse(0, 146, 9, 12, gold) +
  ellipse(-2, 142, 3, 4, '#fff', 'fill-opacity=".7"');

/**
 * Each part hides the cut end of the one before: the gold collar starts at y 124 over the stick's
 * end at 150, and the dark base starts at 180 over the collar's end at 186.
 */
const lipstick = (p: Paint) =>
  piece(p, 'M-22 150L-22 58C-20 36 10 14 22 14L22 150Z', { ...looks.steel, gloss: 0.5 }) +
  path('M-22 58C-20 36 10 14 22 14C20 34 0 56 -22 58Z', p.tone(0.3), 'fill-opacity=".7"') +
  piece(p.in(gold), slab(-27, 124, 54, 62, 2), looks.steel) +
  piece(p.in('#26242a'), slab(-36, 180, 72, 106, 3, 6), { ...looks.steel, gloss: 0.7 }) +
  rect(-36, 196, 72, 4, 0, gold);

/**
 * The bottle profile is written out twice, once for the body and once for the glass. Keep the two
 * lists equal, or the pale outline will drift off the bottle.
 */
const polish = (p: Paint) =>
  piece(
    p.in('#232226'),
    turned([
      [17, 0],
      [20, 10],
      [22, 60],
      [25, 118],
    ]),
    { ...looks.steel, gloss: 0.6 },
  ) +
  piece(
    p,
    turned([
      [24, 118],
      [30, 130],
      [54, 148],
      [58, 190],
      [56, 226],
      [48, 238],
    ]),
    { ...looks.glazed, gloss: 1 },
  ) +
  glass(
    turned([
      [24, 118],
      [30, 130],
      [54, 148],
      [58, 190],
      [56, 226],
      [48, 238],
    ]),
    'M-44 158C-36 150 -34 152 -34 158L-36 220L-46 214Z',
  ) +
  label(60, 184, [0.8, 0.5], '#fff');

const jar = (p: Paint) => {
  // Reaches y 96 while the pot begins at 94. Painted after the pot, it covers the joint.
  const lid = slab(-92, 40, 184, 56, 8, 3);
  const pot = 'M-90 94L90 94C94 130 90 160 76 172L-76 172C-90 160 -94 130 -90 94Z';
  return (
    piece(p.in(p.tone(0.25)), pot, { ...looks.glazed, gloss: 0.9 }) +
    piece(p.in(gold), lid, { ...looks.steel, gloss: 0.8 }) +
    rect(-92, 86, 184, 3, 0, '#fff', 'fill-opacity=".4"') +
    label(90, 120, [0.9, 0.6, 0.4], p.tone(-0.65))
  );
};

/**
 * The cream band is exactly as wide as the bottle, x -52 to 52, so that it appears to wrap around.
 * The long reflection is added last and therefore crosses the band as well as the glass.
 */
const serum = (p: Paint) =>
  piece(
    p.in('#2b2a2d'),
    turned([
      [10, 0],
      [16, 8],
      [17, 40],
      [14, 58],
    ]),
    looks.rubber,
  ) +
  piece(p.in(gold), slab(-24, 56, 48, 34, 3), looks.steel) +
  piece(
    p,
    'M-26 88L26 88C30 100 50 106 52 124L52 270C52 278 46 282 38 282L-38 282C-46 282 -52 278 -52 270L-52 124C-50 106 -30 100 -26 88Z',
    { ...looks.glazed, gloss: 0.9 },
  ) +
  path(slab(-52, 152, 104, 92, 0), '#fbf8f2', 'fill-opacity=".94"') +
  label(70, 172, [0.9, 0.6, 0.7, 0.4], '#4c4744') +
  path('M-44 126L-36 122L-36 272L-44 268Z', '#fff', 'fill-opacity=".4"');

const palette = (p: Paint) => {
  // Fixed colours that do not follow the given paint. Position in the list decides the place in
  // the grid, four to a row.
  const pans = [
    '#e9c7a8',
    '#cf8f6f',
    '#a85c48',
    '#7c3f3a',
    '#d9a4a0',
    '#b96f77',
    '#8e6a55',
    '#4e3733',
    '#f0dcc6',
    '#c99e62',
    '#9b7b8f',
    '#5d4a5c',
  ];
  const cells = pans
    .map((colour, i) => {
      // Columns are 55 apart and rows 45, leaving gaps of 7. Index 5 is column 1, row 1, at x -53,
      // y 165. The twelfth pan ends at y 248, inside the tray that ends at 266; a thirteenth would
      // open a row at y 255 and run past it.
      const cell = slab(-108 + (i % 4) * 55, 120 + Math.floor(i / 4) * 45, 48, 38, 5);
      return (
        piece(p.in(colour), cell, { ...looks.card, round: 4, trim: true }) + stroke(cell, '#000', 1, 0.25)
      );
    })
    .join('');
  // The tray covers the lid's lower edge, and the pans come last because they would otherwise
  // vanish beneath the tray.
  return (
    piece(p, 'M-122 108L-114 -36L114 -36L122 108Z', { ...looks.plastic, gloss: 0.3, light: -0.1 }) +
    path(
      'M-108 98L-102 -24L102 -24L108 98Z',
      p.sheet.linear(
        [
          [0, '#cfd8dd'],
          [0.5, '#f4f7f8'],
          [1, '#b9c4ca'],
        ],
        [0, 0],
        [1, 1],
      ),
    ) +
    piece(p, slab(-124, 106, 248, 160, 12), { ...looks.plastic, round: 8 }) +
    cells
  );
};

/**
 * The open brush stands beside its tube. The 20 bristle lines are centred on x 46, the line of the
 * wand, and shorten away from index 9: that one spans x 36 to 56, the first 39.15 to 52.85. This
 * gives the brush its slight barrel shape.
 */
const mascara = (p: Paint) =>
  piece(p.in(gold), slab(-66, 110, 34, 14, 2), looks.steel) +
  piece(p, slab(-70, 120, 42, 150, 4, 10), { ...looks.steel, gloss: 0.6 }) +
  stroke('M46 96L46 150', '#b9bcc1', 4) +
  Array.from({ length: 20 }, (_, i) =>
    stroke(
      `M${36 + Math.abs(i - 9) * 0.35} ${22 + i * 3.8}L${56 - Math.abs(i - 9) * 0.35} ${20 + i * 3.8}`,
      '#2b2a2c',
      2.4,
    ),
  ).join('') +
  piece(p.in(gold), slab(32, 144, 28, 12, 2), looks.steel) +
  piece(p, slab(28, 154, 36, 116, 3, 8), { ...looks.steel, gloss: 0.6 });

/**
 * The stem is painted first, so the nozzle and collar cover its ends and it shows between y 34 and
 * 58.
 */
const pump = (p: Paint) =>
  path('M-8 30L8 30L8 66L-8 66Z', '#d9dade') +
  piece(p.in('#f4f3f0'), 'M-14 14L46 14C54 14 56 30 50 36L44 26L14 26L14 34L-14 34Z', {
    ...looks.plastic,
    round: 7,
  }) +
  piece(p.in('#f4f3f0'), slab(-24, 58, 48, 26, 4), looks.glazed) +
  piece(
    p,
    'M-30 84L30 84C54 90 62 104 62 124L62 272C62 282 56 286 46 286L-46 286C-56 286 -62 282 -62 272L-62 124C-62 104 -54 90 -30 84Z',
    { ...looks.glazed, gloss: 0.5 },
  ) +
  label(84, 160, [0.8, 0.95, 0.5, 0.65], p.accent);

/**
 * The 24 short strokes mark the crimped end. They run from x -57 to 58 in steps of 5, just inside
 * the tube's top edge at -60 and 60.
 */
const tube = (p: Paint) =>
  piece(p, 'M-60 0L60 0L60 16C54 90 46 170 38 222L-38 222C-46 170 -54 90 -60 16Z', {
    ...looks.matt,
    gloss: 0.35,
  }) +
  Array.from({ length: 24 }, (_, i) => stroke(`M${-57 + i * 5} 1l0 13`, p.tone(-0.5), 1, 0.35)).join('') +
  piece(p.in(gold), slab(-40, 220, 80, 48, 3, 6), looks.steel) +
  label(76, 80, [0.9, 0.6, 0.75, 0.45], p.accent);

/**
 * The index ties together the position, head shape and hair colour. A fourth brush needs an entry
 * in all three lists, since a missing one would read as undefined.
 */
const brushes = (p: Paint) =>
  [-58, 0, 58]
    .map((x, i) => {
      // All three outlines are built on each pass and the index keeps one. Each is written
      // relative to x, so a brush can be moved by changing its position alone.
      const head = [
        `M${x - 24} 66C${x - 34} 20 ${x - 14} -6 ${x} -8C${x + 14} -6 ${x + 34} 20 ${x + 24} 66Z`,
        slab(x - 17, 6, 34, 62, 14, 4),
        `M${x - 13} 66L${x - 17} 24L${x + 17} 8L${x + 13} 66Z`,
      ][i];
      // Head, ferrule, handle: the ferrule starts at y 64, above the lower end of the hair, and
      // the handle at 114, above the ferrule's end at 116, so no gap shows at the joints.
      return (
        piece(p.in(['#6d4a3c', '#8a6a58', '#4d3a33'][i]), head, {
          ...looks.cushion,
          round: 14,
          crease: 0.5,
        }) +
        piece(p.in(gold), `M${x - 20} 64L${x + 20} 64L${x + 10} 116L${x - 10} 116Z`, looks.steel) +
        piece(
          p,
          `M${x - 10} 114L${x + 10} 114C${x + 13} 170 ${x + 8} 230 ${x + 4} 272L${x - 4} 272C${x - 8} 230 ${x - 13} 170 ${x - 10} 114Z`,
          { ...looks.steel, gloss: 0.5 },
        )
      );
    })
    .join('');

/** A mabkhara with smouldering oud. */
const burner = (p: Paint) =>
  [0, 1, 2]
    .map((i) =>
      stroke(
        `M${-10 + i * 12} 40C${-34 + i * 12} 10 ${14 + i * 12} -16 ${-8 + i * 12} -50`,
        '#fff',
        7 - i,
        0.4,
      ),
    )
    .join('') +
  piece(p.in('#3b2a22'), oval(0, 50, 42, 11), looks.rubber) +
  ellipse(-12, 48, 7, 4, '#e2763a') +
  ellipse(12, 51, 6, 3.4, '#f0a04b') +
  piece(
    p,
    turned([
      [64, 48],
      [58, 72],
      [38, 96],
      [18, 118],
      [16, 134],
      [34, 152],
      [62, 170],
      [66, 190],
    ]),
    { ...looks.glazed, gloss: 0.5 },
  ) +
  stroke('M-63 54C-30 68 30 68 63 54M-62 172C-30 184 30 184 62 172', gold, 4) +
  both(path('M44 84C36 76 36 66 46 62C50 70 50 78 44 84ZM18 90C10 82 12 72 18 68C26 74 26 84 18 90Z', gold));

/**
 * The reeds fan out from near the neck: x -30 runs from -6 at y 128 to -51 at y 6, while the
 * middle one is tallest at y -10. They precede the collar and bottle, which hide their lower ends.
 */
const diffuser = (p: Paint) =>
  [-30, -16, -2, 12, 26]
    .map((x, i) => stroke(`M${x * 0.2} 128L${x * 1.7} ${-10 + Math.abs(i - 2) * 8}`, '#a98358', 4))
    .join('') +
  piece(p.in(gold), slab(-18, 112, 36, 22, 3), looks.steel) +
  piece(
    p,
    'M-18 132L18 132C22 146 58 150 60 172L60 262C60 272 54 276 46 276L-46 276C-54 276 -60 272 -60 262L-60 172C-58 150 -22 146 -18 132Z',
    { ...looks.glazed, gloss: 0.8 },
  ) +
  path(slab(-38, 188, 76, 56, 3), '#fbf8f2', 'fill-opacity=".95"') +
  label(56, 204, [0.9, 0.6, 0.4], '#4c4744');

const candle = (p: Paint) => {
  // The top edge, 66 to either side at y 74, matches the rim oval below; widen them together.
  const vessel = 'M-66 74L66 74L60 204C60 212 54 214 46 214L-46 214C-54 214 -60 212 -60 204Z';
  return (
    piece(p, vessel, { ...looks.glazed, gloss: 0.6 }) +
    path(oval(0, 74, 66, 12), p.tone(-0.3)) +
    path(oval(0, 76, 60, 10), '#f7efdf') +
    stroke('M0 74L0 56', '#3a332e', 3) +
    path('M0 12C14 30 12 54 0 58C-12 54 -14 30 0 12Z', '#f6b24a') +
    path('M0 30C7 40 6 54 0 56C-6 54 -7 40 0 30Z', '#fff3c9') +
    path(slab(-36, 116, 72, 58, 3), '#fbf8f2', 'fill-opacity=".95"') +
    label(54, 130, [0.9, 0.6, 0.4], '#4c4744')
  );
};

/**
 * The handle and nozzle come before the barrel, which covers the places where they join it. Each
 * vent line starts 1 lower and is 2 shorter than the last, so all four stay centred on y 57 in the
 * dark opening.
 */
const hairdryer = (p: Paint) =>
  piece(p, 'M-10 90L44 90C44 150 40 220 34 268C30 282 4 282 0 268C-6 220 -10 150 -10 90Z', {
    ...looks.plastic,
    round: 22,
  }) +
  piece(p.in('#2b2b30'), slab(-124, 26, 46, 64, 6), { ...looks.plastic, round: 14 }) +
  piece(p, 'M-84 12C-30 4 40 0 82 6C112 12 122 40 118 62C114 92 92 108 60 108C10 108 -40 106 -84 102Z', {
    ...looks.plastic,
    round: 40,
    gloss: 0.6,
  }) +
  ellipse(102, 58, 14, 34, '#2b2b30') +
  [0, 1, 2, 3].map((i) => stroke(`M${94 + i * 5} ${34 + i}l0 ${46 - i * 2}`, '#7b7d84', 1.6, 0.7)).join('') +
  rect(8, 130, 16, 34, 6, '#2b2b30') +
  rect(11, 136, 10, 11, 4, p.accent);

/**
 * Boxes include whatever rises above the object itself: the burner's starts at y -56 because its
 * smoke reaches -50, and the palette's at -38 to hold the raised lid.
 */
export const beauty = {
  perfume: standing(perfume, [-72, 2, 144, 260]),
  attar: standing(attar, [-60, -2, 120, 226]),
  lipstick: standing(lipstick, [-38, 12, 76, 276]),
  polish: standing(polish, [-60, -2, 120, 242]),
  jar: standing(jar, [-96, 38, 192, 136]),
  serum: standing(serum, [-54, -2, 108, 286]),
  palette: standing(palette, [-126, -38, 252, 306]),
  mascara: standing(mascara, [-74, 16, 142, 256]),
  pump: standing(pump, [-64, 10, 128, 278]),
  tube: standing(tube, [-62, -2, 124, 272]),
  brushes: standing(brushes, [-90, -12, 180, 286]),
  burner: standing(burner, [-68, -56, 136, 248]),
  diffuser: standing(diffuser, [-62, -14, 124, 292]),
  candle: standing(candle, [-68, 8, 136, 208]),
  hairdryer: standing(hairdryer, [-126, 0, 246, 280]),
} satisfies Record<string, Shape>;
