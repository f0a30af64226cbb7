import { model, number } from './model';

/** How many reviews gave how many stars. The back end spells its keys like this. */
export class ReviewSummary extends model('ReviewSummary', {
  oneStartRatingCount: number(),
  twoStartRatingCount: number(),
  threeStartRatingCount: number(),
  fourStartRatingCount: number(),
  fiveStartRatingCount: number(),
  totalReview: number(),
}) {}
