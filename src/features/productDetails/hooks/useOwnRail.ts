/*
 * Copies the store's rail into a ref while productOfRails equals the subject and the rail has
 * products. It returns the ref, so the rail stays when the store moves on to another product or
 * empties its list.
 */
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';

/** Keeps a page's rail, because the store holds those of one product only. */
export function useOwnRail(
  read: (state: RootState) => ProductRecommendations | null,
  subject: string,
): ProductRecommendations | null {
  const isOwn = useSelector(RecommendationSelector.productOfRails) === subject;
  const held = useSelector(read);
  const rail = useRef<ProductRecommendations>(null);
  if (isOwn && held?.products.length) rail.current = held;
  return rail.current;
}
