import type { Judgement } from '@/components/product/PurchaseReviewSheet';
import type { OwnReview } from '../models/OwnReview';
import { CustomerCareRepository } from './CustomerCareRepository';

/** Codes match when one continues the other: "A123" has the review of "A123_01". */
export const isSameProduct = (code: string, reviewed = ''): boolean =>
  reviewed === code || reviewed.startsWith(`${code}_`);

const isAbout = ({ product, rating }: OwnReview, judgement: Judgement): boolean =>
  rating === judgement.rating &&
  [product?.id, product?.code].some((reviewed) => isSameProduct(judgement.code, reviewed));

/**
 * Sends each review only once. After a lost answer it may have arrived, so the shopper's stored reviews are checked
 * after a failure and before the next try.
 */
export function reviewsOnce(save: (judgements: Judgement[]) => Promise<readonly string[]>) {
  /** The reviews from before the first try. */
  let earlier: Set<string> | undefined;

  async function missing(judgements: Judgement[]): Promise<Judgement[]> {
    const held = await CustomerCareRepository.getReviews().catch(() => undefined);
    if (!held) return judgements;
    earlier ??= new Set(held.map(({ id }) => id));
    const arrived = held.filter(({ id }) => !earlier?.has(id));
    return judgements.filter((judgement) => !arrived.some((review) => isAbout(review, judgement)));
  }

  /** Resolves to the codes of those that have not arrived. */
  return async (judgements: Judgement[]): Promise<readonly string[]> => {
    const open = await missing(judgements);
    const failed = open.length > 0 ? await save(open) : [];
    const left = failed.length > 0 ? await missing(open.filter(({ code }) => failed.includes(code))) : [];
    if (left.length === 0) earlier = undefined;
    return left.map(({ code }) => code);
  };
}
