import type { Entries } from '@/features/cart/models/Entries';
import { roundAmount } from '@/utils/money';

/** What it costs to bring one kind of goods, and from which worth on nothing. */
export interface DeliveryTerms {
  isFurniture: boolean;
  threshold: number;
  missing: number;
  charge: number;
  /** Of the member for whom it is free whatever the basket is worth. */
  tier?: string;
}

/** Large items count for themselves. Nothing is told of goods that are not there, or never come free. */
export function termsOf(
  entries: readonly Entries[],
  { threshold, charge, isFurniture }: Pick<DeliveryTerms, 'threshold' | 'charge' | 'isFurniture'>,
): DeliveryTerms[] {
  if (!threshold || entries.length === 0) return [];
  const worth = entries.reduce((sum, { totalPrice }) => sum + (totalPrice?.value ?? 0), 0);
  return [{ isFurniture, threshold, charge, missing: Math.max(0, roundAmount(threshold - worth)) }];
}
