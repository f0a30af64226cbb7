/** A thin round alphabet, just large enough for the wordmarks and for sizes in centimetres. */
import { n } from './Sheet';

/**
 * A circle round 5, 11 made of two half arcs, because SVG draws nothing for an arc that ends where
 * it starts.
 */
const bowl = 'M10 11A5 5 0 1 1 0 11A5 5 0 1 1 10 11';

/** Width and strokes of each letter. Small letters have their base at 16 and are 10 high. */
const glyphs: Record<string, [width: number, d: string]> = {
  a: [10, `${bowl}M10 6V16`],
  b: [10, `${bowl}M0 0V16`],
  c: [8.6, 'M8.6 7.5A5 5 0 1 0 8.6 14.5'],
  d: [10, `${bowl}M10 0V16`],
  e: [10, 'M0 11H10A5 5 0 1 0 8.5 14.6'],
  f: [6, 'M7 .4A4 4 0 0 0 3 4V16M0 6H6.5'],
  i: [0, 'M0 6V16M0 1.4V1.6'],
  k: [7.6, 'M0 0V16M7.2 6L0 11.8M2.4 10L7.8 16'],
  l: [0, 'M0 0V16'],
  m: [16, 'M0 6V16M0 10A4 4 0 0 1 8 10V16M8 10A4 4 0 0 1 16 10V16'],
  n: [9, 'M0 6V16M0 10.5A4.5 4.5 0 0 1 9 10.5V16'],
  o: [10, bowl],
  p: [10, `${bowl}M0 6V21`],
  r: [5, 'M0 6V16M0 10.6A4.6 4.6 0 0 1 5.4 6.2'],
  t: [6, 'M3 1V12.6A3.4 3.4 0 0 0 6.6 16M0 6H6.5'],
  u: [9, 'M0 6V11.5A4.5 4.5 0 0 0 9 11.5V6M9 6V16'],
  v: [9, 'M0 6L4.5 16L9 6'],
  z: [8.4, 'M0 6H8.4L0 16H8.6'],
  A: [11, 'M0 16L5.5 0L11 16M2.2 10.4H8.8'],
  M: [13, 'M0 16V0L6.5 10.5L13 0V16'],
  N: [10, 'M0 16V0L10 16V0'],
  R: [9, 'M0 16V0H4.4A4.5 4.5 0 0 1 4.4 9H0M4.4 9L9 16'],
  0: [9, 'M0 8A4.5 8 0 1 1 9 8A4.5 8 0 1 1 0 8'],
  1: [4, 'M0 3L4 0V16'],
  2: [8.6, 'M.2 4A4.2 4.2 0 1 1 7.6 6.6L0 16H8.8'],
  3: [8.6, 'M.4 2.6A4.1 4.1 0 1 1 4 7.6A4.3 4.3 0 1 1 .2 13'],
  4: [9, 'M6.6 16V0L0 11H9'],
  5: [8.6, 'M8 0H1.4L.6 7.2A4.7 4.7 0 1 1 .2 13.4'],
  6: [9, 'M7.4 0L1 8.6M0 11.4A4.5 4.5 0 1 1 9 11.4A4.5 4.5 0 1 1 0 11.4'],
  7: [8.6, 'M0 0H8.6L3 16'],
  8: [9, 'M1 4A3.6 3.8 0 1 1 8 4A3.6 3.8 0 1 1 1 4M0 11.8A4.5 4.2 0 1 1 9 11.8A4.5 4.2 0 1 1 0 11.8'],
  9: [9, 'M1.6 16L8 7.4M0 4.6A4.5 4.5 0 1 1 9 4.6A4.5 4.5 0 1 1 0 4.6'],
  ' ': [4, ''],
};

/**
 * The text starts at x 0, with capitals from y 0 to 16 and the tail of a p down to 21. Placing it
 * is up to the caller, who gets the width back for that.
 */
export function lettering(
  text: string,
  colour: string,
  weight = 1.7,
  spacing = 4.6,
): { art: string; width: number } {
  let x = 0;
  let art = '';
  for (const letter of text) {
    // A character missing from the table becomes a space 4 wide, without an error. Check the table
    // before using new words.
    const [width, d] = glyphs[letter] ?? glyphs[' '];
    art += `<path d="${d}" transform="translate(${n(x)} 0)"/>`;
    // Widths measure the middle of the strokes, so an i or l counts as 0 and moves on by the
    // spacing alone.
    x += width + spacing;
  }
  const style = `fill="none" stroke="${colour}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round"`;
  // Takes off the gap after the last letter: "10" is 4 + 4.6 + 9 = 17.6 wide. Half the stroke
  // weight still sticks out at the ends, and an empty text gives a negative width.
  return { art: `<g ${style}>${art}</g>`, width: x - spacing };
}
