import { expect, test } from 'vitest';
import { layoutOf } from './bannerLayout';

const ofWebShop = { responsiveRow: '1', responsiveColumn: '8' };

test.each([
  ['a known layout, not by the numbers for the web shop', { layoutName: '2X4', ...ofWebShop }, true, 4],
  [
    'its numbers in another layout',
    { layoutName: 'Wall', responsiveRow: '3', responsiveColumn: '2' },
    true,
    2,
  ],
  [
    'its numbers without a layout',
    { layoutName: '', responsiveRow: '1', responsiveColumn: '2.5' },
    false,
    2.5,
  ],
  ['one column without anything', { layoutName: '' }, false, 1],
])('a component is laid out by %s', (_, component, isGrid, columns) => {
  expect(layoutOf(component, 375)).toMatchObject({ isGrid, columns });
});
