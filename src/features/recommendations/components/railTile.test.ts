import { expect, test } from 'vitest';
import { listedOf } from '@/features/favourites/models/Listed';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { readModels } from '@/models/model';
import { RailProduct } from '@/models/RailProduct';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { tileOf } from './railTile';

async function railProduct(id: string): Promise<RailProduct> {
  const products = await AlgoliaService.getRailProducts([`objectID:${id}`]);
  return readModels(RailProduct, products)[0];
}

test('the heart on an editors’ rail saves the shown product, and is on when any size of it is saved', async () => {
  const [{ id, skus }] = special.coloursAndSizes.colours;
  const { code, codes } = listedOf(tileOf(await railProduct(id)));
  expect(code).toBe(isHybris ? id : skus[0].sku);
  expect(codes).toEqual(expect.arrayContaining(isHybris ? [id] : skus.map(({ sku }) => sku)));
});

test.runIf(isHybris)(
  'employees see the price that a product costs them, and others the usual one',
  async () => {
    const { colours, prices } = special.employeePrice;
    const product = await railProduct(colours[0].id);
    const { now, employee } = prices.ae;
    expect([false, true].map((isEmployee) => tileOf(product, isEmployee).price)).toEqual([now, employee]);
  },
);
