import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { list, model, number, text } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { TierEarnings } from '../models/TierEarnings';

class TierPoints extends model('loyaltyPointsDataForTier', {
  tierName: text(),
  loyaltyPoints: number(),
  loyaltyBasePoints: number(),
  loyaltyBonusPoints: number(),
  bonusPercent: number(),
}) {}

class OvantiEarnings extends model('ovantiEarnings', {
  cbccPointsForUser: number(),
  loyaltyPointsDataForTier: list(() => TierPoints),
}) {}

export async function fetchTierEarnings(code: string): Promise<TierEarnings> {
  const answer = await CommerceClient.get(
    CommonService.sitePath(`products/${encodeURIComponent(code)}/ovantiEarnings`, 'v3'),
    undefined,
    { apiName: callNames.loyalty.getTierEarningsPdp },
  );
  const { cbccPointsForUser, loyaltyPointsDataForTier } = ObjectMapper.deserialize(OvantiEarnings, answer);
  return {
    cardPoints: cbccPointsForUser,
    tiers: loyaltyPointsDataForTier.map((item) => ({
      tierName: item.tierName,
      points: item.loyaltyPoints,
      basePoints: item.loyaltyBasePoints,
      bonusPoints: item.loyaltyBonusPoints,
      bonusPercent: item.bonusPercent,
    })),
  };
}
