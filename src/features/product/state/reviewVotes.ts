import type { ProductReview } from '@/models/ProductDetail';
import type { ReviewVotes } from './productReducer';

/** Adds the votes since the app's start, because the back end counts them later. */
export const markVotedReviews = (reviews: readonly ProductReview[], votes: ReviewVotes): ProductReview[] =>
  reviews.map((review) => {
    const vote = votes[review.id];
    return vote === undefined
      ? review
      : { ...review, didRespond: true, didFindUseful: vote, didNotFindUseful: !vote };
  });
