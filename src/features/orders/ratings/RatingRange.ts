import { isHybris } from '@/root';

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

/** Ranges include both ends. Of those with the score, Hybris means the first, and Broadleaf all. */
export function rangeOf(ranges: readonly RatingRange[], score: number): RatingRange | undefined {
  const matchingRanges = ranges.filter(({ from, to }) => from <= score && score <= to);
  const [first] = matchingRanges;
  if (isHybris || !first) return first;
  return { ...first, categories: matchingRanges.flatMap(({ categories }) => categories) };
}
