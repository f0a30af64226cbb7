import { ConfigHelper } from '@/config/ConfigHelper';
import { IVariants, ParentQuantity } from '@/utils/constants/catalogue';
import type {
  CartItem,
  CatalogueProduct,
  IncludedProduct,
  SizeReference,
  VariantRecord,
} from './CatalogueProduct';
import { allowedValuesOf, attributeOf, isBundle, variantOptionsOf, variantValue } from './options';
import { type Availability, allSizeReferences, isSKUAvailable } from './skus';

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

type SizeStocks = Partial<Record<string, StockRecord[]>>;

/**
 * Remaining stock of a product without the pieces in the cart. Keys: a colour's value with a prefix for its total,
 * its plain value for its sizes, and a "Q" before the sku for products without variants.
 */
export type StockMap = Partial<Record<string, number | SizeStocks>>;

const articleKey = (sku: string): string => `Q${sku}`;

const amountAt = (stock: StockMap, key: string): number | undefined => {
  const amount = stock[key];
  return typeof amount === 'number' ? amount : undefined;
};

export const stockOfColour = (stock: StockMap, colour: string): number | undefined =>
  amountAt(stock, ParentQuantity.ParentQ + colour);

export const articleStock = (stock: StockMap, sku: string): number | undefined =>
  amountAt(stock, articleKey(sku));

const sizeStocks = (stock: StockMap, colour: string, size: string): StockRecord[] => {
  const sizes = stock[colour];
  return (typeof sizes === 'object' && sizes[size]) || [];
};

/** Stock of one article. */
export function variantStock(stock: StockMap, variant: VariantRecord): number {
  const sizes = stock[colourValue(variant)];
  if (typeof sizes !== 'object') return 0;
  const articles = Object.values(sizes).flatMap((ofSize) => ofSize ?? []);
  return articles.find(({ sku }) => sku === variant.sku)?.stock ?? 0;
}

/** Pieces in the cart are taken off. */
function stockWithoutCart(stock: number, sku: string, cartItems: readonly CartItem[] = []): number {
  const quantityInCart = cartItems
    .filter((item) => item.sku === sku)
    .reduce((sum, { quantity = 0 }) => sum + quantity, 0);
  return Math.max(0, stock - quantityInCart);
}

function updateSizeQuantity(
  stock: StockMap,
  colour: string,
  size: string,
  sku: string,
  amount: number,
): void {
  const sizes = (stock[colour] ?? {}) as SizeStocks;
  sizes[size] = [...(sizes[size] ?? []), { sku, stock: amount }];
  stock[colour] = sizes;
}

function updateVariantQuantity(stock: StockMap, colour: string, amount: number): void {
  stock[ParentQuantity.ParentQ + colour] = (stockOfColour(stock, colour) ?? 0) + amount;
}

const colourValue = (variant: VariantRecord): string =>
  variantValue(variant, IVariants.Color) ?? variantValue(variant, IVariants.Theme) ?? '';

/** Adds a record that belongs to a size reference; returns false for all others. */
function addSizeProduct(
  { sku: skuCode, stock: amount }: StockRecord,
  product: CatalogueProduct,
  stock: StockMap,
  cartItems: readonly CartItem[] = [],
): boolean {
  const colours = variantOptionsOf(product).find((option) => attributeOf(option) === IVariants.Color);
  const reference = allSizeReferences(product.referenceProductsDetails).find(
    ({ sourceProduct, colorCode }) =>
      sourceProduct === skuCode && allowedValuesOf(colours).some(({ value }) => value === colorCode),
  );
  if (!reference) return false;
  const { colorCode, size, sourceProduct, sku = '' } = reference;
  const stockLeft = stockWithoutCart(amount, sku, cartItems);
  updateSizeQuantity(stock, colorCode, size[ConfigHelper.getLanguage()] ?? '', sourceProduct, stockLeft);
  updateVariantQuantity(stock, colorCode, stockLeft);
  return true;
}

/** A bundle's colour is that of its first member that has one. */
const getColorVariantSkuForBundleProduct = ({ includedProducts = [] }: CatalogueProduct): string =>
  includedProducts.find(({ variant }) => variant?.sku)?.variant?.sku ?? '';

function addArticle(
  { sku: skuCode, stock: amount }: StockRecord,
  product: CatalogueProduct,
  stock: StockMap,
  cartItems: readonly CartItem[] = [],
): void {
  const { variants = [], sku } = product;
  if (variants.length > 0) {
    const variant = variants.find((other) => other.sku === skuCode && other.optionValues);
    if (!variant) return;
    const colour = colourValue(variant);
    const [, sizeOption] = variantOptionsOf(product);
    const size = variantValue(variant, sizeOption ? attributeOf(sizeOption) : IVariants.Size) ?? '';
    const stockLeft = stockWithoutCart(amount, skuCode, cartItems);
    updateSizeQuantity(stock, colour, size, skuCode, stockLeft);
    updateVariantQuantity(stock, colour, stockLeft);
    return;
  }
  if (sku !== skuCode) return;
  const stockLeft = stockWithoutCart(amount, skuCode, cartItems);
  stock[articleKey(skuCode)] = stockLeft;
  const colourSku = isBundle(product) ? getColorVariantSkuForBundleProduct(product) : '';
  if (colourSku) stock[articleKey(colourSku)] = stockLeft;
}

/** A set is available as often as all of its members are. */
function bundleStock(records: readonly StockRecord[], members: readonly IncludedProduct[]): number {
  const counts = members.map(({ variant, product, quantity = 1 }) => {
    const member = (variant ?? product)?.sku;
    const record = records.find(({ sku }) => sku === member);
    return Math.floor((record?.stock ?? 0) / quantity);
  });
  return Math.min(...counts);
}

export function stockMapOf(
  records: readonly StockRecord[],
  product: CatalogueProduct,
  cartItems: readonly CartItem[] = [],
): StockMap {
  const stock: StockMap = {};
  const { sku = '', includedProducts = [] } = product;
  if (isBundle(product) && includedProducts.length > 0) {
    stock[articleKey(sku)] = stockWithoutCart(bundleStock(records, includedProducts), sku, cartItems);
  }
  for (const record of records) {
    if (!addSizeProduct(record, product, stock, cartItems)) addArticle(record, product, stock, cartItems);
  }
  return stock;
}

export function isSizeProductInStock(
  { colorCode, size, sourceProduct }: SizeReference,
  stock: StockMap,
): boolean {
  const articles = sizeStocks(stock, colorCode, size[ConfigHelper.getLanguage()] ?? '');
  return (articles.find(({ sku }) => sku === sourceProduct)?.stock ?? 0) > 0;
}
