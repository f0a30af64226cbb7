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
