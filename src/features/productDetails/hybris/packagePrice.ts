import type { ProductDetail } from '@/models/ProductDetail';
import { roundAmount } from '@/utils/money';

export interface PricedPart {
  quantity: number;
  price: number;
  /** 0 where nothing is taken off. */
  wasPrice: number;
}

/** Price of a product that can only be bought in its parts. */
export const priceInParts = (
  { product, variant }: Record<'product' | 'variant', ProductDetail>,
  parts: readonly PricedPart[],
) => packagePrice(parts, { sumsUp: product.bundleCalculation, ownPrice: variant.price.value });

/** Price of a package: the sum of its parts, or its own price, where it has one, beside that sum. */
export function packagePrice(
  parts: readonly PricedPart[],
  { sumsUp, ownPrice }: { sumsUp: boolean; ownPrice: number },
): { price: number; wasPrice: number } {
  const sum = (worth: (part: PricedPart) => number) =>
    roundAmount(parts.reduce((total, part) => total + part.quantity * worth(part), 0));
  const sumOfParts = sum(({ price, wasPrice }) => Math.max(price, wasPrice));
  const price = sumsUp || ownPrice === 0 ? sum((part) => part.price) : ownPrice;
  return { price, wasPrice: sumOfParts > price ? sumOfParts : 0 };
}
