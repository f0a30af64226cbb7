/** Brightness as the eye sees it, from 0 to 1. */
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
/** Texts need a contrast of 4.5 on white; a little more is enough on the palest greys too. */
const ENOUGH = 5;
/** Colours paler than this are meant for dark backgrounds. */
const PALE = 1.6;

/** Darkens red, green and blue by the same amount, which keeps the colour strong. */
const deeper = (colour: string, by: number): string =>
  `#${[1, 3, 5]
    .map((at) => Math.max(0, Number.parseInt(colour.slice(at, at + 2), 16) - by))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;

const shadeByColour = new Map<string, string>();

/**
 * A shade of a colour that is readable as text on white, and as a background of white text: the colour itself, or
 * darkened if it is too light. Lines and marks keep the brand's own colour.
 */
export function legible(colour: string): string {
  const before = shadeByColour.get(colour);
  if (before) return before;
  let shade = colour;
  if (/^#[\da-f]{6}$/i.test(colour) && contrast(colour, WHITE) > PALE) {
    for (let by = 1; contrast(shade, WHITE) < ENOUGH; by += 1) shade = deeper(colour, by);
  }
  shadeByColour.set(colour, shade);
  return shade;
}
