import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { Sheet } from '../studio/Sheet';
import { areaOf } from './banner';
import { compose } from './compose';
import { scenery } from './scenery';
import { isDark, type StageSet, stages } from './stages';

const all: [name: string, set: StageSet][] = Object.entries(stages);
const CAPTION = 0.42;

test.each([
  ['upright, without a caption', 360, 450, false],
  ['wide, without a caption', 600, 400, false],
  ['hero', 750, 576, true],
  ['banner', 750, 420, true],
  ['strip', 750, 250, true],
])('the goods fill the height and leave room for the caption: %s', (_, w, h, hasCaption) => {
  for (const [name, set] of all) {
    const places = compose(set, areaOf(set, w, h, hasCaption));
    const top = Math.min(...places.map(({ foot, height }) => foot - height));
    const bottom = Math.max(...places.map(({ foot }) => foot));
    expect((bottom - top) / h, name).toBeGreaterThan(0.7);
    for (const { piece, x, width } of places) {
      expect((x - width / 2) / w, `${name}: ${piece.shape}`).toBeGreaterThan(hasCaption ? CAPTION : 0);
      expect((x + width / 2) / w, `${name}: ${piece.shape}`).toBeLessThanOrEqual(1);
    }
  }
});

const luminance = ([r, g, b]: number[]) => {
  const [red, green, blue] = [r, g, b].map((v) => {
    const part = v / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

test('a caption has enough contrast with the wall behind it', () => {
  const [w, h] = [100, 77];
  for (const [name, set] of all) {
    const sheet = new Sheet(w, h);
    const { pixels } = new Resvg(sheet.svg(scenery(sheet, set, areaOf(set, w, h, true), h * 0.75))).render();
    const ink = luminance(isDark(set) ? [255, 255, 255] : [31, 36, 48]);
    let [poor, looked] = [0, 0];
    for (let y = 8; y < h * 0.74; y += 2)
      for (let x = 4; x < w * CAPTION; x += 2) {
        const wall = luminance([...pixels.subarray((y * w + x) * 4, (y * w + x) * 4 + 3)]);
        looked++;
        if ((Math.max(ink, wall) + 0.05) / (Math.min(ink, wall) + 0.05) < 4.5) poor++;
      }
    // A star may shine between the words.
    expect(poor / looked, name).toBeLessThan(0.05);
  }
});
