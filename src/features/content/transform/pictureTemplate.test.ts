import { expect, test } from 'vitest';
import { pictureTemplate } from './pictureTemplate';

test.each([
  ['2X3', 'banimg-m-tc-3'],
  ['1X4.5', 'banimg-m-tc-4_5'],
  ['QRTRotatingBanner-LeftMargin', 'banimg-m-rb'],
  ['constructor', undefined],
])('pictures of the layout %s are requested in the format %s', (layout, template) => {
  expect(pictureTemplate(layout)).toBe(template);
});
