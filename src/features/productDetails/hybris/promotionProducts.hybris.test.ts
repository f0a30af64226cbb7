import { expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { PotentialPromotion } from '@/models/PotentialPromotion';
import { special } from '@/testing/catalogue';
import { enterShop } from '@/testing/shop';
import { loadPromotionRow } from './promotionProducts';

test('the products of an offer that has no address are found by its name', async () => {
  await enterShop();
  const [{ title }] = special.promotion.offers;
  const offer = readModel(PotentialPromotion, { title: title.en });
  const row = await loadPromotionRow(offer);
  expect(row?.browseUrl).toContain('allPromotions.en');
  expect(row?.products.map(({ name }) => name)).toContain(special.promotion.name.en);
});

test.each([
  ['the category of its page', '/ae/en/c/znmen-clothing?q=:price-asc', true],
  ['no products if its page is no listing', '/ae/en/offers', false],
  ['no products if it has no page either', '', false],
])('an offer without a name shows %s', async (_, browseUrl, hasProducts) => {
  await enterShop();
  const row = await loadPromotionRow(readModel(PotentialPromotion, { browseUrl }));
  expect(row !== undefined).toBe(hasProducts);
  for (const { listed } of row?.products ?? []) expect(listed.allCategories).toContain('znmen-clothing');
});
