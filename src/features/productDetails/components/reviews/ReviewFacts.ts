/** Summary of a product's ratings. */
export interface ReviewFacts {
  average: number;
  /** Number of ratings with one star, two stars and so on. */
  stars: readonly number[];
  ratings: number;
  /** More were written than are read here: nobody knows how many. */
  hasMoreReviews?: boolean;
}

export const hasRatings = ({ ratings }: ReviewFacts): boolean => ratings > 0;
