/*
 * Builds the brands' logos from a name in type and a sign from marks.mjs. The name is drawn first
 * and measured, and the sign is placed by its ink. The result lies around x = 1000, so callers
 * bring it into their picture with `fit`.
 */
import { marks } from '../marks.mjs';
import { brands } from './brands.mjs';
import { inkOf } from './render.mjs';

const SIZE = 200;

const word = (brand, language, colour) => {
  const { face, weight } = brand;
  // Extra spacing is for English only, since it would pull the joined letters of Arabic apart.
  const spacing = language === 'en' ? (brand.spacing ?? 0) : 0;
  return `<text x="1000" y="1000" font-family="${face}" font-weight="${weight}" font-size="${SIZE}" letter-spacing="${spacing}" text-anchor="middle" fill="${colour}">${brand[language]}</text>`;
};

/** Content moved and scaled so that its ink fills the given place, centred. */
export function fit(content, x, y, width, height, ink = inkOf(content)) {
  // The smaller scale wins, so nothing is stretched. Ink of 200 by 50 in a box of 100 by 50 is
  // halved, with 12.5 free above and below.
  const scale = Math.min(width / ink.width, height / ink.height);
  const left = x + (width - ink.width * scale) / 2 - ink.x * scale;
  const top = y + (height - ink.height * scale) / 2 - ink.y * scale;
  return `<g transform="translate(${left.toFixed(2)} ${top.toFixed(2)}) scale(${scale.toFixed(5)})">${content}</g>`;
}

export function mark(name, colour = brands[name].colour) {
  if (!marks[name]) throw new Error(`marks.mjs has no sign of ${name}`);
  return `<path d="${marks[name]}" fill="${colour}"/>`;
}

/** Logo and name on one line. In Arabic the logo is on the right, where the line begins. */
export function lockup(name, language, { colour, ink } = {}) {
  const brand = brands[name];
  // `colour` alone tints sign and letters; `ink` sets the letters apart.
  const letters = word(brand, language, ink ?? colour ?? brand.ink);
  // A bare brand has no sign, so its letters take the sign's colour.
  if (brand.bare) return letters.replace(brand.ink, colour ?? brand.colour);
  const box = inkOf(letters);
  const size = SIZE * 0.82;
  const gap = SIZE * 0.24;
  const x = language === 'ar' ? box.x + box.width + gap : box.x - gap - size;
  return letters + fit(mark(name, colour), x, box.y + box.height / 2 - size / 2, size, size);
}

/** The sign above the name. */
export function stacked(name, language, { colour, ink } = {}) {
  const brand = brands[name];
  const letters = word(brand, language, ink ?? colour ?? brand.ink);
  const box = inkOf(letters);
  // The sign is 300 high and ends 80 above the letters.
  const size = SIZE * 1.5;
  const middle = box.x + box.width / 2;
  return letters + fit(mark(name, colour), middle - size / 2, box.y - SIZE * 0.4 - size, size, size);
}
