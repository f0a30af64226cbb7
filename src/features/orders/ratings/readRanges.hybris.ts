/*
 * Turns the Hybris answer into score ranges, each with its tree of reasons. Missing lists become
 * empty and missing limits become 0.
 */
import type { RatingRange, RatingReason } from './RatingRange';

interface Reason {
  code?: string;
  name?: string;
  subcategories?: Reason[];
}
interface Answer {
  infos?: { heading?: string; fromRange?: number; toRange?: number; categories?: Reason[] }[];
}

/**
 * The answer has no ids, so the code serves as both. Calls itself for nested reasons, and respells
 * `subcategories`.
 */
const reasonOf = ({ code = '', name = '', subcategories = [] }: Reason): RatingReason => ({
  id: code,
  code,
  name,
  subCategories: subcategories.map(reasonOf),
});

/** Hybris lists ranges of scores, each with its reasons. */
export const readRanges = ({ infos = [] }: Answer): RatingRange[] =>
  infos.map(({ heading = '', fromRange = 0, toRange = 0, categories = [] }) => ({
    from: fromRange,
    to: toRange,
    heading,
    categories: categories.map(reasonOf),
  }));
