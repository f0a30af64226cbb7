import { getEngineUserId } from '@/features/analytics/services/engineUserId';
import type { MonetateResponse } from '../models/MonetateResponse';
import { getMonetateResponse, openingEvents } from './askEngine';
import { trackManagedImpressionForBloomreachExperience } from './broadleaf/managedImpression';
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

/** The requests to the personalisation engine. */
export const MonetateService = {
  getUserId: getEngineUserId,
  ...railRequests,
  ...experienceRequests,
  ...shopperRecords,

  async genericCallPageExperience({ pageID, url, customVariables }: PageRequest): Promise<MonetateResponse> {
    const variables = engineEvents.getCustomVariablesEvent(customVariables, getCommonCustomVariables());
    const answer = await getMonetateResponse([...openingEvents(pageID, { url }), variables]);
    trackManagedImpressionForBloomreachExperience();
    return answer;
  },
};
