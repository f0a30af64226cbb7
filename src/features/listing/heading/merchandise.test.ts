/*
 * Checks how merchandisers' tiles are merged with the subcategories of a listing: their order,
 * titles and links. Each case passes a facet, the parent category "women" and the merchandise to
 * mergeMerchandise, then looks at the options of the resulting filter.
 */
import { beforeAll, expect, test } from 'vitest';
import { Filter } from '@/features/search/models/Filter';
import { FilterOption } from '@/features/search/models/FilterOption';
import { I18nService } from '@/i18n/I18nService';
import { FilterType } from '@/models/FilterKeys';
import { searchEngines } from '@/navigation/links/searchEngines';
import { mergeMerchandise } from './merchandise';

beforeAll(() => I18nService.init());

const option = (key: string) => new FilterOption(key, key, 1, 0);
const categories = new Filter(
  'allCategories',
  'Categories',
  FilterType.Single,
  ['tops', 'shoes'].map(option),
);
/**
 * Listed out of order on purpose: positions 1, 2, 3 give shoes, sale, /offers. The tile at
 * position 0 is expected to be dropped.
 */
const tiles = [
  { cid: 'sale', position: 2 },
  { cid: 'shoes', position: 1 },
  { link: '/offers', position: 3 },
  { cid: 'hidden', position: 0 },
];

// "shoes" is both a tile and a category but is expected once, in the tile's place, which leaves
// "tops" as the only category after the tiles. A tile without a cid has its link as key.
test.each([
  [
    'come before the other categories',
    categories,
    { display: true, 'visual-nav': tiles },
    ['shoes', 'sale', '/offers', 'tops'],
  ],
  [
    'are the only ones in a category without sub-categories',
    undefined,
    { display: true, 'visual-nav': tiles },
    ['shoes', 'sale', '/offers'],
  ],
  [
    'can be switched off, with all other categories',
    categories,
    { display: false, 'visual-nav': tiles },
    undefined,
  ],
  ['are missing from most categories', categories, undefined, ['tops', 'shoes']],
  [
    'may be anything but a list where there are none',
    categories,
    { display: true, 'visual-nav': {} as [] },
    ['tops', 'shoes'],
  ],
])('merchandisers’ tiles %s', (_, facet, merchandise, expected) => {
  // A merge that yields no filter gives undefined here, which is what the switched-off case
  // expects.
  expect(mergeMerchandise(facet, 'women', merchandise)?.options.map(({ key }) => key)).toEqual(expected);
});

test('a tile without an Arabic title has that of its category', async () => {
  // Nothing switches the language back, but the tests below compare only links.
  await I18nService.changeLanguage();
  const shoes = new Filter('allCategories', '', FilterType.Single, [new FilterOption('shoes', 'أحذية')]);
  // Both tiles have only an English title. "shoes" finds its category in the facet and takes the
  // title from there; "bags" has none and keeps the English one.
  const titled = ['shoes', 'bags'].map((cid) => ({ cid, position: 1, title: { en: cid } }));
  const merged = mergeMerchandise(shoes, 'women', { display: true, 'visual-nav': titled });
  expect(merged?.options.map(({ title }) => title)).toEqual(['أحذية', 'bags']);
});

// The parent category is added only with Bloomreach, for a "dyn-" code, and when the link has no
// query yet.
test.each([
  [true, 'dyn-trending', '/c/dyn-trending?q=:relevance:category:women'],
  [true, '/c/dyn-trending', '/c/dyn-trending?q=:relevance:category:women'],
  [false, '/c/dyn-trending', '/c/dyn-trending'],
  [true, '/c/dyn-trending?q=:relevance:color:red', '/c/dyn-trending?q=:relevance:color:red'],
  [true, '/c/shoes', '/c/shoes'],
])(
  'with Bloomreach (%s), a tile in "women" with the link %s opens %s',
  (isBloomreachSearch, link, opened) => {
    // Changes an object shared by the whole module, so each row sets the flag before it merges.
    Object.assign(searchEngines, { isBloomreachSearch });
    const merged = mergeMerchandise(undefined, 'women', {
      display: true,
      'visual-nav': [{ link, position: 1 }],
    });
    expect(merged?.options[0].url).toBe(opened);
  },
);
