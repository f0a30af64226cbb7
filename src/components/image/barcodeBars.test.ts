import {
  BarcodeFormat,
  BinaryBitmap,
  DecodeHintType,
  HybridBinarizer,
  MultiFormatReader,
  RGBLuminanceSource,
} from '@zxing/library';
import { expect, test } from 'vitest';
import { barcodeBars } from './barcodeBars';

const HEIGHT = 40;

/** Reads the bars like a scanner in a store. */
function read(text: string, scale: number): string {
  const { width, dark } = barcodeBars(text)!;
  const size = Math.round(width * scale);
  const row = new Uint8ClampedArray(size).fill(255);
  for (const bar of dark) {
    row.fill(0, Math.round(bar.from * scale), Math.round((bar.from + bar.width) * scale));
  }
  const picture = new Uint8ClampedArray(size * HEIGHT);
  for (let at = 0; at < HEIGHT; at += 1) picture.set(row, at * size);
  const reader = new MultiFormatReader();
  reader.setHints(new Map([[DecodeHintType.POSSIBLE_FORMATS, [BarcodeFormat.CODE_128]]]));
  const source = new RGBLuminanceSource(picture, size, HEIGHT);
  return reader.decode(new BinaryBitmap(new HybridBinarizer(source))).getText();
}

test.each([
  ['a membership', '6299012345678901VO', 3],
  ['a receipt', '1000070023', 3.5],
  ['an order with a sign and small letters', 'ae-0042/b', 2],
])('%s is read from the screen', (_, text, scale) => {
  expect(read(text, scale)).toBe(text);
});

test('what the bars cannot say has none', () => {
  expect([barcodeBars(''), barcodeBars('بطاقة')]).toEqual([undefined, undefined]);
});
