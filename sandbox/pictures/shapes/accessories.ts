/** Watches, jewellery, eyewear and other small things to wear. */
import { ellipse, path, rect, stitch, stroke } from '../studio/brush';
import type { Drawing, Paint, Shape } from '../studio/paint';
import { both, flip, looks, oval, pair, piece, seam, slab } from '../studio/piece';

/**
 * Draws small things to wear as layered SVG text around an origin near their middle, with y
 * growing downwards. Each drawing function gets a Paint, takes its main colour from it and paints
 * from back to front, so the order of the joined parts decides what covers what. small wraps such
 * a function with its box and focus into a Shape, and the table at the end collects the results by
 * name. Metal fittings such as the watch case, the hinges and the buckle use this fixed gold,
 * whatever colour the good is painted in.
 */
const gold = '#cfa858';
/**
 * Nothing is drawn until the returned Shape is called with a Paint. Without a focus it takes the
 * middle of the box and 0.6 of the shorter side: the sunglasses box of 272 by 142 from -136, -90
 * gives 0, -19 and 85.2.
 */
const small =
  (draw: (p: Paint) => string, box: Drawing['box'], focus?: Drawing['focus']): Shape =>
  (p) => ({
    art: draw(p),
    box,
    focus: focus ?? [box[0] + box[2] / 2, box[1] + box[3] / 2, Math.min(box[2], box[3]) * 0.6],
  });

/**
 * Each mark is drawn at the top and turned by 30 degrees a step about the origin, so the dial has
 * to be centred on 0, 0. Every third one, at 12, 3, 6 and 9 o'clock, is 12 long instead of 7.
 */
const marks = (r: number, colour: string) =>
  Array.from({ length: 12 }, (_, i) =>
    rect(-1.4, -r, 2.8, i % 3 ? 7 : 12, 1, colour, `transform="rotate(${i * 30})"`),
  ).join('');

/**
 * The dot comes last to cover the joint of the two hands.
 */
const hands = (colour: string) =>
  stroke('M0 0L-20 -20', colour, 4.4) + stroke('M0 0L28 -26', colour, 3.2) + ellipse(0, 0, 4, 4, colour);

function watch(p: Paint): string {
  const strap = 'M-27 -58C-27 -90 -23 -130 -22 -158L22 -158C23 -130 27 -90 27 -58Z';
  const lower = 'M-27 58C-27 90 -23 130 -20 160Q0 172 20 160C23 130 27 90 27 58Z';
  // Spreads the common leather look and overrides two values in a copy, so looks.leather stays as
  // it is for other goods.
  const hide = { ...looks.leather, round: 10, gloss: 0.25 };
  // Straps and crown go before the case. The crown starts at 58 while the case reaches 62, so its
  // inner end is hidden and it seems to grow out of the case. The glass glare must stay last,
  // above marks and hands.
  return (
    piece(p, strap, hide) +
    piece(p, lower, hide) +
    stitch('M-20 -152L-22 -66M20 -152L22 -66M-22 66L-17 152M22 66L17 152', p.tone(0.4), 0.7) +
    [96, 110, 124, 138].map((y) => ellipse(0, y, 2.4, 2.4, '#000', 'fill-opacity=".5"')).join('') +
    piece(p.in(gold), slab(58, -8, 12, 16, 3), looks.metal) +
    piece(p.in(gold), oval(0, 0, 62), { ...looks.metal, round: 9 }) +
    ellipse(0, 0, 51, 51, '#fbfaf7') +
    ellipse(0, 0, 51, 51, 'none', `stroke="#000" stroke-opacity=".2" stroke-width="3"`) +
    marks(47, '#6d5a33') +
    hands('#4a3f2a') +
    path('M-40 -30C-24 -50 12 -54 30 -42L-34 28C-48 12 -50 -12 -40 -30Z', '#fff', 'fill-opacity=".25"')
  );
}

function smartwatch(p: Paint): string {
  const band = { ...looks.rubber, round: 14 };
  // Seven bars, 10 apart and 6 wide, run from -33 to 33 and so sit centred. Taking high from 46
  // puts all their feet on one line: the last bar is 28 high and starts at 18. Opacity climbs from
  // 0.45 to 0.93.
  const bars = [18, 30, 24, 40, 34, 46, 28].map((high, i) =>
    rect(-33 + i * 10, 46 - high, 6, high, 3, p.accent, `fill-opacity="${0.45 + i * 0.08}"`),
  );
  return (
    piece(p, 'M-36 -60C-36 -90 -30 -130 -29 -160L29 -160C30 -130 36 -90 36 -60Z', band) +
    piece(p, 'M-36 60C-36 90 -30 130 -27 162Q0 174 27 162C30 130 36 90 36 60Z', band) +
    piece(p.in('#3a3c42'), slab(52, -20, 9, 24, 4), looks.metal) +
    piece(p.in('#33353b'), slab(-56, -66, 112, 132, 32), { ...looks.metal, round: 10 }) +
    path(slab(-48, -58, 96, 116, 26), '#0b0c10') +
    bars.join('') +
    stroke('M-34 -26L-16 -26L-8 -40L2 -12L10 -30L16 -26L34 -26', '#ff7a70', 4) +
    rect(-34, -50, 26, 5, 2.5, '#fff', 'fill-opacity=".85"') +
    path('M-44 -40C-30 -56 10 -56 30 -54L-44 30Z', '#fff', 'fill-opacity=".07"')
  );
}

function sunglasses(p: Paint): string {
  // Only the right lens is written out; flip gives the left one. It lies inside the rim outline
  // below, and the strip left between them is the visible frame, so both paths have to change
  // together.
  const lens = 'M14 -26C40 -38 84 -38 108 -26C112 4 98 40 62 40C30 40 12 10 14 -26Z';
  const rim = 'M6 -32C40 -46 90 -48 118 -32C122 6 106 48 62 48C24 48 2 14 6 -32Z';
  const tint = p.sheet.linear(
    [
      [0, '#1d2026'],
      [1, '#6d6a6a'],
    ],
    [0, 0],
    [0, 1],
  );
  // The frame is painted as a full shape, without holes, so the lenses have to follow it, and the
  // glare has to follow the lenses.
  return (
    both(stroke('M114 -30C128 -40 134 -64 116 -84', p.tone(-0.25), 8)) +
    pair(p, rim, { ...looks.plastic, round: 7, gloss: 0.7 }) +
    piece(p, 'M-12 -28C-6 -38 6 -38 12 -28L10 -18C4 -26 -4 -26 -10 -18Z', { ...looks.plastic, round: 5 }) +
    path(lens, tint) +
    path(flip(lens), tint) +
    both(
      path('M26 -24C44 -32 70 -32 84 -28L40 28C28 14 24 -4 26 -24Z', '#fff', 'fill-opacity=".14"') +
        ellipse(111, -27, 2.6, 2.6, gold),
    )
  );
}

/**
 * Hangs a row of beads between two points. sag is how far the middle drops below the straight
 * line. count must be at least 2, as a single bead would divide zero by zero and give NaN
 * positions.
 */
const beads = (
  from: [number, number],
  to: [number, number],
  sag: number,
  count: number,
  colour: string,
  r = 3,
) =>
  Array.from({ length: count }, (_, i) => {
    // Runs from exactly 0 to exactly 1, so the first and last beads sit on the two end points.
    const t = i / (count - 1);
    const x = from[0] + (to[0] - from[0]) * t;
    // The sine is 0 at both ends and 1 halfway, so only the middle gets the full sag. Steps are
    // even in x and not along the curve, so beads stand wider apart where the string is steep.
    const y = from[1] + (to[1] - from[1]) * t + Math.sin(t * Math.PI) * sag;
    // Shadow, bead and glint are painted per bead, so each shadow also falls on the bead before
    // it.
    return (
      ellipse(x + 0.8, y + 1.4, r, r, '#000', 'fill-opacity=".2"') +
      ellipse(x, y, r, r, colour) +
      ellipse(x - r * 0.3, y - r * 0.3, r * 0.36, r * 0.36, '#fff', 'fill-opacity=".8"')
    );
  }).join('');

/**
 * The chain starts at -96 and sags by 196, so its lowest point is 100, just where the pendant's
 * outline begins. Change either number and the pendant hangs loose.
 */
const necklace = (p: Paint) =>
  beads([-88, -96], [88, -96], 196, 74, p.tone(0.02), 2.9) +
  piece(p, 'M0 100C-22 118 -26 146 0 168C26 146 22 118 0 100Z', { ...looks.metal, round: 14, gloss: 0.8 }) +
  piece(p.in('#2d7d6c'), oval(0, 140, 9, 12), { ...looks.plastic, gloss: 1, trim: true });

/**
 * The second loop of the drop runs against the first, which leaves its middle open under SVG's
 * usual nonzero fill rule. Keep the directions opposite when editing the path.
 */
const earrings = (p: Paint) =>
  both(
    ellipse(52, -70, 7, 7, p.tone(0.1)) +
      ellipse(50, -72, 2.4, 2.4, '#fff') +
      stroke('M52 -63L52 -44', p.tone(-0.2), 2),
  ) +
  pair(p, 'M52 -48C92 -40 96 34 52 44C8 34 12 -40 52 -48ZM52 -30C30 -22 30 18 52 26C74 18 74 -22 52 -30Z', {
    ...looks.metal,
    round: 9,
    gloss: 0.9,
  }) +
  pair(p.in('#f3eee6'), oval(52, 60, 13), { ...looks.plastic, round: 13, gloss: 0.9 });

/**
 * Mirroring the inner oval leaves it in place, since it is centred on x = 0, but reverses its
 * direction and so cuts the hole. Its shift of -8 makes the band thicker in front: 26 at the
 * bottom against 10 at the top.
 */
const bracelet = (p: Paint) =>
  piece(p, `${oval(0, 0, 104, 78)}${flip(oval(0, -8, 88, 60))}`, { ...looks.metal, round: 9, gloss: 0.9 }) +
  beads([-70, 52], [70, 52], 22, 15, '#f6f3ee', 4.4);

const scarf = (p: Paint) => {
  const long =
    'M-60 -70C-20 -96 30 -92 62 -66C52 -20 70 40 86 150L22 166C14 90 2 40 -14 8C-30 60 -44 110 -46 176L-104 164C-100 70 -84 -10 -60 -70Z';
  // The threads follow the slanted ends of the cloth, down by 1 a step on the left and up by 1.8
  // on the right. They are painted before the cloth, which covers their roots.
  const fringe = Array.from({ length: 9 }, (_, i) =>
    stroke(`M${-102 + i * 7} ${165 + i}l-2 18M${26 + i * 7} ${166 - i * 1.8}l2 18`, p.tone(-0.15), 2.4),
  ).join('');
  // This changes the Paint that was passed in and is not undone here, so it stays for whatever is
  // drawn with the same Paint afterwards. It comes before the cloth is painted.
  p.pulls.push([0, 0, 80, 1.2]);
  return (
    fringe +
    piece(p, long, { ...looks.cushion, round: 26, crease: 1.3 }) +
    piece(p, 'M-78 -84C-40 -124 44 -124 78 -84C88 -50 40 -14 0 -6C-42 -14 -88 -50 -78 -84Z', {
      ...looks.cushion,
      round: 30,
      crease: 1.2,
    }) +
    path('M-44 -88C-20 -106 20 -106 44 -88C30 -66 -30 -66 -44 -88Z', p.tone(-0.45))
  );
};

/**
 * The brim is painted after the crown and its seams and covers their lower ends. The badge takes
 * the accent colour and not the main one, so that it stands out on the cap.
 */
const cap = (p: Paint) =>
  piece(p, 'M-92 40C-96 -40 -50 -88 6 -88C64 -88 100 -40 96 40C40 22 -40 22 -92 40Z', {
    ...looks.cushion,
    round: 50,
    crease: 0.2,
  }) +
  seam(p, 'M4 -88C-6 -40 -8 0 -6 28M-44 -74C-62 -40 -66 0 -62 32M52 -72C66 -40 68 0 66 30', 0.6) +
  ellipse(5, -88, 8, 5, p.tone(-0.15)) +
  piece(p, 'M-94 38C-40 18 40 18 96 38C120 58 130 74 126 84C70 58 -30 60 -104 92C-122 84 -116 56 -94 38Z', {
    ...looks.card,
    round: 16,
    puff: 0.6,
  }) +
  stitch('M-88 52C-34 32 40 32 100 54M-98 72C-36 46 50 46 116 70', p.tone(-0.6), 0.6) +
  piece(p.in(p.accent), slab(-18, -26, 36, 26, 6), { ...looks.card, trim: true });

/**
 * The ring is cut like the bracelet's, with a mirrored inner oval. The holes rise with the loose
 * end, 0.3 for each unit to the right: x of 60, 80 and 100 gives y of 74, 68 and 62. The buckle
 * lies on top of both straps.
 */
const belt = (p: Paint) =>
  piece(p, `${oval(0, 0, 112, 70)}${flip(oval(0, -4, 92, 50))}`, {
    ...looks.leather,
    round: 9,
    gloss: 0.35,
  }) +
  piece(p, 'M-20 66C30 74 90 62 132 40L140 58C96 84 30 96 -22 88Z', {
    ...looks.leather,
    round: 8,
    gloss: 0.35,
  }) +
  [60, 80, 100].map((x) => ellipse(x, 74 - (x - 60) * 0.3, 2.4, 2.4, '#000', 'fill-opacity=".6"')).join('') +
  rect(-34, 58, 34, 38, 6, 'none', `stroke="${gold}" stroke-width="6"`) +
  stroke('M-17 77L2 77', gold, 4);

const socks = (p: Paint) => {
  // The outline of one sock, measured from the top left corner of its 54 wide opening, so the same
  // path serves both socks.
  const one = (x: number, y: number) =>
    `M${x} ${y}L${x + 54} ${y}C${x + 54} ${y + 60} ${x + 52} ${y + 112} ${x + 56} ${y + 142}C${x + 60} ${y + 166} ${x + 88} ${y + 180} ${x + 106} ${y + 194}` +
    `C${x + 120} ${y + 208} ${x + 108} ${y + 226} ${x + 90} ${y + 224}C${x + 60} ${y + 220} ${x + 20} ${y + 210} ${x + 4} ${y + 184}C${x - 6} ${y + 160} ${x - 2} ${y + 70} ${x} ${y}Z`;
  const knit = { ...looks.cushion, round: 24, crease: 0.4 };
  // Fourteen ribs, 4 apart from x + 1 to x + 53, fill that same width of 54. The two accent
  // stripes sit below them.
  const cuff = (x: number, y: number) =>
    Array.from({ length: 14 }, (_, i) => stroke(`M${x + 1 + i * 4} ${y}l0 26`, p.tone(-0.5), 1.1, 0.45)).join(
      '',
    ) + stroke(`M${x} ${y + 40}l54 0M${x} ${y + 49}l54 0`, p.accent, 4);
  // Each sock is finished with its cuff before the next begins. Painting both cuffs at the end
  // would let the back one show through the front sock.
  return (
    piece(p, one(-8, -128), { ...knit, light: -0.1 }) +
    cuff(-8, -128) +
    piece(p, one(-70, -108), knit) +
    cuff(-70, -108)
  );
};

/** A folded shawl with its loose corner turned over. */
const hijab = (p: Paint) =>
  piece(p, slab(-112, -84, 224, 196, 16), { ...looks.cushion, round: 20, crease: 0.5, light: -0.1 }) +
  piece(p, slab(-116, -96, 226, 190, 16), { ...looks.cushion, round: 20, crease: 0.7 }) +
  piece(p, 'M-116 -20C-60 -10 40 -14 110 -34L110 78C110 90 104 94 94 94L-100 94C-112 94 -116 90 -116 78Z', {
    ...looks.cushion,
    round: 16,
    crease: 1.1,
    trim: true,
  }) +
  piece(p, 'M110 -34C80 6 30 40 -24 62C20 74 70 80 110 76Z', {
    ...looks.cushion,
    round: 12,
    trim: true,
    light: 0.06,
  }) +
  stitch('M-112 84C-60 88 60 88 106 84', p.tone(-0.5), 0.4) +
  piece(p.in('#f6f2ea'), slab(-96, -74, 46, 22, 3), { ...looks.card, trim: true });

/**
 * The boxes are kept by hand and have to enclose everything drawn: the smartwatch starts at -160
 * and its box at -162. After reshaping a good, adjust its box. A focus is given where the middle
 * of the box would miss the point of interest, as with the necklace, whose focus is near the
 * pendant.
 */
export const accessories = {
  watch: small(watch, [-72, -160, 144, 330], [0, 0, 130]),
  smartwatch: small(smartwatch, [-64, -162, 128, 332], [0, 0, 130]),
  sunglasses: small(sunglasses, [-136, -90, 272, 142]),
  necklace: small(necklace, [-92, -102, 184, 274], [0, 120, 110]),
  earrings: small(earrings, [-90, -80, 180, 156]),
  bracelet: small(bracelet, [-106, -80, 212, 166]),
  scarf: small(scarf, [-108, -120, 200, 308]),
  hijab: small(hijab, [-118, -98, 232, 212]),
  cap: small(cap, [-122, -96, 252, 190]),
  belt: small(belt, [-114, -72, 256, 172]),
  socks: small(socks, [-78, -130, 186, 250]),
} satisfies Record<string, Shape>;
