import { useSelector } from 'react-redux';
import type { TierEarnings } from '@/features/product/models/TierEarnings';
import { fetchTierEarnings } from '@/features/product/services/tierEarnings';
import { shopperOf } from '@/store/shopper';
import { useOptionalData } from '@/store/useOptionalData';
import { singleFlight } from '@/utils/singleFlight';

/** Several parts of a page show the points, and share one call. */
const fetchOnce = singleFlight(
  (_subject: string, article: string) => fetchTierEarnings(article),
  (subject) => subject,
);

/** Points for the chosen article: undefined until they are known, and null where there are none. */
export function useTierEarnings(article: string): TierEarnings | null | undefined {
  const shopper = useSelector(shopperOf);
  const earnings = useOptionalData(
    (subject) => fetchOnce(subject, article),
    article && `${article} ${shopper}`,
  );
  return earnings?.tiers.every(({ points }) => points <= 0) ? null : earnings;
}
