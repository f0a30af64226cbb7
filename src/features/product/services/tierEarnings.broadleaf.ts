import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { readModels } from '@/models/model';
import { TierEarning, type TierEarnings } from '../models/TierEarnings';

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
  const tiers = readModels(TierEarning, answer);
  return { tiers, cardPoints: tiers[0]?.cbccPointsForUser ?? 0 };
}
