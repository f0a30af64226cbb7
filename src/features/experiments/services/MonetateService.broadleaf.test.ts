import { expect, test } from 'vitest';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { MonetateService } from './MonetateService';

const cartEntry = {
  baseProductPK: special.standard.id,
  code: special.standard.colours[0].id,
  currencyISO: 'AED',
  quantity: 1,
  unitPrice: 59,
};

test.each([
  ['25 products', [{ cartEntry }], { rec_upsell: { isVariant: true, action: { products: { length: 25 } } } }],
  ['control', [{ cartEntry }], { rec_upsell: { isVariant: false } }],
  ['absent', [{ cartEntry }], {}],
  ['25 products', [], {}],
])('upsell, %s', async (rail, entries, expected) => {
  startStore();
  sandbox.shared.settingsOf('monetate').switches['rail rec_upsell'] = rail;
  const upsell = await MonetateService.getUpsellRecommendation(entries);
  expect(upsell).toMatchObject(expected);
  expect(Object.keys(upsell)).toEqual(Object.keys(expected));
});
