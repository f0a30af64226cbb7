import type { Judgement } from '@/components/product/PurchaseReviewSheet';
import { answerTo } from '@/store/answerTo';
import { HomeActions } from '../state/HomeActions';

/** Resolves to the codes of the products whose reviews failed. */
export async function saveReviews(judgements: readonly Judgement[]): Promise<readonly string[]> {
  const reviews = judgements.map(({ code, ...review }) => ({ productCode: code, ...review }));
  const { left } = await answerTo<{ left?: readonly string[] }>((callback) =>
    HomeActions.saveProductReviews({ reviews, callback }),
  );
  return left ?? judgements.map(({ code }) => code);
}
