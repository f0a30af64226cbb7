import { useSelector } from 'react-redux';
import type { TierEarnings } from '@/features/product/models/TierEarnings';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import { shopperOf } from '@/store/shopper';
import { useOptionalData } from '@/store/useOptionalData';
import { singleFlight } from '@/utils/singleFlight';

/** Several parts of a page show the points, and share one call. */
const fetchOnce = singleFlight(
  (_subject: string, article: string) => ProductDetailService.getTierEarnings(article),
  (subject) => subject,
);

/** Points for the chosen article, once they are known. */
export function useTierEarnings(article: string): TierEarnings | undefined {
  const shopper = useSelector(shopperOf);
  return useOptionalData((subject) => fetchOnce(subject, article), article && `${article} ${shopper}`);
}
