import { CommerceClient } from '@/api/CommerceClient';
import { callNames } from '@/api/callNames';
import { ObjectMapper } from '@/models/ObjectMapper';
import { TierEarnings } from '../models/TierEarnings';
import { productPath } from './productCalls';

export async function fetchTierEarnings(code: string): Promise<TierEarnings> {
  const answer = await CommerceClient.get(productPath(code, '/ovantiEarnings', 'v3'), undefined, {
    apiName: callNames.loyalty.getTierEarningsPdp,
  });
  return ObjectMapper.deserialize(TierEarnings, answer);
}
