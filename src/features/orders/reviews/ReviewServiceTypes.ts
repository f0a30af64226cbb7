import type { Judgement } from '@/components/product/PurchaseReviewSheet';

export interface ReviewService {
  getReviews: (order: string) => Promise<{ code: string; rating: number }[]>;
  /** Resolves to the codes of products whose reviews were not saved. */
  save: (order: string, judgements: Judgement[]) => Promise<readonly string[]>;
}
