import { expect, test } from 'vitest';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { BrowseRepository } from './BrowseRepository';
import { skuCodesOf } from './variants/skus';

test('variants, stock and references are read the same from both forms of the answer', async () => {
  runAs();
  startStore();
  const { id } = special.regularSize;
  const read = async () => {
    const [product] = await BrowseRepository.getProductBySku(id);
    const { variants = [], options } = product;
    return {
      options,
      values: variants.map(({ optionValues }) => optionValues),
      stock: await BrowseRepository.getStockQuantity(skuCodesOf(product).join()),
      references: await BrowseRepository.getProductReference(id),
    };
  };
  const { switches } = sandbox.shared.settingsOf('commerce');
  switches.secondForms = 'off';
  const expected = await read();
  expect([expected.values, expected.stock, expected.references]).not.toContainEqual([]);
  switches.secondForms = 'on';
  expect(await read()).toEqual(expected);
});
