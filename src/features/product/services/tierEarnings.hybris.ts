import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import type { TierEarnings } from '../models/TierEarnings';

interface Item {
  loyaltyBasePoints?: number;
  loyaltyBonusPoints?: number;
  loyaltyPoints?: number;
  tierName?: string;
  bonusPercent?: number;
}

interface Answer {
  cbccPointsForUser?: number;
  loyaltyPointsDataForTier?: Item[];
}

export async function fetchTierEarnings(code: string): Promise<TierEarnings> {
  const { cbccPointsForUser = 0, loyaltyPointsDataForTier = [] } = await CommerceClient.get<Answer>(
    CommonService.sitePath(`products/${encodeURIComponent(code)}/ovantiEarnings`, 'v3'),
    undefined,
    { apiName: callNames.loyalty.getTierEarningsPdp },
  );
  return {
    cardPoints: cbccPointsForUser,
    tiers: loyaltyPointsDataForTier.map((item) => ({
      tierName: item.tierName ?? '',
      points: item.loyaltyPoints ?? 0,
      basePoints: item.loyaltyBasePoints ?? 0,
      bonusPoints: item.loyaltyBonusPoints ?? 0,
      bonusPercent: item.bonusPercent ?? 0,
    })),
  };
}
