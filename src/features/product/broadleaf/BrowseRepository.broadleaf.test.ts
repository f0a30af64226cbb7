import { expect, test } from 'vitest';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { answerWith, need, reword, sandbox } from '@/testing/sandbox';
import { BrowseRepository } from './BrowseRepository';
import { attributeOf } from './variants/options';
import { skuCodesOf } from './variants/skus';

test('prices, variants, stock, references and reviews are read the same from both forms of the answer', async () => {
  need('references', 'reviews');
  runAs();
  startStore();
  const { id } = special.regularSize;
  const reviewed = special.twelveReviews;
  const read = async () => {
    const [product] = await BrowseRepository.getProductBySku(id);
    const { variants = [], options, priceInfo } = product;
    return {
      options,
      variants,
      priceInfo,
      stars: (await BrowseRepository.getProductReviews(reviewed.id)).map(({ rating }) => rating),
      ratings: await BrowseRepository.getProductReviewSummary(reviewed.id),
      stock: await BrowseRepository.getStockQuantity(skuCodesOf(product).join()),
      references: await BrowseRepository.getProductReference(id),
    };
  };
  const { switches } = sandbox.shared.settingsOf('commerce');
  switches.secondForms = 'off';
  const expected = await read();
  expect(Object.values(expected)).not.toContainEqual([]);
  switches.secondForms = 'on';
  expect(await read()).toEqual(expected);
});

test.each(['size', 'SIZE'])('a product may name its choice of sizes “%s”', async (name) => {
  runAs();
  startStore();
  const read = async () => {
    const [{ options = [], variants }] = await BrowseRepository.getProductBySku(special.sizesOnly.id);
    return { names: options.map(attributeOf), variants };
  };
  const expected = await read();
  expect(expected.names).toContain('Size');
  reword('"Size"', JSON.stringify(name));
  expect(await read()).toEqual(expected);
});

test.each([
  [404, { message: 'No such product' }],
  [200, { products: null }],
  [200, []],
])('a number that the catalogue does not know is no error (%i %j)', async (status, answer) => {
  runAs();
  startStore();
  answerWith('api/catalog/', answer, status);
  expect(await BrowseRepository.findSkuByBarcode('4006381333931')).toBeUndefined();
  expect(await BrowseRepository.getProductBySku('4006381333931')).toEqual([]);
  expect(await BrowseRepository.getProductReference('4006381333931')).toEqual([]);
  expect(await BrowseRepository.getProductFeatureBySku('4006381333931')).toEqual([]);
  expect(await BrowseRepository.getFreeGiftItem('4006381333931')).toEqual([]);
});
