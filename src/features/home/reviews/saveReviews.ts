import type { Judgement } from '@/components/product/PurchaseReviewSheet';
import { StoreProviderService } from '@/store/StoreProviderService';
import { HomeActions } from '../state/HomeActions';

/** Resolves to the codes of the products whose reviews have not arrived. */
export const saveReviews = (judgements: readonly Judgement[]): Promise<readonly string[]> =>
  new Promise((resolve) => {
    const reviews = judgements.map(({ code, ...review }) => ({ productCode: code, ...review }));
    const callback = ({ left = judgements.map(({ code }) => code) }: { left?: readonly string[] }) =>
      resolve(left);
    StoreProviderService.getStore().dispatch(HomeActions.saveProductReviews({ reviews, callback }));
  });
