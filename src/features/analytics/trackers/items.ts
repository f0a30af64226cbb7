import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { numberInCode } from '@/utils/productCodes';
import type { cartFacts, lineFacts, orderFacts, productFacts } from '../facts/commerceFacts';

export type Product = ReturnType<typeof productFacts>;
export type Line = ReturnType<typeof lineFacts>;
export type Basket = ReturnType<typeof cartFacts>;
export type PlacedOrder = ReturnType<typeof orderFacts>;

export const isLine = (product: Product | Line): product is Line => 'unitPrice' in product;
export const priceOf = (product: Product | Line): number =>
  isLine(product) ? product.unitPrice : product.price;

/** The id under which the shop sells a colour of a product. Only Broadleaf has products without a colour. */
export const idOf = ({ colourCode, code, baseCode }: Product): string =>
  colourCode || (isHybris ? code || baseCode : baseCode || code);

/**
 * The id in statistics about whole visits, from a list to the order: of the colour, else Broadleaf's article. The search
 * index leaves out the letters in Hybris's codes.
 */
export function itemIdOf(product: Product): string {
  if (isHybris) return numberInCode(idOf(product));
  const { colourCode, baseCode, sku, code } = product;
  // Lines without a colour have the product's id in its place.
  return (colourCode !== baseCode && colourCode) || sku || code || baseCode;
}

export const brandWithConcept = ({ concept, brand }: Product): string =>
  isHybris ? [concept, brand].filter(Boolean).join(' - ') : brand;

/** "category_level_1" and so on, from the top. */
export const levels = (names: readonly string[], prefix: string, first = 1): Record<string, string> =>
  Object.fromEntries(names.map((name, at) => [`${prefix}${at + first}`, name]));

/** "www.zento.example" sells as "zento". */
const shopName = (): string =>
  /^(?:https?:\/\/)?(?:www\.)?([\w-]+)/.exec(ConfigHelper.getHtmlDomainName())?.[1] ?? '';

/** Broadleaf's newer reports have texts in lower case. */
const newerFields = (product: Product | Line) => ({
  sku: product.baseCode || product.code,
  item_name: product.name.toLowerCase(),
  item_brand: brandWithConcept(product).toLowerCase(),
  item_variant: [product.colour, product.size].filter(Boolean).join('-').toLowerCase(),
  affiliation: shopName(),
});

/** The newer reports read the place in the assortment from here. Only the product's own page or tile knows it. */
export function assortmentFields({ assortment }: Product): Record<string, string> | undefined {
  if (!ConfigHelper.isTrackingV2() || !assortment.some(Boolean)) return undefined;
  const [group, department, kind, season, type] = assortment.map((name) => name?.toLowerCase());
  return {
    item_category: group || 'na',
    item_category1: department || 'na',
    item_category2: kind || 'na',
    item_category3: season || 'uda',
    item_category4: type || 'na',
  };
}

function categoryFields({ categories }: Product): Record<string, string> {
  const names = categories.map(({ name }) => name).filter(Boolean);
  // The newer reports have the promotion in place of a fifth category.
  const [first, ...otherNames] = ConfigHelper.isTrackingV2()
    ? names.slice(0, 4).map((name) => name.toLowerCase())
    : names;
  return first ? { item_category: first, ...levels(otherNames, 'item_category', 2) } : {};
}

/** A product in the form of Google's e-commerce events. */
export function ga4Item(product: Product | Line) {
  return {
    item_id: itemIdOf(product),
    item_name: product.name,
    price: priceOf(product),
    item_brand: brandWithConcept(product),
    item_variant: numberInCode(product.colourCode),
    ...(ConfigHelper.isTrackingV2() && newerFields(product)),
    ...(assortmentFields(product) ?? categoryFields(product)),
    ...(isLine(product) && { quantity: product.quantity }),
  };
}

export const ga4Basket = ({ lines, total, currency }: Basket) => ({
  items: lines.map(ga4Item),
  value: total,
  currency,
});

/** Tells whether the courier collects the money. */
export const isCash = ({ paymentMode }: Pick<Basket, 'paymentMode'>): boolean =>
  paymentMode.toUpperCase().startsWith('COD');

export const promotionsOf = (promotions: readonly { code?: string; title?: string }[]) => ({
  promotion_id: promotions.map(({ code }) => code),
  promotion_name: promotions.map(({ title }) => title),
});

/** Vouchers as one text. */
export const coupons = ({ vouchers }: Basket): string => JSON.stringify(vouchers.map(({ code }) => code));
