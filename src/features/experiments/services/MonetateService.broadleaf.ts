import { getEngineUserId } from '@/features/analytics/services/engineUserId';
import type { MonetateResponse } from '../models/MonetateResponse';
import type { ProductRecommendations } from '../models/ProductRecommendations';
import { ActionTypes } from '../vocabulary';
import { getMonetateResponse, openingEvents } from './askEngine';
import { trackManagedImpressionForBloomreachExperience } from './broadleaf/managedImpression';
import { buildRecommendationRail } from './buildRail';
import type { BasketEntry } from './cartLines';
import { type CustomVariable, getCommonCustomVariables } from './customVariables';
import { engineEvents } from './engineEvents';
import { experienceRequests } from './experienceRequests';
import { railRequests } from './railRequests';
import { shopperRecords } from './shopperRecords';

export interface PageRequest {
  pageID: string;
  /** The page's path in the shop, such as "/department/women". */
  url?: string;
  customVariables?: readonly CustomVariable[];
}

/** A rail as an entry of a page's decisions. */
type DecidedRail = ProductRecommendations & { isVariant: boolean; slotNodeId: string };
type Upsell = Record<string, { isVariant: boolean; action: DecidedRail }>;

/** The requests to the personalisation engine. */
export const MonetateService = {
  getUserId: getEngineUserId,
  ...railRequests,
  ...experienceRequests,
  ...shopperRecords,

  /** The rail by its slot id; an empty object when there is none. */
  async getUpsellRecommendation(entries: BasketEntry[], threshold?: number): Promise<Upsell> {
    const { actions } = await railRequests.getUpsellRecommendation(entries, threshold);
    const action = actions.find(({ actionType }) => actionType === ActionTypes.RECOMMENDATION);
    if (!action) return {};
    const { component: slotNodeId, isControl } = action;
    const isVariant = !isControl;
    const rail = Object.assign(buildRecommendationRail(action, '', slotNodeId), { isVariant, slotNodeId });
    return { [slotNodeId]: { isVariant, action: rail } };
  },
  async genericCallPageExperience({ pageID, url, customVariables }: PageRequest): Promise<MonetateResponse> {
    const variables = engineEvents.getCustomVariablesEvent(customVariables, getCommonCustomVariables());
    const answer = await getMonetateResponse([...openingEvents(pageID, { url }), variables]);
    trackManagedImpressionForBloomreachExperience();
    return answer;
  },
};
