/*
 * Passes the store's rail to useLastValue only if it belongs to the subject and has products.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { useLastValue } from './useLastValue';

/** A page's own rail, also while the store holds those of another product. */
export function useRailOfProduct(
  read: (state: RootState) => ProductRecommendations | null,
  subject: string,
  productInStore = RailSelector.productOfRails,
): ProductRecommendations | null {
  const isOwn = useSelector(productInStore) === subject;
  const railInStore = useSelector(read);
  // Null means nothing new, so the kept rail stays; for another subject the result is null until
  // its own rail arrives.
  return useLastValue(subject, isOwn && railInStore?.products.length ? railInStore : null) ?? null;
}
