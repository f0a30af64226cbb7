import { CommerceClient } from '@/api/CommerceClient';
import { callNames } from '@/api/callNames';
import { readModel } from '@/models/model';
import { TierEarnings } from '../models/TierEarnings';
import { productPath } from './productCalls';

export async function fetchTierEarnings(code: string): Promise<TierEarnings> {
  const answer = await CommerceClient.get(productPath(code, '/ovantiEarnings', 'v3'), undefined, {
    apiName: callNames.loyalty.getTierEarningsPdp,
  });
  return readModel(TierEarnings, answer);
}
