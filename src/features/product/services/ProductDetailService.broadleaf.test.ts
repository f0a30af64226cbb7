import { expect, test } from 'vitest';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import { ProductDetailService } from './ProductDetailService';

test('the mapping of sizes comes from the catalogue or, if that fails, from the commerce back end', async () => {
  need('sizeMapping');
  startStore();
  const mapped = await ProductDetailService.getSizeMapping('znmen-clothing');
  expect(mapped).toMatchObject({ facetMappingDataList: [expect.anything()] });
  sandbox.shared.faults.push({ path: 'size-facet-mappings', times: 1, delay: 0, failure: 'error' });
  expect(await ProductDetailService.getSizeMapping('znmen-clothing')).toEqual(mapped);
});

test('some products have a page written by their manufacturer', async () => {
  need('makersPage');
  const pageOf = async ({ colours }: typeof special.appliance) =>
    (await ProductDetailService.getFlexProduct(colours[0].skus[0].barcode)).product_id;
  expect(await pageOf(special.appliance)).toBe(special.appliance.id);
  expect(await pageOf(special.standard)).toBe('');
});
