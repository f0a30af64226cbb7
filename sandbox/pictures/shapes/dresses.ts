/** Dresses and the long, loose clothes of the region. */
import { path, smooth, stroke, wedge } from '../studio/brush';
import type { Paint, Shape } from '../studio/paint';
import { both, buttons, flip, looks, piece, seam, slab } from '../studio/piece';
import type { Point } from '../studio/Sheet';
import { type Cut, neckBand, type Size, top } from './tops';

/**
 * Shared cut that most entries spread first, so a key written after the spread wins over it. The
 * kandura and the coat leave it out and state each measure themselves.
 */
const gown: Cut = { length: 430, shoulder: 78, chest: 78, waist: 66, hem: 128, crease: 0.9 };

/** A tied belt with two falling ends. */
function sash(p: Paint, s: Size, y = 180): string {
  // Three units wider than the waist on either side: a waist of 66 gives a band from -69 to 69, so
  // the belt covers the edge of the cloth.
  const w = s.waist + 3;
  const trim = { ...looks.card, round: 6, puff: 0.6, trim: true };
  const end = `M4 ${y + 6}C14 ${y + 40} 12 ${y + 80} 20 ${y + 112}L8 ${y + 116}C2 ${y + 80} 0 ${y + 40} -2 ${y + 8}Z`;
  // Both long edges use control points 6 lower than their ends, which pulls the middle down by
  // 4.5. The belt sags but stays 14 deep throughout.
  const band = `M${-w} ${y - 7}C-30 ${y - 1} 30 ${y - 1} ${w} ${y - 7}L${w} ${y + 7}C30 ${y + 13} -30 ${y + 13} ${-w} ${y + 7}Z`;
  return (
    piece(p, band, { ...trim, light: -0.08 }) +
    (s.back ? '' : piece(p, end, trim) + piece(p, slab(-8, y - 7, 17, 18, 5), trim))
  );
}

/** Embroidery: a row of small stitched leaves along a line. */
function embroidery(points: Point[], colour: string, size = 5): string {
  // Neighbouring leaves lean opposite ways, -35 degrees for even indexes and 35 for odd, like
  // leaves on a stem.
  const leaves = points.map(([x, y], i) => {
    const turn = i % 2 ? 35 : -35;
    // The leaf is drawn around the origin and translate stands before rotate, so it turns about
    // its own point and not about the centre of the drawing. Size 5 gives a leaf 10 tall and 3
    // wide.
    return `<path d="M0 ${-size}Q${size * 0.6} 0 0 ${size}Q${-size * 0.6} 0 0 ${-size}Z" fill="${colour}" transform="translate(${x} ${y}) rotate(${turn})"/>`;
  });
  return stroke(smooth(points), colour, 1, 0.7) + leaves.join('');
}

const rowOf = (count: number, at: (i: number) => Point) => Array.from({ length: count }, (_, i) => at(i));

/** Deep folds that fall from the waist and open towards the hem. */
const falls = (p: Paint, from: number, to: number, width: number, count = 6) =>
  Array.from({ length: count }, (_, i) => {
    // Puts each fold in the middle of its slot on a scale from -1 to 1. Six folds land at -0.83,
    // -0.5, -0.17, 0.17, 0.5 and 0.83, so none lies on the very edge; an odd count puts one at 0.
    const x = ((i + 0.5) / count - 0.5) * 2;
    // The bottom is spread more than twice as wide as the top. With a hem of 128 the outermost of
    // six folds starts at 44.8 and ends at 98.1.
    const [start, end] = [x * width * 0.42, x * width * 0.92];
    return (
      wedge([start, from], [end, to + 12], 30, p.tone(-0.75), 0.34) +
      wedge([start - 2, from], [end - 19, to + 12], 22, '#fff', 0.2)
    );
  }).join('');

const goldThread = '#c6a15b';

/**
 * The satisfies clause at the end checks that each entry is a Shape while the object keeps its
 * exact keys for callers.
 */
export const dresses = {
  dress: top({
    ...gown,
    length: 424,
    sleeve: 'short',
    neck: 'crew',
    // The 424 repeats the length above. Change both together, or the folds stop at the old hem.
    inner: (p, s) => falls(p, 186, 424, s.hem) + seam(p, `M${-s.waist} 184Q0 192 ${s.waist} 184`),
  }),
  sundress: top({
    ...gown,
    length: 396,
    shoulder: 56,
    chest: 74,
    sleeve: 'none',
    neck: 'scoop',
    neckWidth: 40,
    inner: (p, s) => falls(p, 178, 396, s.hem, 7) + seam(p, `M${-s.waist} 176Q0 184 ${s.waist} 176`),
  }),
  wrapdress: top({
    ...gown,
    length: 440,
    sleeve: 'elbow',
    neck: 'v',
    // The wrap edge breaks off at 182 and resumes at 190. Both ends lie within the depth of the
    // sash tied at 182, so keep the two in step.
    inner: (p, s) =>
      falls(p, 186, 440, s.hem, 5) +
      (s.back ? '' : seam(p, 'M2 74C34 110 50 150 58 182M20 190C34 270 42 360 38 452', 0.9)),
    over: (p, s) => neckBand(p, s, 4, !s.back) + sash(p, s, 182),
  }),
  maxidress: top({
    ...gown,
    length: 556,
    hem: 150,
    sleeve: 'long',
    neck: 'high',
    inner: (p, s) =>
      falls(p, 186, 556, s.hem, 7) +
      seam(p, `M${-s.hem} 470Q0 484 ${s.hem} 470M${-s.waist} 184Q0 192 ${s.waist} 184`),
    over: (p, s) => neckBand(p, s, 9),
  }),
  abaya: top({
    ...gown,
    length: 560,
    shoulder: 88,
    chest: 92,
    waist: 98,
    hem: 140,
    sleeve: 'wide',
    neck: 'v',
    crease: 0.8,
    // The waist of 98 is wider than the chest of 92, so nothing is gathered there and the folds
    // start high, at 90. The front adds two columns of 44 leaves, 11 apart from 80 to 553, which
    // ends them just inside the length of 560.
    inner: (p, s) =>
      falls(p, 90, 560, s.hem, 5) +
      (s.back
        ? ''
        : stroke('M0 72L0 570', p.tone(-0.75), 2.2) +
          embroidery(
            rowOf(44, (i) => [9, 80 + i * 11]),
            goldThread,
          ) +
          embroidery(
            rowOf(44, (i) => [-9, 80 + i * 11]),
            goldThread,
          )),
    over: (p, s) => neckBand(p, s, 5, !s.back),
  }),
  kaftan: top({
    ...gown,
    length: 548,
    shoulder: 92,
    chest: 96,
    waist: 90,
    hem: 138,
    sleeve: 'wide',
    neck: 'v',
    crease: 0.85,
    // The leaves follow the edge of the tinted neck panel, from 46, 6 down to 2.6, 151.6. Their
    // points cover one side only and go through both, so reshaping the panel means changing these
    // steps too.
    inner: (p, s) =>
      falls(p, 190, 548, s.hem, 6) +
      (s.back
        ? ''
        : path('M-44 0C-40 60 -20 110 0 150C20 110 40 60 44 0Z', p.tone(-0.25), 'fill-opacity=".55"') +
          both(
            embroidery(
              rowOf(15, (i) => [46 - i * 3.1, 6 + i * 10.4]),
              goldThread,
              6,
            ),
          )),
    over: (p, s) => neckBand(p, s, 6, !s.back) + sash(p, s, 186),
  }),
  kandura: top({
    length: 552,
    shoulder: 90,
    chest: 88,
    waist: 90,
    hem: 112,
    sleeve: 'long',
    neck: 'high',
    crease: 0.5,
    inner: (p, s) =>
      falls(p, 190, 552, s.hem, 3) +
      (s.back
        ? ''
        : seam(p, 'M-9 8L-9 170L9 170L9 8') +
          buttons(p.in(p.tone(0.2)), 0, 26, 150, 5, 3) +
          seam(p, 'M28 96L64 96L64 138L46 145L28 138Z')),
    over: (p, s) => neckBand(p, s, 14),
  }),
  coat: top({
    length: 380,
    shoulder: 94,
    chest: 92,
    waist: 86,
    hem: 104,
    sleeve: 'long',
    neck: 'v',
    crease: 0.36,
    inner: (p, s) =>
      s.back
        ? seam(p, 'M0 20L0 390')
        : seam(p, 'M26 112L28 390', 0.9) + buttons(p, 14, 132, 262, 4, 5) + buttons(p, -20, 132, 262, 4, 5),
    over: (p, s) => {
      const lapel = 'M40 2C52 14 56 34 52 54L36 56L46 68C40 92 24 112 10 124C10 90 20 46 30 8Z';
      const cloth = { ...looks.card, round: 7, puff: 0.5, trim: true };
      if (s.back) return piece(p, 'M-46 6C-20 -16 20 -16 46 6C24 18 -24 18 -46 6Z', cloth);
      // The pale inset comes first and the lapels after it, so they cover its slanting sides.
      return (
        path('M-34 4C-24 40 -8 84 6 116C14 84 28 40 34 4C20 -8 -20 -8 -34 4Z', '#efebe3') +
        piece(p, lapel, cloth) +
        piece(p, flip(lapel), cloth)
      );
    },
  }),
  robe: top({
    ...gown,
    length: 360,
    shoulder: 92,
    chest: 94,
    waist: 88,
    hem: 108,
    sleeve: 'long',
    neck: 'v',
    crease: 0.55,
    inner: (p, s) => (s.back ? '' : seam(p, 'M4 74C16 130 18 260 14 372', 0.9)),
    over: (p, s) => neckBand(p, s, 20, !s.back) + sash(p, s, 186),
  }),
  jumpsuit: top({
    ...gown,
    box: [-98, -24, 196, 470],
    length: 190,
    hem: 70,
    sleeve: 'none',
    shoulder: 66,
    neck: 'v',
    // The bodice ends at 190 and the legs begin at 184. The sash comes last because its band,
    // centred on 184, has to lie over that join.
    over: (p, s) => legs(p) + neckBand(p, s, 4, !s.back) + sash(p, s, 184),
  }),
} satisfies Record<string, Shape>;

function legs(p: Paint): string {
  // Starts at -2, across the centre line, so the leg and its flipped twin overlap and leave no
  // slit between them. The inner edge returns to the middle at 262, which sets the crotch.
  const leg = 'M-2 184L70 184C84 240 92 330 96 434C76 442 44 442 24 436C22 360 12 290 -2 262Z';
  return piece(p, leg, { crease: 0.8 }) + piece(p, flip(leg), { crease: 0.8 });
}
