/** Light that a colour gives off, from 0 to 1. */
function brightness(colour: string): number {
  const [red, green, blue] = [1, 3, 5].map((at) => {
    const part = Number.parseInt(colour.slice(at, at + 2), 16) / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** Ratio from 1 for two equal colours to 21 for black and white. Colours are written as "#rrggbb". */
export function contrast(one: string, other: string): number {
  const [dark, light] = [brightness(one), brightness(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

const WHITE = '#FFFFFF';
/** Letters need 4.5; a little more also carries them over the palest greys. */
const ENOUGH = 5;
/** Colours paler than this are made for dark grounds. */
const PALE = 1.6;

/** Takes the same light from red, green and blue, which keeps the colour strong. */
const deeper = (colour: string, by: number): string =>
  `#${[1, 3, 5]
    .map((at) => Math.max(0, Number.parseInt(colour.slice(at, at + 2), 16) - by))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;

const known = new Map<string, string>();

/**
 * The colour for letters on white and for grounds under white letters: a brand's colour may be too light for
 * either, and then its next deeper shade takes over. Lines and marks keep the brand's own.
 */
export function legible(colour: string): string {
  const before = known.get(colour);
  if (before) return before;
  let shade = colour;
  if (/^#[\da-f]{6}$/i.test(colour) && contrast(colour, WHITE) > PALE) {
    for (let by = 1; contrast(shade, WHITE) < ENOUGH; by += 1) shade = deeper(colour, by);
  }
  known.set(colour, shade);
  return shade;
}
