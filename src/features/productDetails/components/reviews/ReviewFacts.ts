/** Summary of a product's ratings. */
export interface ReviewFacts {
  average: number;
  /** Number of ratings with one star, two stars and so on; empty when unknown. */
  stars: readonly number[];
  /** Missing until the shop tells it. */
  ratings?: number;
  /** True when there are more reviews than loaded, in unknown number. */
  hasMoreReviews?: boolean;
}
