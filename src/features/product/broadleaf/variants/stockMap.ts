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

/** Pieces in the cart are taken off. */
function stockWithoutCart(stock: number, sku: string, cartItems: readonly CartItem[]): number {
  const quantityInCart = cartItems
    .filter((item) => item.sku === sku)
    .reduce((sum, { quantity = 0 }) => sum + quantity, 0);
  return Math.max(0, stock - quantityInCart);
}

const addToColour = ({ colours }: StockMap, colour: string, record: StockRecord): void => {
  colours[colour] = [...(colours[colour] ?? []), record];
};

const colourValue = (variant: VariantRecord): string =>
  variantValue(variant, VariantAttribute.Color) ?? variantValue(variant, VariantAttribute.Theme) ?? '';

/** Adds a record that belongs to a size reference; returns false for all others. */
function addSizeProduct(
  { sku: skuCode, stock: amount }: StockRecord,
  product: CatalogueProduct,
  stock: StockMap,
  cartItems: readonly CartItem[],
): boolean {
  const colours = variantOptionsOf(product).find((option) => attributeOf(option) === VariantAttribute.Color);
  const reference = allSizeReferences(product.referenceProductsDetails).find(
    ({ sourceProduct, colorCode }) =>
      sourceProduct === skuCode && allowedValuesOf(colours).some(({ value }) => value === colorCode),
  );
  if (!reference) return false;
  const { colorCode, sku = '' } = reference;
  addToColour(stock, colorCode, { sku: skuCode, stock: stockWithoutCart(amount, sku, cartItems) });
  return true;
}

function addArticle(
  { sku: skuCode, stock: amount }: StockRecord,
  product: CatalogueProduct,
  stock: StockMap,
  cartItems: readonly CartItem[],
): void {
  const { variants = [], sku } = product;
  const stockLeft = stockWithoutCart(amount, skuCode, cartItems);
  const variant = variants.find((other) => other.sku === skuCode);
  if (variant) addToColour(stock, colourValue(variant), { sku: skuCode, stock: stockLeft });
  else if (variants.length === 0 && sku === skuCode) stock.articles[skuCode] = stockLeft;
}

/** A set is available as often as all of its members are. */
function bundleStock(records: readonly StockRecord[], members: readonly IncludedProduct[]): number {
  const counts = members.map((member) => {
    const record = records.find(({ sku }) => sku === memberSku(member));
    return Math.floor((record?.stock ?? 0) / (member.quantity ?? 1));
  });
  return Math.min(...counts);
}

export function remainingStockOf(
  records: readonly StockRecord[],
  product: CatalogueProduct,
  cartItems: readonly CartItem[] = [],
): StockMap {
  const stock: StockMap = { articles: {}, colours: {} };
  const { sku = '', includedProducts = [] } = product;
  if (isBundle(product) && includedProducts.length > 0) {
    stock.articles[sku] = stockWithoutCart(bundleStock(records, includedProducts), sku, cartItems);
  }
  for (const record of records) {
    if (!addSizeProduct(record, product, stock, cartItems)) addArticle(record, product, stock, cartItems);
  }
  return stock;
}

export function isSizeProductInStock(
  { colorCode, sourceProduct }: SizeReference,
  { colours }: StockMap,
): boolean {
  const article = colours[colorCode]?.find(({ sku }) => sku === sourceProduct);
  return (article?.stock ?? 0) > 0;
}
