/** Points for a product in one tier of the loyalty programme. */
interface TierEarning {
  tierName: string;
  points: number;
  basePoints: number;
  /** Points of the tier, on top of the base points. */
  bonusPoints: number;
  bonusPercent: number;
}

/** Points for a product, tier by tier. */
export interface TierEarnings {
  tiers: TierEarning[];
  /** Additional points for holders of the bank's card. */
  cardPoints: number;
}
