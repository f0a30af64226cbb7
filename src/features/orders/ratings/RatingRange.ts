/** A reason that shoppers can give for a score. */
export interface RatingReason {
  id: string;
  code: string;
  name: string;
  subCategories: RatingReason[];
}

/** Questions for a range of scores. */
export interface RatingRange {
  from: number;
  to: number;
  heading: string;
  categories: RatingReason[];
}

/** Both ends belong to a range; where two hold a score, the first counts. */
export const rangeOf = (ranges: readonly RatingRange[], score: number): RatingRange | undefined =>
  ranges.find(({ from, to }) => from <= score && score <= to);
