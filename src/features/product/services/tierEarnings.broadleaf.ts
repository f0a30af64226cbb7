import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import type { TierEarnings } from '../models/TierEarnings';

interface Item {
  basePoints?: number;
  bonusPoints?: number;
  totalPoints?: number;
  loyaltyPoints?: number;
  tierName?: string;
  bonusPercent?: number;
  cbccPointsForUser?: number;
}

export async function fetchTierEarnings(sku: string): Promise<TierEarnings> {
  const items = await BLBrowseClient.get<Item[]>(
    `api/loyalty/products/${encodeURIComponent(sku)}/earnings`,
    undefined,
    {
      apiName: callNames.loyalty.getTierEarningsPdp,
      headers: { ...blHeaders.context(), ...blHeaders.priceContext() },
    },
  );
  return {
    cardPoints: items[0]?.cbccPointsForUser ?? 0,
    tiers: items.map((item) => ({
      tierName: item.tierName ?? '',
      points: item.totalPoints || item.loyaltyPoints || 0,
      basePoints: item.basePoints ?? 0,
      bonusPoints: item.bonusPoints ?? 0,
      bonusPercent: item.bonusPercent ?? 0,
    })),
  };
}
