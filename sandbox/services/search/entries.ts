/** The search engines' data: one entry for each colour of a product that a shop sells. */
import { cartOfferOf } from '../../cart/cartOffers';
import { catalogue } from '../../catalogue/catalogue';
import type { Category } from '../../catalogue/categories';
import { type ConceptCode, type CountryCode, concepts } from '../../catalogue/concepts';
import { placeOfDepartment } from '../../catalogue/departmentOrder';
import { madeProducts } from '../../catalogue/madeProducts';
import type { Colour, Language, Price, Product, Sku, Text } from '../../catalogue/types';
import { hasMoved, stockOf, warehousesOf } from '../../stock/stock';
import type { World } from '../../world';

/**
 * A snapshot: facets, numbers and warehouses are worked out once from the stock known when the
 * entry is built. When goods are sold, presentEntry builds another entry instead of changing this
 * one, because the stored lists are shared between searches.
 */
export interface Entry {
  product: Product;
  colour: Colour;
  country: CountryCode;
  price: Price;
  /** Values by attribute, for filters and counts. */
  facets: Record<string, string[]>;
  /**
   * Numeric filters compare these. A facet filter also falls back to them, as text, for an
   * attribute that has no facets.
   */
  numbers: Record<string, number>;
  tags: string[];
  /**
   * Asks the same stock that the facets were built from, so the sizes in a hit agree with the size
   * filters.
   */
  isThere: (sku: Sku) => boolean;
  /** Pieces by warehouse. */
  warehouses: Record<string, number>;
}

/** Remaining stock: this morning's numbers, or those of a world in which some goods have been sold. */
interface Stock {
  isThere: (sku: Sku) => boolean;
  warehousesOf: (sku: Sku) => Record<string, number>;
}

/**
 * Reads the numbers that the catalogue's SKUs carry. A SKU without warehouses counts as having
 * none, not as an error.
 */
const thisMorning: Stock = {
  isThere: ({ stock }) => stock > 0,
  warehousesOf: ({ warehouses = {} }) => warehouses,
};

const DAY = 86_400_000;
const languages: Language[] = ['en', 'ar'];

/** Attribute of each kind of size. Numbers and letters are the same in both languages. */
const sizeAttributes = {
  alpha: 'size',
  one: 'size',
  bed: 'size',
  volume: 'size',
  storage: 'size',
  amount: 'size',
  european: 'sizeNumeric',
  waist: 'sizeNumeric',
  shoe: 'sizeNumeric',
  years: 'sizeYear',
  months: 'sizeMonth',
} as const;

/** Departments in the shop's order. */
const departmentsOf = (shop: ConceptCode): string[] =>
  [...catalogue().categories.values()]
    .filter(({ parent, concept }) => !parent && concept === shop)
    .map(({ code }) => code)
    .sort((a, b) => placeOf(a) - placeOf(b));

/**
 * Departments are looked up without the first two characters of their code.
 */
const placeOf = (code: string): number => placeOfDepartment(code.slice(2));

/** Id, title, whether it is hidden, link and position among the categories beside it. */
function categoryFacet({ code, name, parent, concept }: Category, language: Language): string {
  // A top category has no parent to list its neighbours, so it takes its place among the
  // departments of its own concept.
  const siblings = parent ? (catalogue().categories.get(parent)?.children ?? []) : departmentsOf(concept);
  // Positions start at 1, so the third child ends in "#3"; a code that its parent doesn't list
  // would get 0.
  return [code, name[language], 'false', `/c/${code}`, siblings.indexOf(code) + 1].join('#');
}

/** An attribute in both languages: "color.en" and "color.ar". */
const inBoth = (attribute: string, texts: Text[]): Record<string, string[]> =>
  Object.fromEntries(
    languages.map((language) => [
      `${attribute}.${language}`,
      [...new Set(texts.map((text) => text[language]))],
    ]),
  );

/**
 * Only sizes in stock become facets, so a size that sells out can no longer be filtered by or
 * counted. With none left the result has no keys at all, not empty lists, and readers must supply
 * their own default.
 */
function sizeFacets(skus: Sku[], { isThere }: Stock): Record<string, string[]> {
  const sizes = skus.filter(isThere).flatMap(({ size }) => (size ? [size] : []));
  const facets: Record<string, string[]> = {};
  // Several size systems share one attribute, so the set visits each attribute once. Otherwise the
  // same facets would be built again for every system.
  for (const attribute of new Set(Object.values(sizeAttributes))) {
    const attributeSizes = sizes.filter(({ system }) => sizeAttributes[system] === attribute);
    if (attributeSizes.length)
      Object.assign(
        facets,
        inBoth(
          attribute,
          attributeSizes.map(({ label }) => label),
        ),
      );
  }
  // Holds the English labels of all systems together, in the order of the SKUs and with duplicates
  // kept.
  if (sizes.length) facets.sizeAll = sizes.map(({ label }) => label.en);
  return facets;
}

/**
 * Builds both the stored entries and their present versions, which differ only in the stock passed
 * last. The shelves go unchanged into allCategories, and presentEntry relies on that to hand them
 * back in.
 */
function entryOf(
  product: Product,
  colour: Colour,
  country: CountryCode,
  shelves: string[],
  today: number,
  present = thisMorning,
): Entry {
  const { discontinued, delivery, badges, offers, discount, concept, brand } = product;
  const { vendor } = delivery;
  // The product must have a price in this country, since its amounts are read below; build passes
  // only products that list the country.
  const price = product.prices[country];
  // Counts the SKUs that are there, not their pieces: five sizes of which two are sold out give 3,
  // which also becomes sizeRank.
  const stock = colour.skus.filter(present.isThere).length;
  // Discontinued products count as out of stock even while pieces remain, although their sizes
  // still appear in the facets.
  const isSold = stock > 0 && !discontinued;
  // Codes that the catalogue doesn't know drop out here, but they stay in allCategories.
  const categories = shelves.flatMap((code) => catalogue().categories.get(code) ?? []);
  // Visible badges are filtered by title in both languages, hidden ones by their code under a
  // separate attribute.
  const visibleBadges = badges.filter(({ visible }) => visible);
  return {
    product,
    colour,
    country,
    price,
    facets: {
      objectID: [colour.id],
      skuList: colour.skus.map(({ sku }) => sku),
      inStock: [isSold ? '1' : '0'],
      inStockSSE: [isSold && delivery.storeFulfilled ? '1' : '0'],
      approvalStatus: ['1'],
      allCategories: shelves,
      ...Object.fromEntries(
        languages.map((language) => [
          `categoryFacetValue.${language}`,
          categories
            .filter(({ withoutRecord }) => !withoutRecord)
            .map((entry) => categoryFacet(entry, language)),
        ]),
      ),
      ...sizeFacets(colour.skus, present),
      ...inBoth('color', [colour.family]),
      ...inBoth('manufacturerName', [brand.name]),
      ...inBoth('concept', [concepts[concept].name]),
      ...inBoth('ageGroup', product.age ? [product.age] : []),
      ...inBoth(
        'badge.title',
        visibleBadges.map(({ title }) => title),
      ),
      'badge.invisible': ['BUYITAGAIN', ...badges.filter(({ visible }) => !visible).map(({ code }) => code)],
      ...inBoth(
        'allPromotions',
        [...offers, cartOfferOf(product) ?? []].flat().map(({ title }) => title),
      ),
      vendorRef: vendor ? [vendor.name, vendor.code].filter(Boolean) : [],
      itemType: [product.item],
    },
    numbers: {
      price: price.now,
      wasPrice: price.was,
      percentageDiscount: discount,
      onlineDate: today - product.addedDaysAgo * DAY,
      onlineDays: product.addedDaysAgo,
      sizeRank: stock,
      rating: product.rating.average,
    },
    tags: [concept],
    isThere: present.isThere,
    warehouses: colour.skus[0] ? present.warehousesOf(colour.skus[0]) : {},
  };
}

/** The group's first store also sells the goods of the other brands. */
const sells = (shop: ConceptCode, { concept }: Product): boolean => shop === 'pellan' || shop === concept;

/** A product's categories in this shop, which may sell goods of other brands. */
function shelvesOf(shop: ConceptCode): (product: Product) => string[] {
  // Collected once for the shop and then shared by the calls for each product. A product of
  // another brand is found by identity, so it must be the catalogue's own object.
  const tree = [...catalogue().categories.values()].filter(({ concept }) => concept === shop);
  return (product) =>
    product.concept === shop
      ? product.categories
      : tree.filter(({ products }) => products.includes(product)).map(({ code }) => code);
}

/**
 * Local midnight, not the current time, so that entries rebuilt later in the day get the same
 * onlineDate: two days online is midnight less 172,800,000 ms.
 */
const startOfToday = () => new Date().setHours(0, 0, 0, 0);

/**
 * Each colour becomes an entry of its own, directly after the product's other colours. countValues
 * depends on that order.
 */
function build(shop: ConceptCode, country: CountryCode): Entry[] {
  const today = startOfToday();
  const shelves = shelvesOf(shop);
  return catalogue()
    .products.filter((product) => sells(shop, product) && product.countries.includes(country))
    .flatMap((product) =>
      product.colours.map((colour) => entryOf(product, colour, country, shelves(product), today)),
    );
}

/**
 * These products get one entry each, for their first colour, and only in the one shop whose
 * concept covers the country.
 */
const buildMade = (shop: ConceptCode, country: CountryCode): Entry[] =>
  shop === 'zento' && concepts.zento.countries.includes(country)
    ? madeProducts().map((product) =>
        entryOf(product, product.colours[0], country, product.categories, startOfToday()),
      )
    : [];

const built = new Map<string, Entry[]>();

/**
 * The local date is part of the key, so the first call after midnight builds anew and ages such as
 * onlineDays move on. Within a day callers get the very same array, which the text indexes need,
 * as they are keyed by it.
 */
function daily(key: string, make: () => Entry[]): Entry[] {
  const today = `${key}/${new Date().toDateString()}`;
  const entries = built.get(today) ?? make();
  built.set(today, entries);
  return entries;
}

export const entriesOf = (shop: ConceptCode, country: CountryCode): Entry[] =>
  daily(`${shop}/${country}`, () => build(shop, country));

/** All entries, with the thousands of one very large category. Only queries that name it need them. */
export const allEntriesOf = (shop: ConceptCode, country: CountryCode): Entry[] =>
  daily(`all/${shop}/${country}`, () => [...entriesOf(shop, country), ...buildMade(shop, country)]);

/** The entry with the world's present stock. The same object as long as nothing has been sold. */
export function presentEntry(world: World, entry: Entry): Entry {
  const { product, colour, country, facets } = entry;
  // One SKU with changed stock is enough to rebuild the whole colour, because size facets, inStock
  // and sizeRank depend on all its SKUs together.
  if (!colour.skus.some(({ sku }) => hasMoved(world, sku))) return entry;
  // The categories come from the stored entry, which saves searching the shop's tree again.
  return entryOf(product, colour, country, facets.allCategories, startOfToday(), {
    isThere: ({ sku }) => stockOf(world, sku) > 0,
    warehousesOf: ({ sku }) => warehousesOf(world, sku),
  });
}
