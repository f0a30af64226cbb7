/** What a product earns in one tier of the loyalty programme. */
interface TierEarning {
  tierName: string;
  points: number;
  basePoints: number;
  /** For the tier, above the base points. */
  bonusPoints: number;
  bonusPercent: number;
}

/** What a product earns, tier by tier. */
export interface TierEarnings {
  tiers: TierEarning[];
  /** What the bank's card adds for this shopper. */
  cardPoints: number;
}
