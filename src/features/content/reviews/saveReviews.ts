import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import type { Judgement } from '@/components/product/PurchaseReviewSheet';

const save = async ({ code, ...review }: Judgement): Promise<unknown> =>
  CommerceClient.post(
    await CommonService.shopperPath('productreviews'),
    { productCode: code, ...review },
    undefined,
    { apiName: callNames.products.addProductReview },
  );

/** Sends each review by itself. Resolves to the codes of the products whose reviews failed. */
export async function saveReviews(judgements: readonly Judgement[]): Promise<readonly string[]> {
  const results = await Promise.allSettled(judgements.map(save));
  return judgements.flatMap(({ code }, at) => (results[at].status === 'rejected' ? code : []));
}
