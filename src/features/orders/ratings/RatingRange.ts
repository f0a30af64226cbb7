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

/** Ranges include both ends. The first one with the score counts. */
export const rangeOf = (ranges: readonly RatingRange[], score: number): RatingRange | undefined =>
  ranges.find(({ from, to }) => from <= score && score <= to);
