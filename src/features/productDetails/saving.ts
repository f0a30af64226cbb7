import { roundAmount } from '@/utils/money';

/** What one saves against the earlier price: nothing when that one was not higher. */
export function savingOf(price: number, wasPrice: number): { amount: number; percent: number } {
  if (!(wasPrice > price) || price <= 0) return { amount: 0, percent: 0 };
  return { amount: roundAmount(wasPrice - price), percent: Math.round((1 - price / wasPrice) * 100) };
}
