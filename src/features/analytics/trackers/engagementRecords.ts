import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { roundAmount } from '@/utils/money';
import { type Basket, idOf, type Line, levels, type Product, priceOf } from './items';

export const shopFields = () => ({
  local_currency: ConfigHelper.getISOCurrencyCode(),
  domain: ConfigHelper.getApiBaseURL(),
});

interface Offer {
  displayPrice?: number;
  basePrice?: number;
}

/** Colours and sizes are told apart by their variant's id. */
const productIdOf = (product: Product): string => product.baseCode || idOf(product);

export function productOf(
  product: Product | Line,
  location?: string,
  { displayPrice, basePrice }: Offer = {},
) {
  const price = displayPrice || priceOf(product);
  const previousPrice = Math.max(price, basePrice || product.wasPrice);
  const named = product.categories.filter(({ name }) => name);
  return {
    product_id: productIdOf(product),
    variant_id: product.sku || product.code,
    title: product.name,
    tags: product.tags,
    brand: product.brand || product.concept,
    categories_path: named.map(({ name }) => name).join(' > '),
    categories_ids: named.map(({ code }) => code),
    category_id: named.at(-1)?.code ?? '',
    ...levels(
      named.map(({ name }) => name),
      'category_level_',
    ),
    price,
    original_price: previousPrice,
    discount_value: roundAmount(previousPrice - price),
    discount_percentage: previousPrice > 0 ? Math.round(((previousPrice - price) / previousPrice) * 100) : 0,
    location,
    ...shopFields(),
    ...(product.size && { size: product.size }),
    image_url: product.image,
  };
}

/** In Hybris the colours and sizes of a product are counted together. */
function productsOf(lines: readonly Line[]): { product_id: string; quantity: number }[] {
  if (!isHybris) return lines.map((line) => ({ product_id: productIdOf(line), quantity: line.quantity }));
  const pieces = new Map<string, number>();
  for (const line of lines)
    pieces.set(productIdOf(line), (pieces.get(productIdOf(line)) ?? 0) + line.quantity);
  return [...pieces].map(([product_id, quantity]) => ({ product_id, quantity }));
}

export const basketOf = ({ lines }: Basket) => {
  const products = productsOf(lines);
  const variants = lines.map((line) => ({ variant_id: line.sku || line.code, quantity: line.quantity }));
  return {
    product_list: products,
    product_ids: [...new Set(products.map(({ product_id }) => product_id))],
    variant_ids: variants.map(({ variant_id }) => variant_id),
    variant_list: variants,
  };
};

export const sizesOf = ({ lines }: Basket): string =>
  lines
    .map(({ size }) => size)
    .filter(Boolean)
    .join(', ');

/** The ordered goods. The roots' records differ. */
export function orderedOf(basket: Basket) {
  const { product_list, variant_list } = basketOf(basket);
  if (isHybris) {
    const products = basket.lines.map((line) => {
      const { original_price: originalPrice, ...product } = productOf(line, 'Checkout');
      return { ...product, originalPrice, total_quantity: line.quantity };
    });
    return { product_list: products, variant_list };
  }
  return { product_list, variantList: variant_list, size_list: sizesOf(basket) };
}
