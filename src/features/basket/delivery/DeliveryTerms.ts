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

/** Furniture has terms of its own. Empty without any in the basket, or where it is never delivered free. */
export function furnitureTerms(
  furniture: readonly CartLine[],
  { threshold, charge }: Pick<DeliveryTerms, 'threshold' | 'charge'>,
  isFree: boolean,
): DeliveryTerms[] {
  if (!threshold || furniture.length === 0) return [];
  const worth = furniture.reduce((sum, { totalPrice }) => sum + (totalPrice?.value ?? 0), 0);
  const missing = isFree ? 0 : Math.max(0, roundAmount(threshold - worth));
  return [{ isFurniture: true, threshold, charge, missing }];
}
