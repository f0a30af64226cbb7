import type { Judgement } from '@/components/product/PurchaseReviewSheet';
import { pollUntil } from '@/utils/pollUntil';
import type { OwnReview } from '../models/OwnReview';
import { CustomerCareRepository } from './CustomerCareRepository';

/** Codes match when one continues the other: "A123" has the review of "A123_01". */
export const isReviewOf = (code: string, reviewed = ''): boolean =>
  reviewed === code || reviewed.startsWith(`${code}_`);

const isAbout = ({ product, rating }: OwnReview, judgement: Judgement): boolean =>
  rating === judgement.rating &&
  [product?.id, product?.code].some((reviewed) => isReviewOf(judgement.code, reviewed));

/**
 * Sends each review only once. One that seemed to fail may have arrived, so from then on the shopper's stored reviews
 * are checked before the next try.
 */
export function reviewsOnce(save: (judgements: Judgement[]) => Promise<readonly string[]>) {
  let hasFailed = false;

  async function readMissing(judgements: Judgement[]): Promise<Judgement[]> {
    const storedReviews = await CustomerCareRepository.getReviews();
    return judgements.filter((judgement) => !storedReviews.some((review) => isAbout(review, judgement)));
  }
  const findMissing = async (judgements: Judgement[], tries = 1): Promise<Judgement[]> =>
    (await pollUntil(
      () => readMissing(judgements),
      ({ length }) => length === 0,
      tries,
    )) ?? judgements;

  /** Resolves to the codes of those that have not arrived. */
  return async (judgements: Judgement[]): Promise<readonly string[]> => {
    const unsent = hasFailed ? await findMissing(judgements) : judgements;
    const failedCodes = unsent.length > 0 ? await save(unsent) : [];
    const failed = unsent.filter(({ code }) => failedCodes.includes(code));
    // They are looked for twice, because the first answer may be from before.
    const stillMissing = failed.length > 0 ? await findMissing(failed, 2) : [];
    hasFailed = stillMissing.length > 0;
    return stillMissing.map(({ code }) => code);
  };
}
