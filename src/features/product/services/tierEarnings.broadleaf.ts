import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { model, number, text } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { TierEarnings } from '../models/TierEarnings';

class TierPoints extends model('TierPoints', {
  tierName: text(),
  totalPoints: number(),
  loyaltyPoints: number(),
  basePoints: number(),
  bonusPoints: number(),
  bonusPercent: number(),
  cbccPointsForUser: number(),
}) {}

export async function fetchTierEarnings(sku: string): Promise<TierEarnings> {
  const answer = await BLBrowseClient.get<unknown[]>(
    `api/loyalty/products/${encodeURIComponent(sku)}/earnings`,
    undefined,
    {
      apiName: callNames.loyalty.getTierEarningsPdp,
      headers: { ...blHeaders.context(), ...blHeaders.priceContext() },
      expects: 'list',
    },
  );
  const items = ObjectMapper.deserializeArray(TierPoints, answer);
  return {
    cardPoints: items[0]?.cbccPointsForUser ?? 0,
    tiers: items.map((item) => ({
      tierName: item.tierName,
      points: item.totalPoints || item.loyaltyPoints,
      basePoints: item.basePoints,
      bonusPoints: item.bonusPoints,
      bonusPercent: item.bonusPercent,
    })),
  };
}
