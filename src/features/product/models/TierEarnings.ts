import { list, model, number, text } from '@/models/model';

/** Points for a product in one tier of the loyalty programme. */
export class TierEarning extends model('TierEarning', {
  tierName: text(),
  loyaltyPoints: number(),
  /** The same points, where Broadleaf sends them under this name. */
  totalPoints: number(),
  basePoints: number().or('loyaltyBasePoints'),
  /** Points of the tier, on top of the base points. */
  bonusPoints: number().or('loyaltyBonusPoints'),
  bonusPercent: number(),
  /** Broadleaf sends them with each tier. */
  cbccPointsForUser: number(),
}) {
  get points(): number {
    return this.totalPoints || this.loyaltyPoints;
  }
}

/** Points for a product, tier by tier. */
export class TierEarnings extends model('TierEarnings', {
  tiers: list(() => TierEarning).key('loyaltyPointsDataForTier'),
  /** Additional points for holders of the bank's card. */
  cardPoints: number().key('cbccPointsForUser'),
}) {}
