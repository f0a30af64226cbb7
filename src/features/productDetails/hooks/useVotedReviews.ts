import { useCallback, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ProductActions } from '@/features/product/state/ProductActions';
import { ProductSelector } from '@/features/product/state/ProductSelector';
import { withVotes } from '@/features/product/state/reviewVotes';
import type { ProductReview } from '@/models/ProductDetail';

/** Reviews with the shopper's votes, and the way to vote. */
export function useVotedReviews(reviews: readonly ProductReview[]) {
  const dispatch = useDispatch();
  const votes = useSelector(ProductSelector.getReviews);
  return {
    reviews: useMemo(() => withVotes(reviews, votes), [reviews, votes]),
    onVote: useCallback(
      (id: string, isUseful: boolean) =>
        void dispatch(ProductActions.updateReviewUsefulness({ id, isUseful })),
      [dispatch],
    ),
  };
}
