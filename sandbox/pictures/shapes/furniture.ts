/** Furniture, seen straight from the front as a catalogue shows it. */
import { ellipse, path, rect, stroke } from '../studio/brush';
import type { Drawing, Paint, Shape } from '../studio/paint';
import { both, buttons, looks, oval, pair, piece, seam, slab } from '../studio/piece';

const oak = '#b98f5e';
const brass = '#c9a45c';
const soft = { ...looks.cushion, round: 20 };
const board = { ...looks.wood, round: 4 };

/**
 * Wraps a drawing function as a Shape that stands on the ground. Without a focus of its own, a
 * piece gets one from its box: 35% across, 40% down, with 60% of the shorter side as the third
 * number. The sofa's box gives -57.6, 84.8 and 115.2.
 */
const furniture =
  (draw: (p: Paint) => string, box: Drawing['box'], focus?: Drawing['focus']): Shape =>
  (p) => ({
    art: draw(p),
    box,
    stands: true,
    focus: focus ?? [box[0] + box[2] * 0.35, box[1] + box[3] * 0.4, Math.min(box[2], box[3]) * 0.6],
  });

/** Wood grain: a few long wavering lines. */
const grain = (p: Paint, x: number, y: number, w: number, h: number, lines = 5) =>
  Array.from({ length: lines }, (_, i) => {
    // The 0.6 keeps lines off the edges: five lines on a height of 100 fall at 12, 32, 52, 72 and
    // 92.
    const row = y + ((i + 0.6) * h) / lines;
    // The bends vary with the index and not by chance, so the same board comes out the same on
    // each drawing. Both ends stop 4 short of the sides.
    return stroke(
      `M${x + 4} ${row}C${x + w * 0.3} ${row - 3 - (i % 3)} ${x + w * 0.6} ${row + 4} ${x + w - 4} ${row - (i % 2) * 2}`,
      p.tone(-0.5),
      1,
      0.28,
    );
  }).join('');

/**
 * The slab and its grain receive the same rectangle, which keeps the lines aligned with the board
 * wherever it is placed.
 */
const plank = (p: Paint, x: number, y: number, w: number, h: number, r = 4, lines = 4) =>
  piece(p, slab(x, y, w, h, r), { ...board, inner: grain(p, x, y, w, h, lines) });

/**
 * Here x is the inner top corner of the right leg; pair supplies the left one. The leg narrows
 * from 14 at the top to 8 at the foot. Callers draw legs first and start them a little above the
 * body's lower edge, so the body hides the joint.
 */
const legs = (p: Paint, x: number, y: number, h: number, colour = oak) =>
  pair(p.in(colour), `M${x} ${y}L${x + 14} ${y}L${x + 15} ${y + h}L${x + 7} ${y + h}Z`, {
    ...looks.wood,
    round: 6,
  });

const cushion = (p: Paint, x: number, y: number, w: number, h: number) =>
  piece(p, slab(x, y, w, h, 18), { ...soft, round: 26, puff: 0.9, trim: true });

/**
 * Painted from back to front: legs, back, back cushions, base, seats, arms and loose cushions. The
 * seats run from -146 to 1 and from -1 to 146, a small overlap that keeps the back from showing
 * between them. The arms overlap the seats by 2 for the same reason.
 */
const sofa = (p: Paint) =>
  legs(p, 150, 168, 30) +
  piece(p, slab(-176, 10, 352, 130, 26, 10), { ...soft, round: 30 }) +
  piece(p, slab(-142, 24, 142, 90, 18), soft) +
  piece(p, slab(0, 24, 142, 90, 18), soft) +
  piece(p, slab(-180, 136, 360, 38, 8, 10), { ...soft, round: 10, light: -0.05 }) +
  piece(p, slab(-146, 100, 147, 50, 14, 10), { ...soft, round: 18 }) +
  piece(p, slab(-1, 100, 147, 50, 14, 10), { ...soft, round: 18 }) +
  pair(p, slab(144, 58, 46, 116, 22, 8), { ...soft, round: 22 }) +
  cushion(p.in(p.accent), -138, 48, 62, 58) +
  cushion(p.in('#c98a6a'), 84, 50, 56, 54);

/**
 * Has an arm on the left only; on the right a block from 60 to 212 stands forward and takes the
 * place of a third seat. It is drawn after the seats and the arm so that it lies in front. The
 * back cushions are 110 wide at steps of 112, which leaves a narrow gap.
 */
const cornersofa = (p: Paint) =>
  legs(p, 178, 172, 26) +
  piece(p, slab(-204, 14, 408, 126, 24, 10), { ...soft, round: 30 }) +
  [-166, -54, 58].map((x) => piece(p, slab(x, 26, 110, 86, 18), soft)).join('') +
  piece(p, slab(-206, 138, 412, 40, 8, 10), { ...soft, round: 10, light: -0.05 }) +
  piece(p, slab(-168, 102, 113, 48, 14, 10), { ...soft, round: 18 }) +
  piece(p, slab(-55, 102, 113, 48, 14, 10), { ...soft, round: 18 }) +
  piece(p, slab(-210, 60, 46, 118, 22, 8), { ...soft, round: 22 }) +
  piece(p, slab(60, 104, 152, 76, 18, 14), { ...soft, round: 26 }) +
  cushion(p.in(p.accent), -160, 52, 58, 54) +
  cushion(p.in('#b98d5a'), 104, 50, 58, 54);

/**
 * The factors bend each seam outwards with the rounded back: for x = 40 the line passes through
 * controls at 46 and 48 between its ends at 36 and 44, while x = 0 stays straight. The seat starts
 * at 128 and covers the seam ends at 140.
 */
const armchair = (p: Paint) =>
  legs(p, 62, 190, 44) +
  piece(p, 'M-84 150C-96 60 -70 4 0 4C70 4 96 60 84 150Z', { ...soft, round: 34 }) +
  [-40, -20, 0, 20, 40]
    .map((x) => seam(p, `M${x * 0.9} 16C${x * 1.15} 60 ${x * 1.2} 100 ${x * 1.1} 140`, 0.5))
    .join('') +
  piece(p, slab(-66, 128, 132, 52, 18, 12), { ...soft, round: 20 }) +
  pair(p, 'M62 106C66 84 104 84 108 108C112 140 108 176 98 194L64 194C60 170 58 134 62 106Z', {
    ...soft,
    round: 18,
  }) +
  piece(p, slab(-70, 172, 140, 24, 4, 8), { ...soft, round: 9, light: -0.06 });

/**
 * The inner legs are darker and stop at 262 instead of 284, so they read as the far pair. The two
 * short posts bridge back and seat; they are drawn between them so that the seat covers their
 * lower ends.
 */
const chair = (p: Paint) =>
  pair(p.in(oak), 'M58 150L72 150L84 284L74 284Z', { ...looks.wood, round: 6 }) +
  pair(p.in(oak), 'M34 150L44 150L46 262L38 262Z', { ...looks.wood, round: 5, light: -0.25 }) +
  piece(p, 'M-66 24C-60 0 60 0 66 24C74 60 70 96 62 118C30 126 -30 126 -62 118C-70 96 -74 60 -66 24Z', {
    ...soft,
    round: 24,
  }) +
  both(rect(46, 108, 12, 44, 3, oak)) +
  piece(
    p,
    'M-76 146C-70 132 70 132 76 146C80 158 76 168 66 170C30 176 -30 176 -66 170C-76 168 -80 158 -76 146Z',
    { ...soft, round: 14 },
  );

/**
 * The foot bar ends at 64 on each side, inside the slanting legs, which span about 60 to 67 at
 * that height. Changing the slant means changing the bar.
 */
const stool = (p: Paint) =>
  pair(p.in(brass), 'M50 60L57 60L72 176L65 176Z', looks.metal) +
  stroke('M-64 140L64 140', brass, 5) +
  piece(p, slab(-80, 8, 160, 58, 26, 18), { ...soft, round: 24 }) +
  seam(p, 'M-80 40C-40 46 40 46 80 40', 0.6);

/**
 * The far legs are again darker and shorter. The rail beneath the top is drawn before the plank,
 * which overlaps it from 26 to 30 and so closes the joint.
 */
const diningtable = (p: Paint) =>
  pair(p, 'M132 30L156 30L170 172L154 172Z', { ...looks.wood, round: 7, light: -0.08 }) +
  pair(p, 'M104 30L116 30L122 150L112 150Z', { ...looks.wood, round: 5, light: -0.3 }) +
  piece(p, slab(-150, 26, 300, 18, 2), { ...board, light: -0.18 }) +
  plank(p, -184, 8, 368, 22, 6, 3) +
  path('M-184 10C-150 -4 150 -4 184 10Z', p.tone(0.18));

/**
 * A dark oval 6 lower than the wooden one shows as a rim beneath it and gives the top its
 * thickness. The side table does the same with 5.
 */
const coffeetable = (p: Paint) =>
  pair(p.in('#33333a'), 'M96 26L104 26L116 108L108 108Z', looks.metal) +
  path(oval(0, 16, 146, 20), p.tone(-0.3)) +
  piece(p, oval(0, 10, 146, 20), { ...looks.wood, round: 6, inner: grain(p, -140, -8, 280, 36, 6) }) +
  path(oval(-50, 6, 60, 7), '#fff', 'fill-opacity=".14"');

const sidetable = (p: Paint) =>
  pair(p.in(brass), 'M44 24L49 24L62 168L57 168Z', looks.metal) +
  stroke('M-54 118L54 118', brass, 4) +
  path(oval(0, 16, 74, 12), p.tone(-0.35)) +
  piece(p, oval(0, 11, 74, 12), { ...looks.wood, round: 5 });

/**
 * Bedding is layered in the order it would be made. The sheet starts at 118 and covers the
 * pillows' lower edges at 128; the throw is one unit wider than the sheet at the foot, so no sheet
 * shows beside it. The frame from 200 comes last and hides both hems.
 */
const bed = (p: Paint) =>
  pair(p.in(oak), slab(146, 196, 16, 30, 2), looks.wood) +
  piece(p, slab(-172, 0, 344, 150, 22, 4), { ...soft, round: 24 }) +
  [-130, -87, -43, 0, 43, 87, 130].map((x) => seam(p, `M${x} 8L${x} 140`, 0.45)).join('') +
  piece(p.in('#f4f1ea'), slab(-148, 66, 138, 62, 22), { ...soft, round: 26, crease: 0.5 }) +
  piece(p.in('#f4f1ea'), slab(10, 66, 138, 62, 22), { ...soft, round: 26, crease: 0.5 }) +
  piece(p.in('#ece7dd'), 'M-164 118C-90 108 90 108 164 118L176 206C90 214 -90 214 -176 206Z', {
    ...soft,
    round: 26,
    crease: 1,
  }) +
  piece(p.in(p.accent), 'M-170 158C-90 150 90 150 170 158L177 206C90 214 -90 214 -177 206Z', {
    ...soft,
    round: 12,
    crease: 1,
    trim: true,
  }) +
  piece(p, slab(-180, 200, 360, 20, 4), { ...soft, round: 8, light: -0.1 });

/**
 * Each door starts 2 from the centre, so a gap of 4 shows the darker case between them. The
 * handles stand close to that gap.
 */
const wardrobe = (p: Paint) =>
  pair(p, slab(92, 318, 18, 14, 1), { ...board, light: -0.3 }) +
  piece(p, slab(-122, 0, 244, 322, 4), { ...board, light: -0.14 }) +
  pair(p, slab(2, 10, 112, 300, 2), { ...board, inner: grain(p, 2, 10, 112, 300, 12) }) +
  both(rect(8, 132, 5, 64, 2.5, brass) + seam(p, slab(16, 26, 84, 268, 2), 0.4));

/**
 * Rows are 48 apart and 44 high, which leaves 4 of the case between drawers. A knob at 67, y + 22
 * is the middle of a drawer from 2 to 132, so it has to follow any change in size.
 */
const drawers = (p: Paint) =>
  legs(p, 108, 150, 40) +
  piece(p, slab(-140, 0, 280, 156, 5), { ...board, light: -0.14 }) +
  [8, 56, 104]
    .map(
      (y) =>
        plank(p, -132, y, 130, 44, 2, 3) +
        plank(p, 2, y, 130, 44, 2, 3) +
        both(ellipse(67, y + 22, 5, 5, brass)),
    )
    .join('');

const nightstand = (p: Paint) =>
  legs(p, 52, 116, 40) +
  piece(p, slab(-76, 0, 152, 122, 5), { ...board, light: -0.14 }) +
  plank(p, -68, 10, 136, 46, 2, 3) +
  rect(-68, 64, 136, 48, 2, p.tone(-0.5)) +
  ellipse(0, 33, 5, 5, brass) +
  piece(p.in('#a8574a'), slab(-50, 92, 66, 9, 1), { ...looks.card, trim: true }) +
  piece(p.in('#e7dfd0'), slab(-46, 82, 58, 10, 1), { ...looks.card, trim: true });

/**
 * Thirteen slats from 72 to 172.8 stay within a door from 66 to 178. The box on the shelf ends at
 * 30 + 18 = 48, the shelf's top edge.
 */
const tvunit = (p: Paint) =>
  legs(p, 150, 92, 30) +
  piece(p, slab(-186, 0, 372, 98, 5), { ...board, light: -0.14 }) +
  pair(p, slab(66, 8, 112, 82, 2), {
    ...board,
    inner: Array.from({ length: 13 }, (_, i) =>
      stroke(`M${72 + i * 8.4} 10l0 78`, p.tone(-0.6), 2, 0.5),
    ).join(''),
  }) +
  rect(-62, 8, 124, 82, 2, p.tone(-0.55)) +
  rect(-62, 48, 124, 5, 0, p.tone(-0.1)) +
  piece(p.in('#3a3b40'), slab(-40, 30, 74, 18, 3), { ...looks.plastic, round: 4 });

const bookcase = (p: Paint) => {
  const spines = ['#a8574a', '#d9c7a6', '#43595e', '#c99b55', '#7a8f7d', '#e9e2d4', '#5c4a5c', '#b9cbd4'];
  // The y given here is the floor of a compartment, and the books grow upwards from it.
  // Compartments start every 61 and are 54 high, so their floors are at 64, 125, 186, 247 and 308.
  // The other objects below end on the same heights.
  const books = (x: number, y: number, count: number, seed: number) =>
    Array.from({ length: count }, (_, i) => {
      // Heights look random but are fixed by index and seed, from 34 to 46, so books stay below
      // the 54 of a compartment. Seed 1 starts with 39, 46 and 40.
      const high = 34 + ((i * 7 + seed * 5) % 13);
      // Stepping by 3 through eight colours visits each one before repeating, so the full row of
      // eight books has no two alike. Books are 9 wide at steps of 10.
      return piece(p.in(spines[(i * 3 + seed) % spines.length]), slab(x + i * 10, y - high, 9, high, 1), {
        ...looks.card,
        round: 3,
      });
    }).join('');
  return (
    piece(p, slab(-90, 0, 180, 316, 4), { ...board, light: -0.1 }) +
    [10, 71, 132, 193, 254].map((y) => rect(-80, y, 160, 54, 0, p.tone(-0.42))).join('') +
    books(-74, 64, 8, 1) +
    books(12, 125, 6, 4) +
    piece(p.in('#d8cdbb'), `M-58 96L-26 96L-30 125L-54 125Z`, looks.matt) +
    books(-74, 186, 5, 2) +
    piece(p.in('#c08f63'), oval(44, 166, 20), { ...looks.plastic, round: 18 }) +
    piece(p.in('#cdb892'), slab(-70, 212, 64, 35, 4), { ...looks.card, round: 5 }) +
    books(10, 247, 6, 6) +
    piece(p.in('#8a9a86'), slab(-20, 272, 84, 36, 4), { ...looks.card, round: 5 })
  );
};

/**
 * The drawer hangs under the right side only. The top is drawn after it and covers its first 2
 * units, so it seems fixed beneath.
 */
const desk = (p: Paint) =>
  pair(p.in('#2f3035'), 'M150 22L158 22L164 176L156 176Z', looks.metal) +
  plank(p, 52, 22, 98, 40, 2, 2) +
  ellipse(101, 42, 5, 5, brass) +
  plank(p, -176, 6, 352, 18, 4, 3) +
  path('M-176 8C-140 -3 140 -3 176 8Z', p.tone(0.18));

const ottoman = (p: Paint) =>
  piece(p, 'M-84 30C-84 8 84 8 84 30L88 110C84 132 -84 132 -88 110Z', { ...soft, round: 30 }) +
  path(oval(0, 30, 84, 18), '#fff', 'fill-opacity=".12"') +
  buttons(p.in(p.tone(-0.1)), 0, 30, 30, 1, 5) +
  seam(p, 'M-86 40C-50 58 50 58 86 40', 0.6);

/**
 * The dining table names its own focus. The value worked out from its box would fall at height
 * 68.4, between the legs, while 20 lies on the top, which spans 8 to 30.
 */
export const furnitures = {
  sofa: furniture(sofa, [-192, 8, 384, 192]),
  cornersofa: furniture(cornersofa, [-212, 10, 426, 190]),
  armchair: furniture(armchair, [-112, 2, 224, 234]),
  chair: furniture(chair, [-88, 4, 176, 282]),
  stool: furniture(stool, [-82, 6, 164, 172]),
  diningtable: furniture(diningtable, [-186, -2, 372, 176], [-90, 20, 130]),
  coffeetable: furniture(coffeetable, [-148, -12, 296, 122]),
  sidetable: furniture(sidetable, [-76, -2, 152, 172]),
  bed: furniture(bed, [-182, -2, 364, 230]),
  wardrobe: furniture(wardrobe, [-124, -2, 248, 336]),
  drawers: furniture(drawers, [-142, -2, 284, 194]),
  nightstand: furniture(nightstand, [-78, -2, 156, 160]),
  tvunit: furniture(tvunit, [-188, -2, 376, 126]),
  bookcase: furniture(bookcase, [-92, -2, 184, 320]),
  desk: furniture(desk, [-178, -2, 356, 180]),
  ottoman: furniture(ottoman, [-90, 8, 180, 126]),
} satisfies Record<string, Shape>;
