import { expect, test } from 'vitest';
import { sellerBannerOf } from './sellerBanner';

const seller = (value: string) => ({ key: 'concept.en', value });
const colour = { key: 'color.en', value: 'Dovrin' };
const info = { sellers: { en: [{ sellerName: 'Dovrin', banner: 'living.png' }] } };

test.each([
  ['one seller, among other filters', [colour, seller('Dovrin')], 'living.png'],
  ['a seller without a banner', [seller('Zento')], ''],
  ['two sellers', [seller('Dovrin'), seller('Zento')], ''],
  ['no seller', [colour], ''],
])('the banner for %s', (_, active, banner) => {
  expect(sellerBannerOf(info, active)).toBe(banner);
});
