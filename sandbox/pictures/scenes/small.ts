/** Category tiles, colour swatches and the wordmarks of the store brands. */
import { type ConceptCode, concepts } from '../../catalogue/concepts';
import type { ShapeName } from '../shapes/shapes';
import { ellipse, group, rect } from '../studio/brush';
import { shade } from '../studio/colour';
import { backdrop, finish, put } from '../studio/goods';
import { lettering } from '../studio/lettering';
import { type PatternName, patternFill } from '../studio/patterns';
import { n, type Sheet } from '../studio/Sheet';

/**
 * Draws the small pictures of the shop: one good on a round light patch, a patterned colour
 * sample, a lettered name and a credit card. Each function takes the wanted width and height,
 * works out a scale from whichever side is tighter, and returns SVG text layered from back to
 * front. tile and swatch fill the whole area through backdrop, while wordmark and bankCard paint
 * no ground. Gradients come from the sheet passed in and are used as fills.
 */
export function tile(sheet: Sheet, shape: ShapeName, hex: string, w: number, h: number): string {
  const colour = shade(hex, 0.66);
  const thing = finish(sheet, { shape, hex });
  const size = { width: w * 0.72, height: h * 0.72 };
  // The height the good really gets once it fits both limits. In a tile of 200 by 200 the limits
  // are 144 each, so a box of 284 by 160 becomes 144 wide and about 81 high.
  const high = Math.min(size.height, (size.width * thing.box[3]) / thing.box[2]);
  // A standing good is placed by its foot and others by their middle, so half the real height is
  // added for the former: with 81 high in a tile of 200, the foot is at about 140.
  return (
    backdrop(
      sheet,
      sheet.radial(
        [
          [0, shade(colour, 0.4)],
          [1, colour],
        ],
        [0.4, 0.35],
        0.8,
      ),
    ) +
    ellipse(w / 2, h / 2, Math.min(w, h) * 0.41, Math.min(w, h) * 0.41, '#fff', 'fill-opacity=".38"') +
    put(sheet, thing, { ...size, x: w / 2, y: thing.stands ? h / 2 + high / 2 : h / 2 })
  );
}

export function swatch(sheet: Sheet, hex: string, pattern: PatternName, w: number, h: number): string {
  const light = sheet.linear(
    [
      [0, '#fff', 0.16],
      [0.5, '#fff', 0],
      [1, '#000', 0.12],
    ],
    [0, 0],
    [1, 1],
  );
  // A plain colour still gets the weave, so that the sample looks like cloth and not like a flat
  // fill.
  const weave = pattern === 'plain' ? 'weave' : pattern;
  // Ties the pattern to the shorter side, so a sample of 200 by 300 has its pattern at scale 2 and
  // looks like a larger copy of one at 100 by 150.
  const scale = Math.min(w, h) / 100;
  return (
    backdrop(sheet, hex) +
    rect(0, 0, w, h, 0, patternFill(sheet, weave, hex, 0, scale)) +
    rect(0, 0, w, h, 0, light)
  );
}

/** The brand's name on a transparent ground, for any header. */
export function wordmark(concept: ConceptCode, w: number, h: number): string {
  // The concept code does two jobs: it finds the colour and is itself the text that is lettered.
  const { colour } = concepts[concept];
  const { art, width } = lettering(concept, colour, 2.5, 5.6);
  // The longest name sets the letter height for all.
  const scale = Math.min((w * 0.86) / 118, (h * 0.62) / 21);
  // Width is measured before scaling, so it is multiplied here to centre the name; shorter names
  // get wider margins, not bigger letters.
  return group(
    `translate(${n((w - width * scale) / 2)} ${n(h / 2 - 9.5 * scale)}) scale(${scale.toFixed(3)})`,
    art,
  );
}

const GOLD = '#e6be63';

/** The credit card of the loyalty programme, on a transparent ground. */
export function bankCard(sheet: Sheet, w: number, h: number): string {
  // Keeps the card within 92% of both sides at a width of 1.586 times its height. For 400 by 300
  // the width decides: 368 / 1.586 gives a height of about 232.
  const high = Math.min(h * 0.92, (w * 0.92) / 1.586);
  const wide = high * 1.586;
  // One unit is a hundredth of the card's height, so every position below reads as if the card
  // were 158.6 by 100, whatever the picture size.
  const [x, y, unit] = [(w - wide) / 2, (h - high) / 2, high / 100];
  const ground = sheet.linear(
    [
      [0, '#2c3350'],
      [0.55, '#141828'],
      [1, '#3b3320'],
    ],
    [0, 0],
    [1, 1],
  );
  const shine = sheet.linear(
    [
      [0.3, '#fff', 0],
      [0.5, '#fff', 0.14],
      [0.7, '#fff', 0],
    ],
    [0, 0],
    [1, 0.6],
  );
  // Moves art to a point counted in units from the card's corner. Its scale is also multiplied by
  // unit, so the print grows with the card.
  const place = (at: [number, number], scale: number, art: string) =>
    group(
      `translate(${n(x + at[0] * unit)} ${n(y + at[1] * unit)}) scale(${(scale * unit).toFixed(3)})`,
      art,
    );
  const star = `<path d="M0 -8L2 -2L8 0L2 2L0 8L-2 2L-8 0L-2 -2Z" fill="${GOLD}"/>`;
  // Ground, then shine, then print, so the shine does not dull the lettering. The outline comes
  // last, over the edges of both fills.
  return (
    rect(x, y, wide, high, 6 * unit, ground) +
    rect(x, y, wide, high, 6 * unit, shine) +
    place([10, 10], 0.62, lettering('ovanti', GOLD, 2.4, 5).art) +
    place([138, 16], 1, `<circle r="11" fill="none" stroke="${GOLD}" stroke-width="1.6"/>${star}`) +
    rect(x + 10 * unit, y + 40 * unit, 18 * unit, 14 * unit, 2.5 * unit, GOLD) +
    place([10, 68], 0.42, lettering('5326 0000 0000 2027', '#fff', 1.8, 4.6).art) +
    place([10, 85], 0.36, lettering('nordan', '#fff', 2.2, 5).art) +
    place(
      [36, 47],
      1,
      `<g fill="none" stroke="${GOLD}" stroke-width="1.6" stroke-linecap="round"><path d="M0 -4Q3 0 0 4M4 -6Q8.5 0 4 6M8 -8Q14 0 8 8"/></g>`,
    ) +
    rect(x, y, wide, high, 6 * unit, 'none', `stroke="${GOLD}" stroke-opacity=".5" stroke-width="1.5"`)
  );
}
