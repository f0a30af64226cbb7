/** Effects of an order on its buyer's membership, as far as the back end has told them. */
export interface MembershipAfterOrder {
  tier: string;
  /** Empty for members in the highest tier. */
  nextTier: string;
  /** Qualifying purchases including this order: those made, and those still needed to rise or to keep the tier. */
  processed: number;
  pending: number;
  /** Day of the next evaluation of the tier. */
  evaluatedAt: string;
  /** True for holders of the bank's card, which keeps the tier. */
  isCardHolder: boolean;
  /** Order value from which a purchase qualifies. */
  threshold: number;
  isQualifying: boolean;
  points: number;
  /** Points that the tier adds. */
  bonus: number;
}
