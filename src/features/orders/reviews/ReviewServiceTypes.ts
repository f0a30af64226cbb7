import type { Judgement } from '@/components/product/PurchaseReviewSheet';

export interface ReviewService {
  /** The shopper's earlier reviews. */
  before: (order: string) => Promise<{ code: string; rating: number }[]>;
  /** Resolves to the codes of those that the back end has not taken. */
  save: (order: string, judgements: Judgement[]) => Promise<readonly string[]>;
}

/** Codes match when one continues the other: "A123" has the review of "A123_01". */
export const isSameProduct = (code: string, reviewed: string): boolean =>
  reviewed === code || reviewed.startsWith(`${code}_`);
