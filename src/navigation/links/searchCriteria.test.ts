import { expect, test } from 'vitest';
import { FilterKeys } from '@/models/FilterKeys';
import { SortOrder } from '@/models/SortOrder';
import { isHybris } from '@/root';
import { getSearchParameters, searchAddress } from './searchCriteria';
import { searchEngines } from './searchEngines';

const color = { key: 'color', value: 'red' };
const promotion = (value: string) => ({ facets: [{ key: 'promotion', value }] });

test.each<[string, string, object]>([
  ['a range', '/search?price=10,20,50', { facets: [{ key: 'price', value: '10 to 50' }] }],
  ['one price', '/search?price=100', { facets: [{ key: 'price', value: '100 to 100' }] }],
  [
    'a discount',
    '/search?discount=10%2C50',
    { facets: [{ key: 'percentageDiscount', value: 'percentageDiscount:10 to 50' }] },
  ],
  [
    'one discount',
    '/search?discount=10',
    { facets: [{ key: 'percentageDiscount', value: 'percentageDiscount:10 to 10' }] },
  ],
  [
    'ranges among filters',
    '/search?q=shirt:price:10-50.5:percentageDiscount:5 to 20',
    {
      facets: [
        { key: 'price', value: '10 to 50.5' },
        { key: 'percentageDiscount', value: 'percentageDiscount:5 to 20' },
      ],
    },
  ],
  ['ranges without a number', '/search?q=shirt&price=low&discount=&sizeRank=x', { facets: [] }],
  ['a text before a place in the page', '/search?q=shirt#top', { query: 'shirt' }],
  ['a text with a filter', '/search?q=shirt:color:red', { query: 'shirt', facets: [color] }],
  ['a filter alone', '/search?q=color%3Ared', { query: undefined, facets: [color] }],
  ['the default sorting', '/search?q=shirt:relevance:color:red', { query: 'shirt', facets: [color] }],
  [
    'another sorting',
    '/search?q=shirt:createdDate-desc:color:red',
    { query: 'shirt', facets: [{ key: FilterKeys.Sort, value: SortOrder.NewArrivals }, color] },
  ],
  ['an unknown sorting', '/search?q=shirt:rating-desc', { query: 'shirt' }],
  ['a comparison', '/search?sizeRank=%3E%3D5', { facets: [{ key: 'sizeRank', value: '>=5' }] }],
  ['a comparison with too many signs', '/search?sizeRank=a=b=c', { facets: [] }],
  [
    'a name with "&" encoded',
    '/search?q=promotion:H%26M&price=1',
    { ...promotion('H&M'), facets: expect.any(Array) },
  ],
  ['a name with "&" between spaces', '/search?q=promotion:Buy%201%20&%20get%201', promotion('Buy 1 & get 1')],
  ['a name with two "&"', '/search?q=promotion:a & b & c', promotion(isHybris ? 'a & b' : 'a & b & c')],
  ['a text with "&" before filters', '/search?q=H&M:color:red', { query: 'H&M', facets: [color] }],
  ['an unknown name', '/search?q=shirt&constructor=1', { query: 'shirt', facets: [] }],
  ['a category', '/c/women', { categoryId: 'women', facets: [] }],
  ['a category without the first "/"', 'c/women', { categoryId: 'women' }],
  ['a category among filters', '/search?q=:allCategories:men', { categoryId: 'men' }],
  ['a search without a category', '/search?q=shirt', { categoryId: undefined }],
  ['an address encoded as a whole', '%2Fsearch%3Fq%3Dshirt', { query: 'shirt', fromUrl: '/search?q=shirt' }],
  ['a bare percent sign', '/search?q=50%', { query: '50%' }],
  ['words joined by "+"', '/search?q=red+dress', { query: 'red dress' }],
  [
    'a sorting in the path',
    '/c/women/index:price',
    { facets: [{ key: FilterKeys.Sort, value: SortOrder.PriceLowToHigh }] },
  ],
  ['another page', '/p/12?q=shirt', { facets: [] }],
])('reads from an address: %s', (_, url, expected) => {
  expect(getSearchParameters(url)).toMatchObject(expected);
});

test('a link may name the category in the other language, for either search engine', () => {
  const link = '/search?q=:categoryFacetValue.ar:women';
  for (searchEngines.isBloomreachSearch of [true, false])
    expect(getSearchParameters(link).facets).toEqual([{ key: FilterKeys.CategoryFacetEn, value: 'women' }]);
});

test('a link may name the period of new arrivals in the other language', () => {
  const link = `/search?q=:newArrivals:${encodeURIComponent('آخر 14 يومًا')}`;
  expect(getSearchParameters(link).facets).toEqual([{ key: 'newArrivals', value: 'Last 14 days' }]);
});

test.each([
  'Mix&Match',
  'Buy 1 & get 1 & smile',
  'Ramadan: 20% off',
  '100%25 wool',
  'Where? Here = there',
  'C+A; #1/2',
  'خصم 20%: الآن',
])('the address of a search for "%s" is read back unchanged', (name) => {
  const { query, facets } = getSearchParameters(searchAddress('promotion', name));
  expect([query, facets]).toEqual([undefined, [{ key: 'promotion', value: name }]]);
});
