/** Cooking, serving and storing. */
import { ellipse, path, rect, stroke } from '../studio/brush';
import { type Paint, type Shape, thing } from '../studio/paint';
import { both, looks, oval, pair, piece, slab, turned } from '../studio/piece';

/**
 * Turns a Paint into the markup of thirteen household goods, one drawing function for each. A
 * function concatenates the strings that the brush and piece helpers return, and since later SVG
 * elements paint over earlier ones, the order of the + terms is the stacking order from back to
 * front. Shapes are laid out around x = 0 with y growing downwards. The body colours follow the
 * given paint, while handles, knobs and fittings often switch to a fixed colour through p.in. The
 * export at the end binds the functions to their boxes, and the general shape table picks them up
 * from there.
 */
const brass = '#c9a45c';
const steel = '#c9cdd2';

/**
 * The handle starts at x 96, inside the body's half-width of 112, so the body drawn after it hides
 * the joint. The dark inner oval must follow the rim oval: it is 12 narrower on either side, and
 * what it leaves uncovered is the visible rim.
 */
const pan = (p: Paint) =>
  piece(p.in('#a97c50'), 'M96 20L226 2C238 0 240 22 228 24L98 42Z', { ...looks.wood, round: 9 }) +
  ellipse(220, 13, 4, 4, '#5c4128') +
  piece(p, 'M-112 20L112 20C108 56 96 78 84 84L-84 84C-96 78 -108 56 -112 20Z', {
    ...looks.glazed,
    gloss: 0.4,
  }) +
  path(oval(0, 20, 112, 22), p.tone(-0.3)) +
  path(oval(0, 23, 100, 17), '#3a3b3f') +
  path(oval(-30, 19, 50, 7), '#fff', 'fill-opacity=".12"');

/**
 * The side handles come first so that the body, whose edge is at 110, covers their ends at 104.
 * The lid reaches down to y 70 over a body that starts at 66, and the band from 64 to 73 then
 * hides that overlap.
 */
const pot = (p: Paint) =>
  pair(p, 'M104 96C134 90 146 100 144 112C142 124 126 126 104 120Z', {
    ...looks.glazed,
    form: 'pillow',
    round: 8,
  }) +
  piece(p, slab(-110, 66, 220, 132, 6, 26), { ...looks.glazed, gloss: 0.7 }) +
  piece(p, 'M-114 70C-106 36 -50 24 0 24C50 24 106 36 114 70Z', {
    ...looks.glazed,
    gloss: 0.7,
    light: 0.04,
  }) +
  rect(-116, 64, 232, 9, 4, p.tone(-0.12)) +
  piece(p.in(brass), 'M-16 8C-16 -2 16 -2 16 8C16 18 8 20 8 28L-8 28C-8 20 -16 18 -16 8Z', looks.steel);

/**
 * The spout's base at x 70 lies inside the body's outline, so the body has to be drawn after it to
 * make a clean join.
 */
const kettle = (p: Paint) =>
  stroke('M-54 60C-70 -20 70 -20 54 60', '#3a3b40', 11) +
  piece(p, 'M70 96C100 88 112 62 132 52L142 66C126 88 112 128 76 138Z', {
    ...looks.glazed,
    form: 'pillow',
    round: 12,
  }) +
  piece(p, 'M-62 62C-30 52 30 52 62 62C90 90 96 140 88 176C60 186 -60 186 -88 176C-96 140 -90 90 -62 62Z', {
    ...looks.glazed,
    gloss: 0.8,
  }) +
  piece(p.in(brass), oval(0, 48, 11), { ...looks.plastic, gloss: 0.8 });

/**
 * The turned profiles list half-width and y from top to bottom. The lid ends at y 52 while the
 * body begins at 26, so the lid must come second to cover the neck. The handle is two strokes, a
 * wide dark one and a narrow light one on top as its sheen. The five leaves stand 20 apart and are
 * about 10 wide, so they don't touch.
 */
const dallah = (p: Paint) =>
  stroke('M-46 84C-110 60 -118 170 -52 186', p.tone(-0.2), 12) +
  stroke('M-48 82C-108 62 -114 166 -54 182', p.tone(0.2), 4) +
  piece(p, 'M26 112C58 96 84 44 134 24C128 48 110 72 96 112C86 140 70 156 48 158Z', {
    ...looks.metal,
    round: 14,
    gloss: 0.9,
  }) +
  piece(
    p,
    turned([
      [12, 26],
      [30, 60],
      [34, 86],
      [30, 112],
      [64, 170],
      [70, 206],
      [60, 234],
      [66, 242],
    ]),
    { ...looks.steel, gloss: 0.9 },
  ) +
  piece(
    p,
    turned([
      [3, -44],
      [5, -20],
      [10, -8],
      [7, 2],
      [16, 14],
      [36, 42],
      [38, 52],
    ]),
    { ...looks.steel, gloss: 0.9 },
  ) +
  both(stroke('M0 150C20 140 40 150 56 168M0 190C26 184 46 190 68 196', p.tone(-0.45), 2, 0.7)) +
  [-40, -20, 0, 20, 40]
    .map((x) =>
      path(
        `M${x} 200C${x - 8} 190 ${x - 6} 178 ${x} 172C${x + 6} 178 ${x + 8} 190 ${x} 200Z`,
        p.tone(-0.4),
        'fill-opacity=".55"',
      ),
    )
    .join('');

/**
 * The handle ends at x 66 and 62, behind a body that reaches 74. The ovals shrink from 74 for the
 * rim to 66 for the drink and 34 for the gleam, so each leaves part of the one below showing.
 */
const mug = (p: Paint) =>
  stroke('M66 78C122 66 124 160 62 156', p.tone(-0.16), 15) +
  stroke('M66 75C118 66 120 154 64 152', p.tone(0.3), 4, 0.7) +
  piece(p, slab(-74, 44, 148, 150, 3, 26), { ...looks.glazed, gloss: 0.7 }) +
  path(oval(0, 46, 74, 13), p.tone(0.2)) +
  path(oval(0, 48, 66, 10), '#5a3a28') +
  path(oval(-14, 46, 34, 4), '#fff', 'fill-opacity=".18"') +
  stroke('M-74 152C-30 162 30 162 74 152', p.accent, 3, 0.5);

/**
 * Three concentric discs with radii 122, 84 and 56, largest first, or the big one would hide the
 * others. The accent rings at 117 and 53 sit just inside the outer and inner discs and must move
 * with those radii.
 */
const plates = (p: Paint) =>
  piece(p, oval(0, 0, 122), { ...looks.glazed, form: 'pillow', round: 26, puff: 0.4, gloss: 0.35 }) +
  stroke(oval(0, 0, 117), p.accent, 2.4, 0.6) +
  piece(p, oval(0, 0, 84), {
    ...looks.glazed,
    form: 'pillow',
    round: 16,
    puff: 0.4,
    gloss: 0.3,
    trim: true,
  }) +
  piece(p.in(p.tone(-0.12)), oval(0, 0, 56), {
    ...looks.glazed,
    form: 'pillow',
    round: 26,
    puff: 0.6,
    gloss: 0.3,
    trim: true,
  }) +
  stroke(oval(0, 0, 53), p.accent, 2, 0.5);

const bowls = (p: Paint) => {
  // Here y is the rim and w the half-width; the foot is always 76 lower and 0.36 of w wide on
  // either side. With w 112 the foot spans about 40 each way from the middle.
  const bowl = (y: number, w: number, paint: Paint) =>
    piece(
      paint,
      `M${-w} ${y}L${w} ${y}C${w - 4} ${y + 46} ${w * 0.6} ${y + 72} ${w * 0.36} ${y + 76}L${-w * 0.36} ${y + 76}C${-w * 0.6} ${y + 72} ${-w + 4} ${y + 46} ${-w} ${y}Z`,
      { ...looks.glazed, gloss: 0.6 },
    ) + path(oval(0, y, w, w * 0.15), paint.tone(-0.24));
  // Stacked from the bottom up: the rims lie at 96, 52 and 14, and the second bowl's foot at 128
  // falls below the first one's rim, so it overlaps the bowl beneath. The lowest foot, at 172,
  // must stay within the box that ends at 176.
  return bowl(96, 112, p) + bowl(52, 92, p.in(p.tone(0.3))) + bowl(14, 72, p.in(p.accent));
};

const glasses = (p: Paint) => {
  const glass = (x: number, y: number) => {
    const d = `M${x - 40} ${y}L${x + 40} ${y}L${x + 32} ${y + 132}Q${x} ${y + 142} ${x - 32} ${y + 132}Z`;
    // The water has to stay inside the tapering wall. At 48 below the rim the wall is about 37.1
    // from the middle and the water 37; at 126 below it is about 32.4 against 31.
    const water = `M${x - 37} ${y + 48}L${x + 37} ${y + 48}L${x + 31} ${y + 126}Q${x} ${y + 134} ${x - 31} ${y + 126}Z`;
    // The outline d is used for the fill and both strokes, so they can't drift apart. The thin
    // dark stroke follows the wide white one and leaves white showing on either side of it.
    return (
      path(d, p.tone(0.5), 'fill-opacity=".5"') +
      path(water, p.base, 'fill-opacity=".55"') +
      path(oval(x, y + 48, 37, 6), p.tone(0.4), 'fill-opacity=".7"') +
      stroke(d, '#fff', 3, 0.9) +
      stroke(d, p.tone(-0.5), 0.9, 0.5) +
      path(oval(x, y, 40, 7), '#fff', `fill-opacity=".5" stroke="${p.tone(-0.4)}" stroke-width=".8"`) +
      path(
        `M${x - 30} ${y + 12}L${x - 20} ${y + 12}L${x - 18} ${y + 118}L${x - 26} ${y + 118}Z`,
        '#fff',
        'fill-opacity=".6"',
      )
    );
  };
  piece(p, 'M-96 14L-12 14L-20 150L-88 150Z', { ...looks.glazed, puff: 0.25, gloss: 0.2 });
  piece(p, 'M12 26L96 26L88 160L20 160Z', { ...looks.glazed, puff: 0.25, gloss: 0.2 });
  return glass(-54, 14) + glass(54, 26);
};

const cutlery = (p: Paint) => {
  const metal = p.in(p.base);
  // Shared by the three utensils; the last one overrides round with 14 after the spread, which
  // works because later keys win.
  const look = { ...looks.metal, round: 6, gloss: 0.9 };
  return (
    piece(
      metal,
      'M-78 0L-72 0L-72 46L-66 46L-66 0L-60 0L-60 46L-54 46L-54 0L-48 0L-48 60C-48 78 -56 84 -58 96L-56 236Q-63 248 -70 236L-68 96C-70 84 -78 78 -78 60Z',
      look,
    ) +
    piece(metal, 'M-6 0C14 0 20 40 18 110L12 122L12 236Q4 248 -4 236L-6 122Z', look) +
    piece(metal, 'M64 0C88 0 92 54 76 78L70 94L72 236Q64 248 56 236L58 94L52 78C36 54 40 0 64 0Z', {
      ...look,
      round: 14,
    })
  );
};

const canister = (p: Paint) => {
  // The lid overhangs the body by 4 on each side and overlaps its top by 6. The label takes the
  // middle 0.6 of the width and its line the middle 0.36, so both stay centred at any w.
  const one = (x: number, y: number, w: number, h: number) =>
    piece(p, slab(x, y, w, h, 6, 10), { ...looks.glazed, gloss: 0.5 }) +
    piece(p.in('#b98f5e'), slab(x - 4, y - 18, w + 8, 24, 5), { ...looks.matt }) +
    rect(x + w * 0.2, y + h * 0.4, w * 0.6, h * 0.22, 2, '#faf7f1', 'fill-opacity=".95"') +
    rect(x + w * 0.32, y + h * 0.48, w * 0.36, 4, 2, '#4a433c');
  // In each call y + h is 180, which puts the three on one ground line. The lids meet exactly at x
  // -28 and 54, so a wider canister needs its neighbours moved.
  return one(-116, 30, 84, 150) + one(-24, 68, 74, 112) + one(58, 96, 64, 84);
};

/**
 * The cup ends at y 50, the steel band runs from 48 to 60 and the body starts at 60, so a change
 * to one height must carry through to the next. The label's radius of 14 is half its width, which
 * gives it round ends.
 */
const flask = (p: Paint) =>
  piece(p.in('#3a3b40'), slab(-30, 6, 60, 44, 8, 3), { ...looks.steel, gloss: 0.4 }) +
  piece(p.in(steel), slab(-34, 48, 68, 12, 2), looks.steel) +
  piece(
    p,
    'M-34 60L34 60C46 72 50 84 50 100L50 272C50 282 44 288 36 288L-36 288C-44 288 -50 282 -50 272L-50 100C-50 84 -46 72 -34 60Z',
    { ...looks.steel, gloss: 0.5 },
  ) +
  stroke('M18 6C48 -8 48 34 20 30', '#3a3b40', 7) +
  rect(-14, 150, 28, 46, 14, p.tone(0.5), 'fill-opacity=".6"');

/**
 * The handle's ends at y 20 disappear behind the body, which starts at 16. The clasps run from 58
 * to 94 and so bridge the dark lid line at 72 to 79.
 */
const lunchbox = (p: Paint) =>
  stroke('M-50 20C-50 -14 50 -14 50 20', p.tone(-0.3), 12) +
  piece(p, slab(-112, 16, 224, 146, 26, 22), { ...looks.plastic, round: 22, gloss: 0.3 }) +
  path('M-112 72L112 72L112 79L-112 79Z', p.tone(-0.45)) +
  pair(p.in(p.accent), slab(56, 58, 30, 36, 6), { ...looks.plastic, round: 6, trim: true }) +
  path(
    'M0 92L8 110L28 112L13 125L17 145L0 135L-17 145L-13 125L-28 112L-8 110Z',
    p.tone(0.6),
    'fill-opacity=".85"',
  );

/**
 * The hole is an opaque disc painted on the wood, so its colour stays the same on any background.
 * The grain goes in through the inner option rather than being added after the piece.
 */
const board = (p: Paint) =>
  piece(
    p,
    'M-80 60C-80 50 -72 44 -62 44L-18 44L-18 4C-18 -16 18 -16 18 4L18 44L62 44C72 44 80 50 80 60L80 250C80 260 72 266 62 266L-62 266C-72 266 -80 260 -80 250Z',
    {
      ...looks.wood,
      round: 7,
      inner: [-60, -36, -10, 16, 44]
        .map((x) => stroke(`M${x} 40C${x + 8} 110 ${x - 6} 190 ${x + 4} 270`, p.tone(-0.5), 1.2, 0.3))
        .join(''),
    },
  ) + ellipse(0, 6, 7, 7, '#efece7');

/**
 * The box is x, y, width and height and has to enclose the drawing: the board spans -80 to 80 and
 * gets -82 with width 164. The keys become members of ShapeName; satisfies checks the values
 * without widening those keys to plain strings.
 */
export const kitchen = {
  pan: thing(pan, [-114, -4, 352, 92]),
  pot: thing(pot, [-146, -4, 292, 204]),
  kettle: thing(kettle, [-98, -8, 242, 194]),
  dallah: thing(dallah, [-106, -48, 240, 294]),
  mug: thing(mug, [-76, 30, 190, 168]),
  plates: thing(plates, [-124, -124, 248, 248], false),
  bowls: thing(bowls, [-114, 0, 228, 176]),
  glasses: thing(glasses, [-98, 4, 196, 168]),
  cutlery: thing(cutlery, [-80, -2, 172, 248], false),
  canister: thing(canister, [-122, 10, 250, 172]),
  flask: thing(flask, [-52, -6, 104, 296]),
  lunchbox: thing(lunchbox, [-114, -14, 228, 178]),
  board: thing(board, [-82, -14, 164, 282]),
} satisfies Record<string, Shape>;
