import type { CartLine } from '@/features/cart/models/CartLine';
import { roundAmount } from '@/utils/money';

/** The delivery charge for one kind of goods, and the value from which it is free. */
export interface DeliveryTerms {
  isFurniture: boolean;
  threshold: number;
  missing: number;
  charge: number;
  /** The member's tier, if it makes the delivery free for any value. */
  tier?: string;
}

/** Large items have their own terms. Empty without such goods, or where they are never free. */
export function termsOf(
  entries: readonly CartLine[],
  { threshold, charge, isFurniture }: Pick<DeliveryTerms, 'threshold' | 'charge' | 'isFurniture'>,
): DeliveryTerms[] {
  if (!threshold || entries.length === 0) return [];
  const worth = entries.reduce((sum, { totalPrice }) => sum + (totalPrice?.value ?? 0), 0);
  return [{ isFurniture, threshold, charge, missing: Math.max(0, roundAmount(threshold - worth)) }];
}
