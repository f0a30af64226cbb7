import { expect, it } from 'vitest';
import { getSearchParameters } from '@/navigation/links/searchCriteria';
import { parentOf, suggestionsFor } from './suggestions';

it.each([
  ['/Women/Shoes%20%26%20Bags/Heels/c/women-shoes-heels', { name: 'Shoes & Bags', url: '/c/women-shoes' }],
  // A percent sign that encodes nothing is kept.
  ['/Up to 50%/Heels/c/women-shoes', { name: 'Up to 50%', url: '/c/women' }],
  ['/c/women', undefined],
  ['/Women/Shoes/c/shoes', undefined],
  ['/Women/Shoes', undefined],
])('the parent of %s is %o', (url, parent) => expect(parentOf(url)).toEqual(parent));

it('each suggestion opens a listing of what it names', () => {
  const category = { code: 'women-shoes', name: 'Shoes', url: '/Women/Shoes/c/women-shoes' };
  const links = suggestionsFor({ category, brand: 'Pier & Sons: Home', colour: 'Sky Blue', size: '38' });
  expect(links.map(({ title }) => title)).toEqual([
    'Women',
    'Shoes',
    'Shoes · Sky Blue',
    'Shoes · 38',
    'Pier & Sons: Home',
    'Shoes · Pier & Sons: Home',
  ]);
  const [, , byColour, bySize, byBrand] = links.map(({ url }) => getSearchParameters(url));
  expect(byColour).toMatchObject({
    query: 'Sky Blue',
    facets: [{ key: 'allCategories', value: 'women-shoes' }],
  });
  expect(bySize.facets).toContainEqual({ key: 'sizeAll', value: '38' });
  expect(byBrand.facets).toEqual([{ key: 'manufacturerName.en', value: 'Pier & Sons: Home' }]);
});
