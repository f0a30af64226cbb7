import type { ProductDetail } from '@/models/ProductDetail';
import { roundAmount } from '@/utils/money';

export interface PackagePart {
  quantity: number;
  price: number;
  /** 0 where nothing is taken off. */
  wasPrice: number;
}

/** What a product costs that goes into the basket in its parts only. */
export const priceInParts = (
  { bundleCalculation }: ProductDetail,
  { price }: ProductDetail,
  parts: readonly PackagePart[],
) => packagePrice(parts, { sumsUp: bundleCalculation, ownPrice: price.value });

/** What a package costs: the sum of its parts, or a price of its own beside what they would cost apart. */
export function packagePrice(
  parts: readonly PackagePart[],
  { sumsUp, ownPrice }: { sumsUp: boolean; ownPrice: number },
): { price: number; wasPrice: number } {
  const sum = (worth: (part: PackagePart) => number) =>
    roundAmount(parts.reduce((total, part) => total + part.quantity * worth(part), 0));
  const apart = sum(({ price, wasPrice }) => Math.max(price, wasPrice));
  const price = sumsUp ? sum((part) => part.price) : ownPrice;
  return { price, wasPrice: apart > price ? apart : 0 };
}
