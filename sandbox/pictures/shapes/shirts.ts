/** Shirts, knits and jackets: the common block with its collars, closures and pockets. */
import { group, path, rect, stitch, stroke } from '../studio/brush';
import type { Paint, Shape } from '../studio/paint';
import { both, buttons, flip, looks, piece, seam, slab } from '../studio/piece';
import { type Cut, neckBand, type Size, top } from './tops';

/** A turned-down collar on its stand. */
function collar(paint: Paint, s: Size, point = 46, spread = 30): string {
  // From behind, a single band replaces the two wings, so point and spread have no effect on the
  // back view.
  if (s.back)
    return piece(
      paint,
      `M${-s.neck - 4} 2C-20 -16 20 -16 ${s.neck + 4} 2C22 12 -22 12 ${-s.neck - 4} 2Z`,
      flat,
    );
  // The right wing, with its tip at x = spread and y = point. Neighbouring control points are
  // offsets from the tip, so the curve follows it: the defaults put the tip at 30, 46, and the
  // polo's values move it to 28, 40.
  const wing = `M${s.neck + 4} 0C${s.neck + 6} 12 ${spread + 8} ${point - 12} ${spread} ${point}C18 ${point - 8} 6 24 2 20C20 10 28 -2 ${s.neck - 12} -11Q${s.neck} -6 ${s.neck + 4} 0Z`;
  return piece(paint, wing, flat) + piece(paint, flip(wing), flat);
}

/**
 * Shared by collars, pockets and lapels. It is a constant, so it must be initialised before any
 * drawing function that reads it runs.
 */
const flat = { ...looks.card, round: 7, puff: 0.5, trim: true };
/** The buttoned strip down the middle. */
const placket = (paint: Paint, from: number, to: number, count: number) =>
  rect(-8, from, 16, to - from, 0, paint.tone(0.04), 'fill-opacity=".5"') +
  seam(paint, `M-8 ${from}L-8 ${to}M8 ${from}L8 ${to}`, 0.4) +
  stitch(`M-5.5 ${from}L-5.5 ${to}M5.5 ${from}L5.5 ${to}`, paint.tone(-0.5), 0.3) +
  buttons(paint, 0, from + 12, to - 26, count);

/**
 * The corner x, y is the top left, and the lower edge comes to a point in the middle. At 28, 84
 * with the default size the sides end at y 120 and the point at 128. The stitch line is inset 2
 * from the sides and 6 from the top.
 */
const pocket = (paint: Paint, x: number, y: number, w = 40, h = 44) => {
  const d = `M${x} ${y}L${x + w} ${y}L${x + w} ${y + h - 8}L${x + w / 2} ${y + h}L${x} ${y + h - 8}Z`;
  return (
    piece(paint, d, { ...flat, round: 5 }) +
    stitch(`M${x + 2} ${y + 6}L${x + w - 2} ${y + 6}`, paint.tone(-0.5), 0.5)
  );
};

/**
 * The band overshoots the hem by 2 on each side and the length by 14. For a length of 268 and the
 * default height it covers y 257 to 282, with its lines kept inside at 258 to 277.
 */
const rib = (paint: Paint, s: Size, height = 17) =>
  group(
    '',
    path(slab(-s.hem - 2, s.length - height + 6, 2 * s.hem + 4, height + 8, 2), paint.tone(-0.1)) +
      Array.from({ length: 46 }, (_, i) => {
        // Dividing by 45, one less than the number of lines, puts the first line exactly on -hem
        // and the last on +hem. A hem of 90 gives a spacing of 4. Change 45 and 46 together.
        const x = -s.hem + (i * 2 * s.hem) / 45;
        return `<path d="M${x.toFixed(1)} ${s.length - height + 7}L${x.toFixed(1)} ${s.length + 9}" stroke="${paint.tone(-0.5)}" stroke-width="1" stroke-opacity=".35"/>`;
      }).join(''),
  );

/**
 * The dark tape goes down first, then the dashed teeth, then the pull, which starts 4 below the
 * top of the zip.
 */
const zip = (paint: Paint, from: number, to: number) =>
  rect(-3, from, 6, to - from, 0, paint.tone(-0.45)) +
  stroke(`M0 ${from}L0 ${to}`, '#c9ccd0', 2, 1, 'stroke-dasharray="1.6 1.5"') +
  rect(-2.6, from + 4, 5.2, 15, 2, '#d8dade');

/**
 * The cut is spread last, so a caller can replace any default here, including inner and over;
 * replacing inner also drops the placket, and count with it.
 */
const shirt = (cut: Partial<Cut>, count = 6): Shape =>
  top({
    length: 282,
    neck: 'high',
    crease: 0.42,
    // The back gets a yoke seam in place of the placket. For a length of 282 the placket runs from
    // 8 to 290, with its buttons between 20 and 264.
    inner: (p, s) =>
      s.back
        ? seam(p, `M${-s.shoulder} 42C-40 50 40 50 ${s.shoulder} 42`)
        : placket(p, 8, s.length + 8, count),
    over: (p, s) => collar(p, s) + (s.back ? '' : pocket(p, 28, 84)),
    ...cut,
  });

/**
 * Values such as rib, hood and lapels are read while this object is being built. Hood and lapels
 * may be declared further down because function declarations are hoisted; kangaroo, slant and flap
 * are constants, so they must stay wrapped in arrow functions that read them later.
 */
export const shirts = {
  tshirt: top({ length: 276 }),
  longtee: top({ length: 276, sleeve: 'long' }),
  tank: top({
    length: 262,
    sleeve: 'none',
    shoulder: 66,
    neck: 'scoop',
    neckWidth: 40,
    chest: 82,
    waist: 78,
    hem: 84,
  }),
  polo: top({
    length: 276,
    neck: 'high',
    inner: (p, s) =>
      s.back
        ? ''
        : rect(-9, 8, 18, 74, 1, p.tone(0.05)) + seam(p, 'M-9 8L-9 82L9 82L9 8') + buttons(p, 0, 34, 70, 2),
    over: (p, s) => collar(p, s, 40, 28),
  }),
  shirt: shirt({ sleeve: 'long' }),
  resort: shirt({ sleeve: 'short' }, 5),
  blouse: top({
    length: 258,
    sleeve: 'wide',
    neck: 'v',
    chest: 82,
    waist: 76,
    hem: 92,
    crease: 0.75,
    // The neck band is drawn on both views, the bow on the front alone and after the band so that
    // it lies on top.
    over: (p, s) => neckBand(p, s, 5, true) + (s.back ? '' : bow(p, 0, 76)),
  }),
  sweater: top({ length: 268, sleeve: 'long', crease: 0.34, inner: rib, over: (p, s) => neckBand(p, s, 13) }),
  cardigan: top({
    length: 272,
    sleeve: 'long',
    neck: 'v',
    crease: 0.36,
    // The front band is 17 wide and must come after the ribbing, since it runs down across it to y
    // 290.
    inner: (p, s) =>
      rib(p, s) + (s.back ? '' : stroke('M0 74L0 290', p.tone(-0.08), 17) + buttons(p, 0, 92, 250, 5, 4.4)),
    over: (p, s) => neckBand(p, s, 15, true),
  }),
  hoodie: top({
    length: 272,
    sleeve: 'long',
    crease: 0.42,
    inner: (p, s) => rib(p, s) + (s.back ? '' : kangaroo(p)),
    over: hood,
  }),
  jacket: top({
    length: 262,
    sleeve: 'long',
    neck: 'high',
    crease: 0.5,
    gloss: 0.12,
    // The zip follows the ribbing so that it cuts through the waistband; for a length of 262 it
    // ends at 270.
    inner: (p, s) => rib(p, s, 20) + (s.back ? '' : zip(p, 4, s.length + 8) + both(slant(p))),
    over: (p, s) => neckBand(p, s, 18),
  }),
  blazer: top({
    length: 292,
    sleeve: 'long',
    neck: 'v',
    crease: 0.26,
    waist: 80,
    // The back has a straight centre seam. On the front the closing edge drifts from x 4 to 14,
    // with the buttons beside it at x 2.
    inner: (p, s) =>
      s.back
        ? seam(p, 'M0 10L0 300')
        : seam(p, 'M4 116C8 170 8 250 14 300', 0.8) + both(flap(p)) + buttons(p, 2, 128, 170, 2, 4.6),
    over: lapels,
  }),
} satisfies Record<string, Shape>;

/**
 * Tails, loops and knot are stacked in that order, so the knot covers the point where the four
 * parts meet. The flip helper receives just the path and not x, so the halves meet because the
 * caller passes x 0.
 */
function bow(paint: Paint, x: number, y: number): string {
  const loop = `M${x} ${y}C${x + 14} ${y - 16} ${x + 34} ${y - 14} ${x + 30} ${y}C${x + 34} ${y + 12} ${x + 14} ${y + 12} ${x} ${y}Z`;
  const tail = `M${x} ${y}C${x + 8} ${y + 20} ${x + 16} ${y + 50} ${x + 12} ${y + 84}L${x + 2} ${y + 80}C${x + 4} ${y + 50} ${x + 2} ${y + 20} ${x} ${y}Z`;
  const soft = { ...looks.cushion, round: 8, trim: true };
  return (
    piece(paint, tail, soft) +
    piece(paint, flip(tail), soft) +
    piece(paint, loop, soft) +
    piece(paint, flip(loop), soft) +
    piece(paint, slab(x - 5, y - 7, 10, 14, 4), soft)
  );
}

const kangaroo = (p: Paint) =>
  piece(p, 'M-34 188L34 188L58 238L54 252L-54 252L-58 238Z', {
    ...looks.cushion,
    round: 8,
    puff: 0.4,
    trim: true,
  }) + stitch('M-31 191L-54 239M31 191L54 239', p.tone(-0.5), 0.6);

/**
 * The front needs its shaded inside first, with the two sides laid over its edges. Each cord ends
 * at x 15, and its tip, 5 wide from 12.4, is centred on that within a tenth.
 */
function hood(p: Paint, s: Size): string {
  const soft = { ...looks.cushion, round: 20, puff: 0.6, trim: true };
  if (s.back) return piece(p, 'M-46 4C-52 40 -30 86 0 92C30 86 52 40 46 4C20 -14 -20 -14 -46 4Z', soft);
  const side = 'M0 50C10 44 30 20 32 -2C36 -12 46 -8 52 6C56 24 34 52 6 62Z';
  const cord = 'M14 54C16 78 13 92 15 108';
  return (
    piece(p, 'M-44 -2C-30 -24 30 -24 44 -2C30 10 16 14 0 14C-16 14 -30 10 -44 -2Z', {
      ...soft,
      light: -0.2,
    }) +
    piece(p, side, soft) +
    piece(p, flip(side), soft) +
    both(stroke(cord, '#eee9e0', 3.2) + rect(12.4, 106, 5, 8, 1.5, '#c5c8cc'))
  );
}

/**
 * The stitching is the seam moved by 4 and -2, so it stays parallel; move both together.
 */
const slant = (p: Paint) => seam(p, 'M40 190L62 232', 0.9) + stitch('M44 188L66 230', p.tone(-0.5), 0.6);
const flap = (p: Paint) =>
  path('M30 206L74 202L75 215L31 219Z', p.tone(-0.06)) + seam(p, 'M30 206L74 202L75 215L31 219Z', 0.7);

/**
 * The back falls back on the ordinary collar. On the front the light lining is drawn first, and
 * the lapels then cover its sides and leave the opening between them.
 */
function lapels(p: Paint, s: Size): string {
  if (s.back) return collar(p, s);
  const inside = path('M-34 4C-26 40 -8 84 4 112C12 84 28 40 34 4C20 -8 -20 -8 -34 4Z', '#f3f1ec');
  const right = 'M40 2C46 12 50 26 50 40L36 44L44 54C38 78 22 102 6 118C10 90 22 50 32 10Z';
  const cloth = { ...flat, round: 6 };
  return (
    inside +
    piece(p, right, cloth) +
    piece(p, flip(right), cloth) +
    seam(p, 'M36 44L50 40M-36 44L-50 40', 0.8)
  );
}
