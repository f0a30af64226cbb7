/** The category tree: departments, sections and shelves of every store brand, and the collections across them. */
import { type CollectionRow, categoryNames, collectionRows } from './categoryRows';
import { type ConceptCode, conceptCodes, concepts } from './concepts';
import { groupShelves } from './groupStore';
import { madeProducts } from './madeProducts';
import type { Product, Text } from './types';

interface FacetSetting {
  name: string;
  title: Text;
  priority: number;
  sort: '' | 'y';
}

export interface Category {
  /** Store prefix and path: "znwomen-clothing-dresses"; a top level has no hyphen. */
  code: string;
  concept: ConceptCode;
  name: Text;
  description: Text;
  level: number;
  parent?: string;
  children: string[];
  products: Product[];
  /** Shape of the listing's pictures. */
  imageFormat: 'PORTRAIT' | 'SQUARE';
  flexibleWidth: boolean;
  threeColumns: boolean;
  /** The search index knows the products but has no record of the category. */
  withoutRecord: boolean;
  /** Facets of its own, in place of the shop's. */
  facets: FacetSetting[];
}

const shoeFacets: FacetSetting[] = [
  { name: 'sizeNumeric', title: { en: 'Size', ar: 'المقاس' }, priority: 1, sort: 'y' },
  { name: 'color', title: { en: 'Colour', ar: 'اللون' }, priority: 2, sort: '' },
  { name: 'price', title: { en: 'Price', ar: 'السعر' }, priority: 3, sort: '' },
  // Listed twice, as merchandisers sometimes do by mistake.
  { name: 'color', title: { en: 'Shade', ar: 'الدرجة' }, priority: 4, sort: '' },
];

const changes: Record<string, Partial<Category>> = {
  'znwomen-shoes': { facets: shoeFacets },
  'znhome-living-decor': { imageFormat: 'SQUARE', flexibleWidth: true },
  'znedits-occasion-host': { withoutRecord: true },
  'znbeauty-makeup-lips': { threeColumns: true },
};

/** Categories to name in tests and journeys. */
export const specialCategory = {
  empty: 'znedits-season-soon',
  three: 'znedits-value-last',
  five: 'znedits-value-limited',
  six: 'znedits-value-gifts',
  eight: 'znedits-occasion-wedding',
  nine: 'znedits-value-linen',
  thirteen: 'znedits-occasion-host',
  twenty: 'znedits-occasion-office',
  twentyOne: 'znedits-occasion-eid',
  twentyEight: 'znedits-season-summer',
  forty: 'znedits-season-trending',
  sixtyFive: 'znedits-season-new',
  fiveThousand: 'znedits-value-all',
  mixAndMatch: 'znedits-value-mix',
  onePrice: 'znedits-value-oneprice',
  tenClosePrices: 'znedits-value-around100',
  ownFacets: 'znwomen-shoes',
  withoutRecord: 'znedits-occasion-host',
  dynamic: 'znedits-season-trending',
  square: 'znhome',
  portrait: 'znwomen',
  flexibleWidth: 'znhome-living-decor',
  threeColumns: 'znbeauty-makeup-lips',
} as const;

/** Letters of a store before a path. */
const PREFIX = 2;

const softGoods = /^(women|men|kids|girls|boys|baby|mother|fashion|edits)/;

function category(concept: ConceptCode, path: string): Category {
  const { prefix, name: store } = concepts[concept];
  const steps = path.split('-');
  const name = collectionRows[path]?.name ?? categoryNames[path] ?? categoryNames[steps[steps.length - 1]];
  const code = prefix + path;
  return {
    code,
    concept,
    name,
    description: {
      en: `Shop ${name.en} at ${store.en}: new pieces every week, free returns in every store.`,
      ar: `تسوّق ${name.ar} من ${store.ar}: قطع جديدة كل أسبوع وإرجاع مجاني في كل متجر.`,
    },
    level: steps.length,
    parent: steps.length > 1 ? prefix + steps.slice(0, -1).join('-') : undefined,
    children: [],
    products: [],
    imageFormat: softGoods.test(path) ? 'PORTRAIT' : 'SQUARE',
    flexibleWidth: false,
    threeColumns: false,
    withoutRecord: false,
    facets: [],
    ...changes[code],
  };
}

function collect({ size, order, distinctPrices }: CollectionRow, products: Product[]): Product[] {
  const ranked = products.flatMap((product) => {
    const rank = order(product);
    return rank === undefined ? [] : [{ product, rank }];
  });
  // Equal ranks are sorted by id, so that new products don't change the order.
  ranked.sort((a, b) => a.rank - b.rank || a.product.id.localeCompare(b.product.id));
  const sorted = ranked.map(({ product }) => product);
  const price = ({ prices }: Product) => prices.ae.now;
  const candidates = distinctPrices
    ? sorted.filter((product, i) => sorted.findIndex((other) => price(other) === price(product)) === i)
    : sorted;
  return candidates.slice(0, size);
}

/** Builds the tree over the products and writes the collections into their `categories`. */
export function buildCategories(products: Product[]): Map<string, Category> {
  const tree = new Map<string, Category>();
  const grow = (concept: ConceptCode, path: string): Category => {
    const code = concepts[concept].prefix + path;
    const existingCategory = tree.get(code);
    if (existingCategory) return existingCategory;
    const newCategory = category(concept, path);
    const parent = newCategory.parent ? grow(concept, path.split('-').slice(0, -1).join('-')) : undefined;
    parent?.children.push(code);
    tree.set(code, newCategory);
    return newCategory;
  };
  const shelve = (concept: ConceptCode, product: Product, codes: string[]) => {
    for (const code of codes) {
      const { products: shelf } = grow(concept, code.slice(concepts[concept].prefix.length));
      if (!shelf.includes(product)) shelf.push(product);
      if (!product.categories.includes(code)) product.categories.push(code);
    }
  };
  for (const concept of conceptCodes)
    for (const product of products)
      if (product.concept === concept) shelve(concept, product, [...product.categories]);
  // Leaves out sold-out products, as listings do, so that the lengths are exact.
  const isThere = ({ discontinued, colours }: Product) =>
    !discontinued && colours.some(({ skus }) => skus.some(({ stock }) => stock > 0));
  const wares = products.filter(
    (product) =>
      product.concept === 'zento' &&
      product.item === 'product' &&
      product.prices.ae.now > 0 &&
      isThere(product),
  );
  for (const [path, row] of Object.entries(collectionRows)) {
    grow('zento', path);
    const steps = path.split('-');
    const codes = steps.map((_, i) => `zn${steps.slice(0, i + 1).join('-')}`);
    for (const product of collect(row, wares)) shelve('zento', product, codes);
  }
  const endless = grow('zento', specialCategory.fiveThousand.slice(PREFIX));
  Object.defineProperty(endless, 'products', { get: madeProducts });
  // The group's first store also lists the goods of the other brands.
  for (const product of products)
    if (product.concept !== 'pellan')
      for (const path of groupShelves(product.categories[0].slice(PREFIX)))
        grow('pellan', path).products.push(product);
  return tree;
}
