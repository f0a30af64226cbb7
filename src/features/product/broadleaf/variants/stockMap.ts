/*
 * Turns a flat list of stock records into a StockMap from which the pieces in the cart are already
 * taken off. remainingStockOf files each matching record under a colour or under the product's own
 * sku, and the readers look it up under the same key, so both sides must derive the colour alike.
 * A colour without records gives undefined in stockOfColour, while a sold-out one gives 0.
 */
import { VariantAttribute } from '@/utils/constants/catalogue';
import type {
  CartItem,
  CatalogueProduct,
  IncludedProduct,
  SizeReference,
  VariantRecord,
} from './CatalogueProduct';
import { allowedValuesOf, attributeOf, isBundle, variantOptionsOf, variantValue } from './options';
import { type Availability, allSizeReferences, isSKUAvailable, memberSku } from './skus';

export interface StockRecord {
  sku: string;
  stock: number;
}

/** Articles that the shop holds back can't be bought, whatever their stock. */
export const zeroHeldBackStock = (
  records: readonly StockRecord[],
  availability: readonly Availability[],
): StockRecord[] =>
  records.map((record) => (isSKUAvailable(record.sku, availability) ? record : { ...record, stock: 0 }));

/** Remaining stock of a product without the pieces in the cart. */
export interface StockMap {
  /** Of a product without variants, and of bundles, by sku. */
  articles: Partial<Record<string, number>>;
  /** Of the variants, and of sizes that are separate products, by the value of their colour. */
  colours: Partial<Record<string, StockRecord[]>>;
}

export const stockOfColour = ({ colours }: StockMap, colour: string): number | undefined =>
  colours[colour]?.reduce((sum, { stock }) => sum + stock, 0);

/** Stock of one article. */
export const variantStock = ({ colours }: StockMap, variant: VariantRecord): number =>
  colours[colourValue(variant)]?.find(({ sku }) => sku === variant.sku)?.stock ?? 0;

/**
 * Variants without a colour go by their theme, and those with neither share the empty key, under
 * which variantStock finds them again.
 */
const colourValue = (variant: VariantRecord): string =>
  variantValue(variant, VariantAttribute.Color) ?? variantValue(variant, VariantAttribute.Theme) ?? '';

/** A set is available as often as all of its members are. */
function bundleStock(records: readonly StockRecord[], members: readonly IncludedProduct[]): number {
  // With 5 pieces and 2 needed for each set, Math.floor(5 / 2) gives 2 sets. A member without a
  // record counts as 0 and makes the whole set sold out.
  const counts = members.map((member) => {
    const record = records.find(({ sku }) => sku === memberSku(member));
    return Math.floor((record?.stock ?? 0) / (member.quantity ?? 1));
  });
  // Without members this would be Infinity, which is why the caller checks their number first.
  return Math.min(...counts);
}

export function remainingStockOf(
  records: readonly StockRecord[],
  product: CatalogueProduct,
  cartItems: readonly CartItem[] = [],
): StockMap {
  const articles: StockMap['articles'] = {};
  const colours: StockMap['colours'] = {};
  const { sku: ownSku, variants = [], includedProducts = [], referenceProductsDetails } = product;
  const colourOption = variantOptionsOf(product).find(
    (option) => attributeOf(option) === VariantAttribute.Color,
  );
  // References to a colour that the product doesn't offer are dropped, so their records create no
  // entry in the map.
  const sizeProducts = allSizeReferences(referenceProductsDetails).filter(({ colorCode }) =>
    allowedValuesOf(colourOption).some(({ value }) => value === colorCode),
  );
  const withoutCart = (stock: number, skuInCart = '') => {
    // The cart may hold the same sku on several lines, so their quantities are added up. More
    // pieces in the cart than in stock leave 0, not a negative number.
    const sameItems = cartItems.filter(({ sku }) => sku === skuInCart);
    return Math.max(0, stock - sameItems.reduce((sum, { quantity = 0 }) => sum + quantity, 0));
  };

  if (isBundle(product) && includedProducts.length > 0) {
    articles[ownSku ?? ''] = withoutCart(bundleStock(records, includedProducts), ownSku);
  }
  for (const { sku, stock } of records) {
    const sizeProduct = sizeProducts.find(({ sourceProduct }) => sourceProduct === sku);
    const variant = variants.find((other) => other.sku === sku);
    const colour = sizeProduct?.colorCode ?? (variant && colourValue(variant));
    // A separate size has its stock under sourceProduct, but lies in the cart under its own sku.
    const stockLeft = withoutCart(stock, sizeProduct ? sizeProduct.sku : sku);
    // One colour gathers the records of several sizes. The comparison is with undefined because
    // the empty key is valid too.
    if (colour !== undefined) colours[colour] = [...(colours[colour] ?? []), { sku, stock: stockLeft }];
    else if (variants.length === 0 && ownSku === sku) articles[sku] = stockLeft;
  }
  return { articles, colours };
}

export function isSizeProductInStock(
  { colorCode, sourceProduct }: SizeReference,
  { colours }: StockMap,
): boolean {
  const article = colours[colorCode]?.find(({ sku }) => sku === sourceProduct);
  return (article?.stock ?? 0) > 0;
}
