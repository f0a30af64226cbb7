/*
 * Paints the computed bars into a picture in memory and has a real barcode reader decode it, so
 * the bars are judged by whether they can be read. The reader gets its program before the first
 * read.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { barcodeBars } from './barcodeBars';

const HEIGHT = 40;
/**
 * The path is relative, so the tests have to run from the project's root.
 */
const program = readFileSync('node_modules/zxing-wasm/dist/reader/zxing_reader.wasm');
prepareZXingModule({ overrides: { wasmBinary: program.buffer as ArrayBuffer } });

/** Reads the bars like a scanner in a store. */
async function read(text: string, scale: number): Promise<string | undefined> {
  const { width, dark } = barcodeBars(text)!;
  const size = Math.round(width * scale);
  const row = new Uint8ClampedArray(size * 4).fill(255);
  for (const bar of dark) {
    // Both edges are rounded, not the width, so errors do not add up: at scale 3.5 a bar from 10
    // with width 2 fills pixels 35 to 41.
    row.fill(0, Math.round(bar.from * scale) * 4, Math.round((bar.from + bar.width) * scale) * 4);
  }
  // Filling with 0 also cleared the alpha of the bars, so it is set back to opaque.
  for (let at = 3; at < row.length; at += 4) row[at] = 255;
  const data = new Uint8ClampedArray(row.length * HEIGHT);
  for (let at = 0; at < HEIGHT; at += 1) data.set(row, at * row.length);
  const picture = { data, width: size, height: HEIGHT, colorSpace: 'srgb' } as ImageData;
  const [barcode] = await readBarcodes(picture, { formats: ['Code128'] });
  return barcode?.text;
}

test.each([
  ['a membership', '6299012345678901VO', 3],
  ['a receipt', '1000070023', 3.5],
  ['an order with a sign and small letters', 'ae-0042/b', 2],
])('a scanner can read the barcode of %s', async (_, text, scale) => {
  expect(await read(text, scale)).toBe(text);
});

test('a text that a barcode cannot hold gets none', () => {
  expect([barcodeBars(''), barcodeBars('بطاقة')]).toEqual([undefined, undefined]);
});
