import { sparkle } from '../marks.mjs';
import { packageFile } from '../paths.mjs';
import { fit } from './lockups.mjs';
import { inkOf } from './render.mjs';

export const INK = '#1D2027';
export const GREY = '#5D6370';
export const PALE = '#98A0AD';
export const WHITE = '#FFFFFF';
export const BLUE = '#303AB2';
export const GREEN = '#0E7A43';
export const RED = '#C5283D';
export const ORANGE = '#C24F0C';
export const GOLD = '#B4872F';
export const VIOLET = '#7435B7';
export const TEAL = '#28686D';

const shapes = (name, weight) => {
  const file = weight === 'regular' ? name : `${name}-${weight}`;
  const svg = packageFile(`@phosphor-icons/core/assets/${weight}/${file}.svg`).toString();
  return svg.replace(/^.*?<svg[^>]*>/s, '').replace('</svg>', '');
};

/** An icon of the common set as a square of the given side. */
export const icon = (name, { x = 0, y = 0, size = 24, colour = INK, weight = 'regular', opacity = 1 } = {}) =>
  `<g transform="translate(${x} ${y}) scale(${size / 256})" fill="${colour}" color="${colour}" opacity="${opacity}">${shapes(name, weight)}</g>`;

export const square = (size, content) => ({ width: size, height: size, content });

/** A plain icon picture. */
export const sign = (name, colour = INK, { size = 24, weight = 'regular' } = {}) =>
  square(size, icon(name, { size, colour, weight }));

/** An icon that takes the colour of the shop that shows it. */
export const shopSign = (name, weight) => ({ ...sign(name, '#000000', { weight }), isInShopColour: true });

/** An icon on a coloured disc. */
export const disc = (name, ground, { size = 24, colour = WHITE, weight = 'bold', part = 0.56 } = {}) =>
  square(
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${ground}"/>${icon(name, {
      x: (size * (1 - part)) / 2,
      y: (size * (1 - part)) / 2,
      size: size * part,
      colour,
      weight,
    })}`,
  );

const FACES = { en: 'Figtree', ar: 'Cairo' };

export const words = (
  text,
  { language = 'en', colour = INK, weight = 700, face = FACES[language], style = 'normal' } = {},
) =>
  `<text x="2000" y="2000" font-family="${face}" font-weight="${weight}" font-style="${style}" font-size="100" text-anchor="middle" fill="${colour}">${text}</text>`;

/** Words in a place, as large as it allows. */
export const wordsIn = (text, x, y, width, height, options) =>
  fit(words(text, options), x, y, width, height, inkOf(words(text, options)));

/**
 * A large picture for an empty state or an error: an object on a soft background with small decorations. Without a
 * `colour`, it gets the colour of the shop that shows it.
 */
export function scene(things, { colour, soft, size = 180 } = {}) {
  const isInShopColour = !colour;
  const ink = colour ?? '#000000';
  const [main, ...others] = things;
  const unit = size / 180;
  const places = [
    [118, 22, 40],
    [20, 96, 34],
  ];
  const holes = others
    .map((_, at) => places[at])
    .map(([x, y, side]) => `<circle cx="${x + side / 2}" cy="${y + side / 2}" r="${side / 2}"/>`)
    .join('');
  const content = `
    <mask id="holes"><rect width="180" height="180" fill="${WHITE}"/>${holes}</mask>
    <ellipse cx="90" cy="160" rx="52" ry="6" fill="${isInShopColour ? ink : INK}" opacity="0.06"/>
    <g mask="url(#holes)">
      <path d="M90 14C134 10 164 44 162 88C160 132 128 154 88 154C46 154 16 128 18 84C20 42 50 18 90 14Z" fill="${soft ?? ink}" opacity="${isInShopColour ? 0.1 : 1}"/>
      ${icon(main, { x: 42, y: 40, size: 96, colour: ink, weight: 'duotone' })}
    </g>
    ${others
      .map((name, at) => {
        const [x, y, side] = places[at];
        return icon(name, {
          x: x + side * 0.2,
          y: y + side * 0.2,
          size: side * 0.6,
          colour: ink,
          weight: 'fill',
        });
      })
      .join('')}
    <path d="${sparkle(36, 40, 9)}" fill="${ink}" opacity="0.5"/>
    <path d="${sparkle(150, 122, 7)}" fill="${ink}" opacity="0.35"/>
    <circle cx="152" cy="66" r="3" fill="${ink}" opacity="0.35"/><circle cx="56" cy="146" r="2.5" fill="${ink}" opacity="0.35"/>`;
  return { ...square(size, `<g transform="scale(${unit})">${content}</g>`), isInShopColour };
}

/** A paper card with a border, the ground of payment logos and vouchers. */
export const card = (width, height, content, { ground = WHITE, border = '#D6DAE0', radius = 4 } = {}) => ({
  width,
  height,
  content: `<rect x="0.5" y="0.5" width="${width - 1}" height="${height - 1}" rx="${radius}" fill="${ground}" stroke="${border}"/>${content}`,
});
