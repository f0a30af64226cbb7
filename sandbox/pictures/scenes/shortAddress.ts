/** Explains a short national address: the letters mean a part of the town, the digits the house. */
import { ellipse, group, path, rect, stroke } from '../studio/brush';
import { lettering } from '../studio/lettering';
import type { Sheet } from '../studio/Sheet';

/**
 * Builds one picture, as SVG text, that splits a short address into its two halves. shortAddress
 * lays everything out on a fixed drawing of 750 by 860 units: the wall with its sign at the top,
 * two arrows down from the sign, and a card under each arrow. Colour ties the halves together:
 * AREA marks the letters, their arrow, card and town block, HOUSE the digits, their arrow, card
 * and the roof. Strings joined later are painted over earlier ones, so the order of joining
 * matters.
 */
const [INK, AREA, HOUSE] = ['#2b3040', '#0a7a8f', '#c2611b'];
const WIDTH = 750;
/** A picture of other proportions shows the drawing in its middle. */
const SIZE = [WIDTH, 860] as const;

/**
 * Centres the text on x. The width from lettering is unscaled, so half of width times size is
 * taken off: a width of 40 at size 3 starts 60 left of x.
 */
const written = (text: string, colour: string, size: number, x: number, y: number): string => {
  const { art, width } = lettering(text, colour, 2.6, 5);
  return group(`translate(${x - (width * size) / 2} ${y}) scale(${size})`, art);
};

/**
 * The tip is at x, y and the head rises 92 above it, so callers pass the very spot that is meant.
 */
const pin = (x: number, y: number, colour: string): string =>
  group(
    `translate(${x} ${y})`,
    path('M0 0C-40 -44 -34 -92 0 -92C34 -92 40 -44 0 0Z', colour) + ellipse(0, -57, 13, 13, '#fff'),
  );

const house = (x: number, foot: number, size: number, wall: string, roof: string, door: string): string =>
  group(
    `translate(${x} ${foot}) scale(${size})`,
    rect(-40, -62, 80, 62, 2, wall) +
      path('M-50 -60L0 -104L50 -60Z', roof) +
      rect(-11, -36, 22, 36, 2, door) +
      rect(-33, -48, 14, 14, 2, '#fff') +
      rect(19, -48, 14, 14, 2, '#fff'),
  );

/**
 * Content is placed from the card's own top left corner. The card is 335 wide, which is why
 * callers centre on 167.
 */
const card = (x: number, colour: string, content: string): string =>
  group(
    `translate(${x} 430)`,
    rect(0, 0, 335, 390, 20, '#fff', `stroke="${colour}" stroke-width="5"`) + content,
  );

/** Streets between blocks, one of which is meant. */
const town = (): string => {
  // Starts and sizes belong together and leave streets of 12: the first column ends at 26 + 58 =
  // 84 and the next begins at 96. The pin is set by hand at 140, 246, just below the middle of the
  // centre block, and has to move with it.
  const [columns, rows] = [
    [26, 96, 196],
    [130, 204, 292],
  ];
  const [widths, heights] = [
    [58, 88, 112],
    [62, 76, 70],
  ];
  return columns
    .flatMap((x, column) =>
      rows.map((y, row) =>
        rect(x, y, widths[column], heights[row], 8, column === 1 && row === 1 ? AREA : '#dfe5ea'),
      ),
    )
    .join('');
};

/** A wall with the sign that hangs beside the door. */
const wall = (sheet: Sheet): string => {
  const stone = sheet.linear(
    [
      [0, '#efe4d2'],
      [1, '#dfcfb5'],
    ],
    [0, 0],
    [0, 1],
  );
  const joints = [90, 180, 270, 360].map((y) => `M0 ${y}H${WIDTH}`).join('');
  // The dark plate goes first and lies 6 right and 8 down of the white one, so only its edge
  // shows, as a shadow.
  return (
    rect(0, 0, WIDTH, 390, 0, stone) +
    stroke(joints, '#cdbb9d', 2, 0.6) +
    rect(86, 84, 590, 230, 22, '#000', 'fill-opacity=".16"') +
    rect(80, 76, 590, 230, 22, '#fff', `stroke="${INK}" stroke-width="7"`) +
    written('RNMA', AREA, 3.9, 232, 160) +
    written('3450', HOUSE, 3.9, 528, 160)
  );
};

export function shortAddress(sheet: Sheet, w: number, h: number): string {
  const [wide, high] = SIZE;
  // The smaller ratio keeps the whole drawing in view: 1500 by 860 gives min(2, 1) = 1 and a
  // margin of 375 at either side.
  const scale = Math.min(w / wide, h / high);
  // Houses scale from the foot, so different sizes share the ground at 350. The middle roof peaks
  // at 350 - 104 * 1.15, about 230, which leaves room for the pin tip at 214.
  const street =
    house(70, 350, 0.9, '#dfe5ea', '#c3ccd4', '#aab5bf') +
    house(265, 350, 0.9, '#dfe5ea', '#c3ccd4', '#aab5bf') +
    house(167, 350, 1.15, '#f4c9a5', HOUSE, '#7d3c0f') +
    stroke('M24 352H311', '#c3ccd4', 6);
  return group(
    `translate(${(w - wide * scale) / 2} ${(h - high * scale) / 2}) scale(${scale})`,
    wall(sheet) +
      stroke('M232 318V412M218 396L232 412L246 396', AREA, 6) +
      stroke('M528 318V412M514 396L528 412L542 396', HOUSE, 6) +
      card(28, AREA, written('RNMA', AREA, 3, 167, 40) + town() + pin(140, 246, INK)) +
      card(387, HOUSE, written('3450', HOUSE, 3, 167, 40) + street + pin(167, 214, INK)),
  );
}
