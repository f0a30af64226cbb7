import type { TierEarnings } from '@/features/product/models/TierEarnings';
import { fetchTierEarnings } from '@/features/product/services/tierEarnings';
import { useAnswerFor } from './useAnswerFor';

/** What the chosen article earns; nothing while that is not known, or where nothing is earned. */
export function useTierEarnings(article: string): TierEarnings | undefined {
  const earnings = useAnswerFor('What a product earns', article, fetchTierEarnings);
  return earnings?.tiers.some(({ points }) => points > 0) ? earnings : undefined;
}
