/*
 * Draws the flags on a field of 48 by 36 from stripes, toothed edges and small emblems. Parts are
 * painted in the order in which they are joined, so the ground comes first and the emblem after
 * it. The last step gives each drawing its size and puts 'flag' before its key.
 */
import { wordsIn } from './pen.mjs';

const W = 48;
const H = 36;

const bar = (x, y, width, height, colour) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${colour}"/>`;

/**
 * Each stripe is 0.2 higher than its share, so that no thin gap shows at the seam; the next one
 * covers the excess. Three colours start at 0, 12 and 24 and are 12.2 high.
 */
const rows = (...colours) =>
  colours
    .map((colour, at) => bar(0, (at * H) / colours.length, W, H / colours.length + 0.2, colour))
    .join('');

/** A white hoist that ends in teeth. */
const teeth = (count, edge, depth, colour) => {
  // The white shape lies over the coloured field. Five teeth with edge 14 and depth 7 are 7.2 high
  // each: the first goes out to 21 at y = 3.6 and is back at 14 at y = 7.2.
  const step = H / count;
  const zigzag = Array.from(
    { length: count },
    (_, at) => `L${edge + depth} ${(at + 0.5) * step}L${edge} ${(at + 1) * step}`,
  );
  return `${bar(0, 0, W, H, colour)}<path d="M0 0H${edge}${zigzag.join('')}H0Z" fill="#fff"/>`;
};

/**
 * Lines from the centre, 15 degrees apart. Their length of 4.6 keeps them within the wheel's rim,
 * which has a radius of 4.9.
 */
const spokes = Array.from({ length: 24 }, (_, at) => {
  const angle = (at * Math.PI) / 12;
  return `M24 18L${(24 + 4.6 * Math.cos(angle)).toFixed(2)} ${(18 + 4.6 * Math.sin(angle)).toFixed(2)}`;
}).join('');

/**
 * Drawn around its own zero point and then moved to the upper part of the red bar, which is 12
 * wide, so 6 is its middle.
 */
const khanjar = `<g fill="#fff" stroke="#fff" stroke-linecap="round" fill-rule="evenodd" transform="translate(6 6.4)">
  <path d="M-3.2-2.6L3.2 2.8M3.2-2.6L-3.2 2.8" stroke-width="0.8" fill="none"/>
  <path d="M-0.9-3.4H0.9L0.6-0.6H-0.6ZM-0.7-0.4H0.7C0.8 1 1.2 1.8 2.1 2.6C0.8 3.2-0.6 2.2-0.7-0.4Z" stroke-width="0.2"/>
  <path d="M-1.8-0.5H1.8" stroke-width="0.7"/></g>`;

/**
 * Also drawn around zero and moved to the flag's centre. The white shield comes before the red and
 * black sides, which leave its middle third free.
 */
const eagle = `<g fill="#C09300" transform="translate(24 18)">
  <path d="M0-4.8C0.8-4.8 1.2-4.3 1.1-3.7L0.7-2.9C2.2-3.6 3.4-3.8 3.9-3.4C4.2-1 3.7 1.6 2.4 3.1L1.6 1.9L1.4 3.2H-1.4L-1.6 1.9L-2.4 3.1C-3.7 1.6-4.2-1-3.9-3.4C-3.4-3.8-2.2-3.6-0.7-2.9L-1.4-3.5C-1.3-4.4-0.8-4.8 0-4.8Z"/>
  <rect x="-2.6" y="3.4" width="5.2" height="1.2" rx="0.4"/><path d="M-1.1-1.6H1.1V0.8C1.1 1.6 0.4 2 0 2.2C-0.4 2-1.1 1.6-1.1 0.8Z" fill="#fff"/>
  <path d="M-1.1-1.6H-0.37V1.9C-0.8 1.7-1.1 1.3-1.1 0.8Z" fill="#CE1126"/><path d="M1.1-1.6H0.37V1.9C0.8 1.7 1.1 1.3 1.1 0.8Z" fill="#000"/></g>`;

/**
 * Placed in the flag's own coordinates, below the lettering, whose box ends at y = 22.
 */
const sword = `<path d="M12 27.4H35M33 25.6V29.2M35 27.4C36.2 27.4 36.8 26.8 37 26M12 27.4C11 27.4 10.4 27 10 26.4" stroke="#fff" stroke-width="1.3" fill="none" stroke-linecap="round"/>`;

/**
 * In OM the red bar must follow the stripes and precede the emblem, or it would be covered or
 * cover it.
 */
const draw = {
  AE: rows('#00732F', '#fff', '#000') + bar(0, 0, W / 4, H, '#E00025'),
  SA:
    bar(0, 0, W, H, '#006C35') +
    wordsIn('لا إله إلا الله', 10, 5.5, 28, 8.5, { face: 'El Messiri', colour: '#fff' }) +
    wordsIn('محمد رسول الله', 10, 13.5, 28, 8.5, { face: 'El Messiri', colour: '#fff' }) +
    sword,
  KW: `${rows('#007A3D', '#fff', '#CE1126')}<path d="M0 0L12 12V24L0 36Z" fill="#000"/>`,
  BH: teeth(5, 14, 7, '#CE1126'),
  OM: rows('#fff', '#DB161B', '#008000') + bar(0, 0, 12, H, '#DB161B') + khanjar,
  QA: teeth(9, 14, 5, '#8A1538'),
  EG: rows('#CE1126', '#fff', '#000') + eagle,
  IN: `${rows('#FF9933', '#fff', '#138808')}<circle cx="24" cy="18" r="4.9" fill="none" stroke="#000080" stroke-width="0.8"/><path d="${spokes}" stroke="#000080" stroke-width="0.32"/><circle cx="24" cy="18" r="0.9" fill="#000080"/>`,
};

export const flags = Object.fromEntries(
  Object.entries(draw).map(([country, content]) => [`flag${country}`, { width: W, height: H, content }]),
);
