import type { Judgement } from '@/components/product/PurchaseReviewSheet';

export interface ReviewService {
  /** What the shopper has said of products before. */
  before: (order: string) => Promise<{ code: string; rating: number }[]>;
  /** Resolves to the codes of those that the back end has not taken. */
  save: (order: string, judgements: Judgement[]) => Promise<readonly string[]>;
}

/** One product's code stands for the other's where it only goes on: "A123" has the review of "A123_01". */
export const isSameProduct = (code: string, reviewed: string): boolean =>
  reviewed === code || reviewed.startsWith(`${code}_`);
