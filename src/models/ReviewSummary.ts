import { model, number } from './model';

/** Number of reviews for each number of stars. The keys have the back end's spelling. */
export class ReviewSummary extends model('ReviewSummary', {
  oneStartRatingCount: number(),
  twoStartRatingCount: number(),
  threeStartRatingCount: number(),
  fourStartRatingCount: number(),
  fiveStartRatingCount: number(),
  totalReview: number(),
}) {}
