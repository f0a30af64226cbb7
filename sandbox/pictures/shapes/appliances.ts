/** Household machines, large and small. */
import { ellipse, path, rect, stroke } from '../studio/brush';
import { type Paint, type Shape, thing } from '../studio/paint';
import { looks, oval, piece, slab } from '../studio/piece';

/**
 * Draws household machines as layered SVG text, with x = 0 near the middle and y growing downwards
 * from about the top of the body. Each function paints its body in the colour of the Paint it
 * gets, then lays panels, dials, glass and displays over it, so the order of the joined parts
 * matters. Small fittings and displays mostly have fixed colours and do not follow the good's
 * colour. thing pairs each function with its box to make a Shape, and shell and metal are shared
 * variants of the common looks.
 */
const shell = { ...looks.plastic, round: 9, gloss: 0.4 };
const metal = { ...looks.metal, round: 6 };
const dark = '#2b2c31';

/**
 * x and y are the top left corner. The thin white strip, set in by 1.2, makes the flat bar look
 * round.
 */
const handleBar = (x: number, y: number, h: number) =>
  rect(x, y, 7, h, 3.5, '#d7dadf') + rect(x + 1.2, y, 2, h, 1, '#fff', 'fill-opacity=".8"');

/**
 * The doors run from -90 to -1 and from 1 to 90, so the body shows through as a gap of 2. The
 * drawers keep gaps of 4, and the handles mirror each other about the middle.
 */
const fridge = (p: Paint) =>
  piece(p, slab(-92, 0, 184, 340, 6), { ...metal, round: 7 }) +
  piece(p, slab(-90, 2, 89, 214, 3), { ...metal, trim: true }) +
  piece(p, slab(1, 2, 89, 214, 3), { ...metal, trim: true }) +
  piece(p, slab(-90, 220, 180, 56, 3), { ...metal, trim: true }) +
  piece(p, slab(-90, 280, 180, 56, 3), { ...metal, trim: true }) +
  handleBar(-14, 60, 110) +
  handleBar(7, 60, 110) +
  rect(-50, 228, 100, 6, 3, '#d7dadf') +
  rect(-50, 288, 100, 6, 3, '#d7dadf') +
  path(slab(-70, 72, 40, 64, 5), '#1b1c20') +
  rect(-60, 84, 20, 4, 2, '#8fd0e8');

/**
 * The glass of radius 62 covers the middle of a ring of 84 and leaves a rim of 22. Water and glare
 * follow the glass and stay inside its edge.
 */
const washer = (p: Paint) =>
  piece(p, slab(-110, 0, 220, 252, 9), { ...metal, round: 9 }) +
  rect(-100, 12, 62, 26, 4, p.tone(-0.08)) +
  piece(p.in('#d0d3d8'), oval(6, 25, 14), { ...metal, trim: true }) +
  path(slab(40, 12, 58, 26, 4), '#17181c') +
  rect(48, 20, 30, 4, 2, '#8fd0e8') +
  piece(p.in('#c9cdd3'), oval(0, 144, 84), { ...metal, round: 14, trim: true }) +
  ellipse(
    0,
    144,
    62,
    62,
    p.sheet.radial(
      [
        [0, '#5c7484'],
        [0.7, '#2d3a44'],
        [1, '#14181d'],
      ],
      [0.4, 0.35],
      0.75,
    ),
  ) +
  path(
    'M-50 160C-20 140 20 176 52 150C50 190 20 204 0 204C-24 204 -44 188 -50 160Z',
    '#a9c8d6',
    'fill-opacity=".5"',
  ) +
  path('M-44 118C-34 96 -10 88 8 90C-14 100 -30 116 -36 138Z', '#fff', 'fill-opacity=".4"');

/**
 * The window sits 14 inside the dark door on all sides. Keys fill three columns by remainder and
 * three rows by whole division: key 5 is column 2, row 1, at 116, 66. The dial at 107 is centred
 * under them.
 */
const microwave = (p: Paint) =>
  piece(p, slab(-140, 0, 280, 156, 9), metal) +
  path(slab(-128, 14, 186, 128, 5), '#1b1c20') +
  path(
    slab(-114, 28, 158, 100, 4),
    p.sheet.linear(
      [
        [0, '#3a3a3c'],
        [1, '#5d5140'],
      ],
      [0, 0],
      [1, 1],
    ),
  ) +
  handleBar(66, 26, 104) +
  path(slab(86, 16, 44, 26, 3), '#17181c') +
  rect(92, 25, 24, 5, 2, '#8fd0e8') +
  Array.from({ length: 9 }, (_, i) =>
    rect(88 + (i % 3) * 14, 52 + Math.floor(i / 3) * 14, 10, 10, 2, p.tone(-0.25), 'fill-opacity=".6"'),
  ).join('') +
  piece(p.in('#d0d3d8'), oval(107, 118, 14), { ...metal, trim: true });

/**
 * The thin dark line at 116 parts the drawer from the housing, and the handle starts below it at
 * 126.
 */
const airfryer = (p: Paint) =>
  piece(p, slab(-96, 0, 192, 236, 70, 34), { ...looks.glazed, gloss: 0.5 }) +
  path(slab(-40, 36, 80, 44, 12), '#131418') +
  rect(-26, 50, 22, 6, 3, '#8fd0e8') +
  rect(4, 50, 22, 6, 3, '#e7a35f') +
  path('M-95 116L95 116L95 120L-95 120Z', p.tone(-0.6)) +
  piece(p.in('#3a3b40'), slab(-20, 126, 40, 76, 14), { ...shell, trim: true }) +
  rect(-9, 144, 18, 34, 7, '#c9cdd2');

/**
 * The filling keeps about 1 inside the jug: at y = 82 the jug is about 48 to each side and the
 * filling 47. The base starts at 164, where the jug ends.
 */
const blender = (p: Paint) =>
  piece(p.in(dark), slab(-44, 0, 88, 22, 6), looks.glazed) +
  path('M-54 22L54 22L40 164L-40 164Z', '#dfe9ea', 'fill-opacity=".75"') +
  path('M-47 82L47 82L39 160L-39 160Z', '#e58a6b', 'fill-opacity=".85"') +
  stroke('M-54 22L-40 164M54 22L40 164', '#fff', 4, 0.9) +
  stroke('M54 44C92 50 84 120 46 126', '#2f3035', 10) +
  path('M-42 30L-30 30L-22 156L-32 156Z', '#fff', 'fill-opacity=".6"') +
  piece(
    p,
    'M-44 164L44 164C56 190 64 222 66 246C66 256 -66 256 -66 246C-64 222 -56 190 -44 164Z',
    looks.steel,
  ) +
  piece(p.in('#d0d3d8'), oval(0, 216, 15), { ...metal, trim: true });

/**
 * Head, column and base overlap by 6 at each joint, so no gap shows between them. The stream ends
 * at 132, the rim of the cup, and both are centred on x = -24, so move them together.
 */
const coffeemaker = (p: Paint) =>
  piece(p, slab(-82, 0, 170, 62, 14, 4), { ...shell, round: 12 }) +
  piece(p, slab(36, 56, 52, 150, 2), { ...shell, light: -0.12 }) +
  piece(p, slab(-86, 200, 178, 38, 4, 10), { ...shell, round: 9 }) +
  piece(p.in('#c9cdd2'), slab(-52, 60, 60, 20, 3), metal) +
  stroke('M-52 72L-96 82', dark, 12) +
  path('M-28 80L-16 80L-18 92L-26 92Z', '#3a3b40') +
  stroke('M-24 94L-24 132', '#5a3520', 3) +
  piece(
    p.in('#f6f3ee'),
    'M-54 132L6 132C4 168 -4 184 -12 190L-36 190C-44 184 -52 168 -54 132Z',
    looks.glazed,
  ) +
  stroke('M4 142C24 142 22 168 -2 168', '#f6f3ee', 6) +
  rect(-70, 194, 96, 7, 2, '#6c6f75') +
  ellipse(62, 30, 11, 11, '#d0d3d8') +
  rect(-66, 24, 40, 6, 3, '#8fd0e8', 'fill-opacity=".8"');

/**
 * The tube is painted first, so that body and floor head cover its two ends. Only the strip on the
 * head uses the accent colour.
 */
const vacuum = (p: Paint) =>
  piece(p.in('#c9cdd2'), slab(-7, 90, 14, 180, 5), looks.steel) +
  piece(p.in(dark), 'M-62 266L62 266C74 270 78 292 74 298L-74 298C-78 292 -74 270 -62 266Z', {
    ...shell,
    round: 9,
  }) +
  rect(-60, 288, 120, 5, 2, p.accent) +
  piece(p, slab(-30, 20, 60, 92, 18), { ...looks.glazed, gloss: 0.6 }) +
  path(slab(-24, 54, 48, 50, 8), '#dfe9ea', 'fill-opacity=".55"') +
  stroke('M26 14C84 -20 92 66 30 70', p.tone(-0.35), 15) +
  piece(p.in(dark), slab(-34, -18, 68, 42, 14), { ...shell, round: 14 });

/**
 * The handle is a thick dark stroke with a thin lighter one over it, which makes it look round.
 * The shell ends at 128, exactly where the sole plate begins.
 */
const iron = (p: Paint) =>
  stroke('M-60 66C-50 -20 70 -20 104 60', p.tone(-0.3), 22) +
  stroke('M-58 60C-48 -18 66 -20 100 54', p.tone(0.3), 5, 0.7) +
  piece(p, 'M-130 128C-90 74 -30 56 40 56L112 56C124 70 128 100 128 128Z', { ...shell, round: 30 }) +
  piece(p.in('#c9cdd2'), 'M-136 128L130 128L132 144L-120 144C-134 142 -140 134 -136 128Z', metal) +
  piece(p.in('#f4f2ee'), oval(30, 92, 18), { ...shell, trim: true }) +
  stroke('M112 62C150 50 150 20 172 26', dark, 6);

/**
 * Each wisp of air swings 14 to either side and ends under its own start, from 120 down to 172.
 * The box therefore reaches 176 although the case stops at 108.
 */
const aircon = (p: Paint) =>
  piece(p, slab(-180, 0, 360, 108, 14, 26), { ...shell, round: 20, gloss: 0.35 }) +
  path('M-164 82L164 82L156 94L-156 94Z', '#4a4d53', 'fill-opacity=".75"') +
  stroke('M-160 76L160 76', p.tone(-0.3), 1.6) +
  rect(120, 40, 30, 8, 3, '#8fd0e8') +
  [-80, 0, 80]
    .map((x) => stroke(`M${x} 120C${x - 14} 140 ${x + 14} 150 ${x} 172`, '#9cc6da', 4, 0.45))
    .join('');

/**
 * Boxes are written by hand and leave a small margin: the fridge body of 184 by 340 has a box of
 * 188 by 344, starting at -94, -2. Parts that stick out count as well, such as the cord of the
 * iron.
 */
export const appliances = {
  fridge: thing(fridge, [-94, -2, 188, 344]),
  washer: thing(washer, [-112, -2, 224, 256]),
  microwave: thing(microwave, [-142, -2, 284, 160]),
  airfryer: thing(airfryer, [-98, -2, 196, 240]),
  blender: thing(blender, [-68, -2, 158, 258]),
  coffeemaker: thing(coffeemaker, [-106, -2, 200, 242]),
  vacuum: thing(vacuum, [-80, -22, 168, 322]),
  iron: thing(iron, [-142, -14, 318, 160]),
  aircon: thing(aircon, [-182, -2, 364, 178], false),
} satisfies Record<string, Shape>;
