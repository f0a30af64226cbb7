/*
 * Checks how products of the search index and of the recommendation engine become tiles: their
 * ids, prices, analytics facts and badges. Expected ids depend on isHybris, so the same tests hold
 * for either root.
 */
import { expect, test } from 'vitest';
import { productFacts } from '@/features/analytics/facts/commerceFacts';
import { listedOf } from '@/features/favourites/models/Listed';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { readModel } from '@/models/model';
import { RailProduct } from '@/models/RailProduct';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { badgeOf, foundTileOf, tileOf } from './railTile';

test('the heart on an editors’ rail saves the shown product, and is on when any size of it is saved', async () => {
  const [{ id, skus }] = special.coloursAndSizes.colours;
  // Found by id through the search service, so the tile is built from a product in the form that
  // the index returns.
  const { products } = await AlgoliaService.getProductsById({ facetFilters: [`objectID:${id}`] });
  const { code, codes } = listedOf(foundTileOf(products[0]));
  // Hybris saves the product's id, the other root the sku of its first size.
  expect(code).toBe(isHybris ? id : skus[0].sku);
  // More codes than these may be present; only a missing size fails.
  expect(codes).toEqual(expect.arrayContaining(isHybris ? [id] : skus.map(({ sku }) => sku)));
});

test('employees see the price that a product costs them, and others the usual one', () => {
  const product = readModel(RailProduct, { price: { value: 90 }, employeePrice: { value: 60 } });
  // The usual price of 90 comes first, then the 60 for employees.
  expect([false, true].map((isEmployee) => tileOf(product, isEmployee).price)).toEqual([90, 60]);
});

test('a recommended product is reported with its shop and the categories in its address', () => {
  const concept = { code: 'zento', name: 'Zento' };
  // "tote" comes right before "/p/" and names the product, so it is not expected among the
  // categories.
  const product = readModel(RailProduct, { concept, url: '/Women/Bags/tote/p/907' });
  const { categories, ...facts } = productFacts(tileOf(product));
  expect(facts.concept).toBe('Zento');
  expect(categories.map(({ name }) => name)).toEqual(['Women', 'Bags']);
});

test.each([
  [undefined, true],
  ['true', true],
  ['false', false],
])('a badge is hidden only if the shop says so (%s)', (visible, isShown) => {
  // A missing flag counts as visible; just an explicit "false" hides the badge.
  expect(badgeOf({ visible, badges: { title: 'New' } } as never).visibility).toBe(isShown);
});
