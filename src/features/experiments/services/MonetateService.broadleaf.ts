import { getEngineUserId } from '@/features/analytics/services/engineUserId';
import type { MonetateResponse } from '../models/MonetateResponse';
import { ActionTypes } from '../vocabulary';
import { getMonetateResponse, opening } from './askEngine';
import { type DecidedRail, MonetateUtils } from './broadleaf/MonetateUtils';
import { trackManagedImpressionForBloomreachExperience } from './broadleaf/managedImpression';
import type { BasketEntry } from './cartLines';
import type { CustomVariable } from './customVariables';
import { experienceRequests } from './experienceRequests';
import { railRequests } from './railRequests';
import { shopperRecords } from './shopperRecords';

export interface PageRequest {
  pageID: string;
  /** The page's place in the shop. */
  url?: string;
  customVariables?: readonly CustomVariable[];
}

type Upsell = Record<string, { isVariant: boolean; action: DecidedRail }>;

/** Every question to the personalisation engine is one request. */
export const MonetateService = {
  getUserId: getEngineUserId,
  ...railRequests,
  ...experienceRequests,
  ...shopperRecords,

  /** The rail under its own name; nothing when there is none. */
  async getUpsellRecommendation(entries: BasketEntry[], threshold?: number): Promise<Upsell> {
    const { actions } = await railRequests.getUpsellRecommendation(entries, threshold);
    const action = actions.find(({ actionType }) => actionType === ActionTypes.RECOMMENDATION);
    if (!action) return {};
    const rail = MonetateUtils.getProductRecommendation(action);
    return { [rail.slotNodeId]: { isVariant: rail.isVariant, action: rail } };
  },
  async genericCallPageExperince({ pageID, url, customVariables }: PageRequest): Promise<MonetateResponse> {
    const variables = MonetateUtils.getCustomVariablesEvent(customVariables);
    const answer = await getMonetateResponse([...opening(pageID, { url }), variables]);
    trackManagedImpressionForBloomreachExperience();
    return answer;
  },
};
