/** What an order means for its buyer's membership, as far as the back end has told it. */
export interface OrderStanding {
  tier: string;
  /** None for whoever has the highest, or can only keep what there is. */
  nextTier: string;
  /** Purchases that count: made, and missing for the next tier or to keep this one. The order is among them. */
  processed: number;
  pending: number;
  /** By when. */
  evaluatedAt: string;
  /** Holds the bank's card, which keeps the tier. */
  isCardHolder: boolean;
  /** From which worth on an order counts. */
  threshold: number;
  isQualifying: boolean;
  points: number;
  /** What the tier adds to them. */
  bonus: number;
  email: string;
}
