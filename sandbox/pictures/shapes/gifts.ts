/** Gifts and parcels. */
import { ellipse, rect } from '../studio/brush';
import { type Paint, type Shape, thing } from '../studio/paint';
import { looks, piece, slab } from '../studio/piece';

/**
 * The two ribbons cross at 78, -12, and the loops of the bow begin at that very point; move all of
 * them together. The tinted circles are far larger than the card and are passed as inner, to
 * belong to its surface instead of lying over it.
 */
const giftcard = (p: Paint) =>
  piece(p, slab(-142, -88, 284, 178, 16), {
    ...looks.card,
    round: 5,
    gloss: 0.15,
    inner:
      ellipse(92, -60, 130, 130, p.tone(0.18), 'fill-opacity=".6"') +
      ellipse(-110, 100, 110, 110, p.tone(-0.2), 'fill-opacity=".5"'),
  }) +
  piece(p.in('#d8b365'), slab(66, -88, 24, 178, 1), { ...looks.card, trim: true }) +
  piece(p.in('#d8b365'), slab(-142, -22, 284, 20, 1), { ...looks.card, trim: true }) +
  piece(
    p.in('#d8b365'),
    'M78 -12C50 -48 10 -46 14 -24C18 -4 50 -2 78 -12C106 -2 138 -4 142 -24C146 -46 106 -48 78 -12Z',
    { ...looks.cushion, round: 12, trim: true },
  ) +
  piece(
    p.in('#d8b365'),
    'M76 -8C64 20 50 36 34 44L56 52C72 40 80 20 82 -6ZM80 -8C92 20 106 36 122 44L100 52C84 40 76 20 74 -6Z',
    { ...looks.cushion, round: 8, trim: true },
  ) +
  rect(-122, 44, 70, 7, 3, '#fff', 'fill-opacity=".85"') +
  rect(-122, 58, 44, 4, 2, '#fff', 'fill-opacity=".6"');

/**
 * The lid is drawn after the box, overlaps it by 10 and juts out 10 on each side. The knot comes
 * last to cover 0, 30, where the loops meet.
 */
const giftbox = (p: Paint) =>
  piece(p, slab(-100, 60, 200, 150, 3), { ...looks.card, round: 5 }) +
  piece(p, slab(-110, 28, 220, 42, 4), { ...looks.card, round: 5, light: 0.06 }) +
  piece(p.in(p.accent), slab(-15, 28, 30, 182, 1), { ...looks.card, trim: true }) +
  piece(
    p.in(p.accent),
    'M0 30C-34 -20 -92 -22 -86 8C-80 36 -34 40 0 30C34 40 80 36 86 8C92 -22 34 -20 0 30Z',
    { ...looks.cushion, round: 14 },
  ) +
  piece(p.in(p.accent), slab(-13, 14, 26, 24, 8), { ...looks.cushion, round: 10 });

/** Shown when nothing better is known: a plain parcel. */
const parcel = (p: Paint) =>
  piece(p, slab(-110, 0, 220, 170, 4), { ...looks.card, round: 6 }) +
  piece(p.in(p.tone(0.4)), slab(-18, 0, 36, 170, 0.5), { ...looks.card, trim: true }) +
  rect(44, 120, 48, 32, 3, '#fff', 'fill-opacity=".8"');

/**
 * The gift box may start at -18 although its bow has control points at -22, since the curve itself
 * rises only to about -12.
 */
export const gifts = {
  giftcard: thing(giftcard, [-144, -90, 288, 182], false),
  giftbox: thing(giftbox, [-112, -18, 224, 230]),
  parcel: thing(parcel, [-112, -2, 224, 174]),
} satisfies Record<string, Shape>;
