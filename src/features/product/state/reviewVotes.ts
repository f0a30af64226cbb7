import type { ProductReview } from '@/models/ProductDetail';
import type { ReviewVotes } from './productReducer';

/** Adds the votes since the app's start, because the back end counts them later. */
export const markVotedReviews = (
  reviews: readonly ProductReview[],
  { useful, notUseful }: ReviewVotes,
): ProductReview[] =>
  reviews.map((review) => {
    const didFindUseful = useful.includes(review.id);
    const didNotFindUseful = notUseful.includes(review.id);
    const didRespond = didFindUseful || didNotFindUseful;
    return didRespond ? { ...review, didRespond, didFindUseful, didNotFindUseful } : review;
  });
