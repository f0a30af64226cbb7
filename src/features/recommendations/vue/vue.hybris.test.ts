import { beforeEach, expect, test } from 'vitest';
import { shoppingEvents } from '@/features/analytics/events/shoppingEvents';
import { readModel } from '@/models/model';
import { special } from '@/testing/catalogue';
import { need, sandbox } from '@/testing/sandbox';
import { fetchVueRails } from './fetchVueRails';
import { VueModule, VueProduct } from './VueModule';
import { addFacetFilters } from './vueCatalogue';
import { addRecord } from './vueReports';
import { vueTile } from './vueTile';

beforeEach(() => need('recommendations'));

const [{ id: productId }] = special.standard.colours;
const slots = ({ modules }: { modules: { slot_id: string }[] }) => modules.map(({ slot_id }) => slot_id);

test('each page gets its own rails, in its own order', async () => {
  expect(slots(await fetchVueRails({ page: 'pdp', productId }))).toEqual([
    'GoesWellWith',
    'YML',
    'customersAlsoViewd',
  ]);
  expect(slots(await fetchVueRails({ page: 'pdp', productId, isWithoutCrossSelling: true }))).toEqual([
    'YML',
    'customersAlsoViewd',
  ]);
  expect(slots(await fetchVueRails({ page: 'cart', productIds: [productId] }))).toEqual([
    'rec_free_shipping',
    'YML',
  ]);
});

test('Vue hears which of its strategies led to the basket, also if it numbers them', () => {
  const json = { data: [{ id: 'a' }], tiles: [{ id: 12, name: 'Bestsellers' }] };
  const module = readModel(VueModule, json);
  const vueRecoInfo = addRecord({ module, page: 'pdp', productId, correlationId: '' }, 'a');
  expect(shoppingEvents.trackAddToCart({ vueRecoInfo })?.payload.vueRecoInfo).toMatchObject({
    strategy_id: '12',
    strategy_name: 'Bestsellers',
  });
});

test('a product has its badges, as everywhere else', async () => {
  const { modules } = await fetchVueRails({ page: 'pdp', productId });
  const { badges } = vueTile(modules[0].data.find((product) => product.badges.length > 0)!, false);
  expect(badges[0]).toMatchObject({ title: expect.stringMatching(/./), visibility: true });
});

test('an answer that cannot be read is a failure', async () => {
  sandbox.shared.settingsOf('vue').switches.broken = 'on';
  await expect(fetchVueRails({ page: 'pdp', productId })).rejects.toThrow();
});

test.each([
  [
    [
      ['price', '10 to 50'],
      ['price', '60 to 80'],
    ],
    {
      field: 'sale_price',
      value: [
        [10, 50],
        [60, 80],
      ],
    },
  ],
  [[['sizeMonth', '6']], { field: 'size_all', value: ['6 months'] }],
  [[['brand', 'Zento']], { field: 'brand', value: ['Zento'], operator: 'exact' }],
  [[['season', 'Winter']], undefined],
])('the facets %j of a listing become its rail’s filter', (facets, filter) => {
  const filters: never[] = [];
  addFacetFilters(
    facets.map(([key, value]) => ({ key, value })),
    filters,
  );
  expect(filters).toMatchObject(filter ? [filter] : []);
});

test.each([
  ['everybody', false, { price: 119, sale_price: 101, employee_price: 80.5 }, [101, 119, 15]],
  ['everybody, in words', false, { price: '119.00 AED', sale_price: '101.00 AED' }, [101, 119, 15]],
  [
    'employees, who see what others pay now',
    true,
    { price: 119, sale_price: 101, employee_price: 80.5 },
    [80.5, 101, 20],
  ],
  [
    'employees while a sale is cheaper',
    true,
    { price: 119, sale_price: 70, employee_price: 80.5 },
    [70, 119, 41],
  ],
])('prices in a rail for %s', (_, isEmployee, prices, tilePrices) => {
  const tile = vueTile(readModel(VueProduct, prices), isEmployee);
  expect([tile.price, tile.wasPrice, tile.percentageDiscount]).toEqual(tilePrices);
});
