import { useSelector } from 'react-redux';
import type { TierEarnings } from '@/features/product/models/TierEarnings';
import { fetchTierEarnings } from '@/features/product/services/tierEarnings';
import { shopperOf } from '@/store/shopper';
import { useAnswerFor } from '@/store/useAnswerFor';

/** Points for the chosen article; nothing until they are known, or where there are none. */
export function useTierEarnings(article: string): TierEarnings | undefined {
  const shopper = useSelector(shopperOf);
  const earnings = useAnswerFor('What a product earns', article && `${article} ${shopper}`, () =>
    fetchTierEarnings(article),
  );
  return earnings?.tiers.some(({ points }) => points > 0) ? earnings : undefined;
}
