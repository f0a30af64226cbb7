import { catalogue } from '../../catalogue/catalogue';
import type { Category } from '../../catalogue/categories';
import { type ConceptCode, conceptCodes, concepts } from '../../catalogue/concepts';
import type { Text } from '../../catalogue/types';
import { bannerName } from '../../pictures/pictureName';
import type { Stage } from '../../pictures/scenes/stages';
import type { PictureAddress } from './hits';

const pathTo = (category: Category): Category[] => {
  const parent = category.parent ? catalogue().categories.get(category.parent) : undefined;
  return [...(parent ? pathTo(parent) : []), category];
};

/** Facets that merchandisers lift into a listing's header; nine is "not now". */
const upfront: [name: string, title: Text, priority: number][] = [
  ['size', { en: 'Size', ar: 'المقاس' }, 1],
  ['color', { en: 'Colour', ar: 'اللون' }, 2],
  ['ageGroup', { en: 'Age', ar: 'العمر' }, 9],
];

const used = ['size', 'color', 'manufacturerName'];

const stages: Partial<Record<ConceptCode, Stage>> = {
  zento: 'women',
  dovrin: 'living',
  tillo: 'kids',
  razzel: 'evening',
  korvi: 'summer',
  voltari: 'electronics',
  ombrin: 'beauty',
  fennick: 'shoes',
};

/** Banners of the brands whose goods the group's first store sells too. */
const sellers = (address: PictureAddress) =>
  Object.fromEntries(
    (['en', 'ar'] as const).map((language) => [
      language,
      conceptCodes.flatMap((code) => {
        const stage = stages[code];
        const banner = stage && address(bannerName(stage), 750, 300);
        return banner ? { sellerName: concepts[code].name[language], banner } : [];
      }),
    ]),
  );

/** A category in the form of its own index; nothing for unindexed ones. */
export function categoryRecord(code: string, address: PictureAddress): Record<string, unknown> | undefined {
  const category = catalogue().categories.get(code);
  if (!category || category.withoutRecord) return undefined;
  const way = pathTo(category);
  return {
    objectID: category.code,
    name: category.name,
    desc: category.description,
    breadcrumbs: way.map(({ code, name }) => ({ code, name })),
    imageFormat: category.imageFormat,
    flexiblePlpWidth: category.flexibleWidth,
    is3X3: category.threeColumns,
    facets: category.facets.map((facet) => ({ ...facet, maxThreshold: 10 })),
    upfrontFilters: upfront.map(([name, title, upfrontPriority]) => ({ name, title, upfrontPriority })),
    sellerInfo: category.concept === 'pellan' ? { sellers: sellers(address) } : undefined,
    algoliaAnalytics: Object.fromEntries(
      ['en', 'ar'].map((language) => [language, used.map((name) => ({ facetName: `${name}.${language}` }))]),
    ),
  };
}
