/** Category tiles, colour swatches and the wordmarks of the store brands. */
import { type ConceptCode, concepts } from '../../catalogue/concepts';
import type { ShapeName } from '../shapes/shapes';
import { ellipse, group, rect } from '../studio/brush';
import { shade } from '../studio/colour';
import { backdrop, finish, put } from '../studio/goods';
import { lettering } from '../studio/lettering';
import { type PatternName, patternFill } from '../studio/patterns';
import { n, type Sheet } from '../studio/Sheet';

export function tile(sheet: Sheet, shape: ShapeName, hex: string, w: number, h: number): string {
  const colour = shade(hex, 0.66);
  const thing = finish(sheet, { shape, hex });
  const size = { width: w * 0.72, height: h * 0.72 };
  const high = Math.min(size.height, (size.width * thing.box[3]) / thing.box[2]);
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
  const weave = pattern === 'plain' ? 'weave' : pattern;
  const scale = Math.min(w, h) / 100;
  return (
    backdrop(sheet, hex) +
    rect(0, 0, w, h, 0, patternFill(sheet, weave, hex, 0, scale)) +
    rect(0, 0, w, h, 0, light)
  );
}

/** Drawn on nothing, so that it can stand on any header. */
export function wordmark(concept: ConceptCode, w: number, h: number): string {
  const { colour } = concepts[concept];
  const { art, width } = lettering(concept, colour, 2.5, 5.6);
  // One letter height for all, measured on the longest name.
  const scale = Math.min((w * 0.86) / 118, (h * 0.62) / 21);
  return group(
    `translate(${n((w - width * scale) / 2)} ${n(h / 2 - 9.5 * scale)}) scale(${scale.toFixed(3)})`,
    art,
  );
}
