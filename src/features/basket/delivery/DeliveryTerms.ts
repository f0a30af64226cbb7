import type { CartLine } from '@/features/cart/models/CartLine';
import { roundAmount } from '@/utils/money';

/** The delivery charge for one kind of goods, and the value from which it is free. */
export interface DeliveryTerms {
  isForLargeItems: boolean;
  threshold: number;
  missingAmount: number;
  /** Undefined while it isn't known. */
  charge?: number;
  /** The member's tier, if it makes the delivery free for any value. */
  tier?: string;
  /** True while the amounts aren't known yet. The bar takes its room already, so that the lines below stay in place. */
  isLoading?: boolean;
}

/** Large items have terms of their own. Empty without any in the basket, or where they are never delivered free. */
export function largeItemTerms(
  largeItems: readonly CartLine[],
  { threshold, charge }: { threshold?: number; charge?: number },
  isFree: boolean,
): DeliveryTerms[] {
  if (!threshold || largeItems.length === 0) return [];
  const worth = largeItems.reduce((sum, { totalPrice }) => sum + (totalPrice?.value ?? 0), 0);
  const missingAmount = isFree ? 0 : Math.max(0, roundAmount(threshold - worth));
  return [{ isForLargeItems: true, threshold, charge, missingAmount }];
}
