/** Facets of the discovery API, as merchandisers set them up. Their names contain both languages. */
import { catalogue } from '../../catalogue/catalogue';
import type { Language } from '../../catalogue/types';
import { BadFilter, type Condition } from './conditions';
import { countValues, statsOf } from './engine';
import type { Entry } from './entries';

/** Attribute of the entries by the name of its facet. */
const textFacets: readonly [name: string, attribute: string][] = [
  ['المقاس|Size', 'size'],
  ['sizeNumeric', 'sizeNumeric'],
  ['sizeYear', 'sizeYear'],
  ['sizeMonth', 'sizeMonth'],
  ['colors', 'color'],
  ['العلامة التجارية|Brand', 'manufacturerName'],
  ['العمر|Age', 'ageGroup'],
  ['العروض|Promotions', 'allPromotions'],
  ['المزايا|Highlights', 'badge.title'],
];

const sizeFacets = ['size', 'sizeNumeric', 'sizeYear', 'sizeMonth'];

/** Fields of the products that filters may name too. */
const fields: Record<string, string> = {
  colorAll: 'color',
  conceptAll: 'concept',
  manufacturerNameAll: 'manufacturerName',
  sizeAll: 'sizeAll',
  vendorRef: 'vendorRef',
};
const names = [...textFacets, ...Object.entries(fields)];

const attributeCalled = (name: string): string | undefined =>
  names.find(([facetName]) => facetName === name)?.[1];

const numberFields: Record<string, string> = {
  price: 'wasPrice',
  sale_price: 'price',
  low_sale_price: 'price',
  percentageDiscount: 'percentageDiscount',
  'Percentage discount': 'percentageDiscount',
  'New Arrivals': 'onlineDays',
  onlineDays: 'onlineDays',
  sizeRank: 'sizeRank',
};

const readBound = (text: string, open: number) => (text === '*' ? open : Number(text));

/** Meaning of a filter on a field. */
export const fieldCondition =
  (name: string) =>
  (value: string, to?: string): Condition => {
    if (to !== undefined) {
      const attribute = numberFields[name];
      if (!attribute) throw new BadFilter(`${name} is not a number`);
      const [low, high] = [readBound(value, -Infinity), readBound(to, Infinity)];
      return ({ numbers }) => numbers[attribute] >= low && numbers[attribute] <= high;
    }
    if (name === 'category' || name === 'allCategories')
      return ({ facets }) => facets.allCategories.includes(value);
    if (name === 'inStock' || name === 'inStockSSE') return ({ facets }) => facets[name][0] === value;
    if (name === 'conceptDelivery') return ({ product }) => String(product.delivery.largeItem) === value;
    if (name === 'stockWarehouses') return ({ warehouses }) => warehouses[value] > 0;
    const attribute = attributeCalled(name);
    if (!attribute) throw new BadFilter(`Unknown field ${name}`);
    return ({ facets }) =>
      [attribute, `${attribute}.en`, `${attribute}.ar`].some((key) => facets[key]?.includes(value));
  };

/** Categories written as two digits for the level, then code, name, flag, link and place. */
function categories(matches: Entry[], language: Language, prefix: string) {
  return countValues(matches, 'allCategories').flatMap(([code, count]) => {
    const category = catalogue().categories.get(code);
    if (!category) return [];
    const level = String(category.level).padStart(2, '0');
    const name = [level, code, category.name[language], 'false', `/c/${code}`, '1'].join('#');
    return name.startsWith(prefix) ? [{ name, count }] : [];
  });
}

function ranges(matches: Entry[], attribute: string, bounds: number[]) {
  const products = new Map(matches.map((entry) => [entry.product.id, entry.numbers[attribute]]));
  return bounds.slice(1).map((end, at) => ({
    start: bounds[at],
    end,
    count: [...products.values()].filter(
      (number) => number >= bounds[at] && (number < end || at === bounds.length - 2),
    ).length,
  }));
}

/** Ranges as merchandisers set them up: those of the days all begin today. */
const rangeFacets: Record<string, (matches: Entry[]) => object> = {
  percentageDiscount: (matches) => ({
    name: 'Percentage discount',
    type: 'number_range',
    value: ranges(matches, 'percentageDiscount', [0, 10, 20, 30, 40, 100]),
  }),
  onlineDays: (matches) => ({
    name: 'New Arrivals',
    type: 'number_range',
    value: [1, 7, 30].map((days) => {
      const isNew = ({ numbers }: Entry) => numbers.onlineDays <= days;
      return {
        start: 0,
        end: days,
        count: new Set(matches.filter(isNew).map(({ product }) => product)).size,
      };
    }),
  }),
};

interface FacetRequest {
  /** Ranges have the names that were asked for. */
  isSecondForm: boolean;
  language: Language;
  /** Prefix of the counted categories. */
  prefix: string;
  /** Ranges and statistics are only returned on request. */
  ranges: string[];
  stats: string[];
  /** The facets in which something is chosen. */
  filtered: string[];
  /** Results without the choices in these facets. */
  without: (attributes: string[]) => Entry[];
}

/** Attributes that a filter uses. */
export const filteredAttributes = (filter: string): string[] =>
  names.flatMap(([name, attribute]) =>
    new RegExp(`(^|[\\s(])"?${escapeRegExp(name)}"?:`).test(filter) ? [attribute] : [],
  );

const escapeRegExp = (text: string): string => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** The other values of a facet stay on offer when one has been chosen; all sizes are one choice. */
export function discoveryFacets(matches: Entry[], request: FacetRequest) {
  const { language, prefix, filtered, without } = request;
  const price = request.stats.includes('sale_price') ? statsOf(matches, 'price') : undefined;
  const offeredFor = (attribute: string): Entry[] => {
    const attributes = sizeFacets.includes(attribute) ? sizeFacets : [attribute];
    return attributes.some((each) => filtered.includes(each)) ? without(attributes) : matches;
  };
  return [
    { name: 'categoryFacetValue', type: 'text', value: categories(matches, language, prefix) },
    ...textFacets.map(([name, attribute]) => ({
      name,
      type: 'text',
      value: countValues(offeredFor(attribute), `${attribute}.${language}`).map(([value, count]) => ({
        name: value,
        count,
      })),
    })),
    ...(price
      ? [{ name: 'sale_price', type: 'number_stats', value: { start: price.min, end: price.max } }]
      : []),
    ...request.ranges.flatMap((name) => {
      const facet = rangeFacets[name]?.(matches);
      return facet ? { ...facet, ...(request.isSecondForm && { name }) } : [];
    }),
  ];
}
