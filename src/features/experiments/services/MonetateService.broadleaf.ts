import { getEngineUserId } from '@/features/analytics/services/installationIds';
import type { MonetateResponse } from '../models/MonetateResponse';
import { managedSession } from '../state/managedSession';
import { getMonetateResponse, openingEvents, reportToEngine } from './askEngine';
import { type CustomVariable, getPageExperienceVariables } from './customVariables';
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

/** Reports to the engine once that the shopper has used the search engine that it chose. */
function reportBloomreachImpression(): void {
  const { impressionId } = managedSession;
  if (!impressionId) return;
  managedSession.impressionId = '';
  reportToEngine(() => [engineEvents.sendManagedImpressionsEvent([impressionId])]);
}

/** The requests to the personalisation engine. */
export const MonetateService = {
  getUserId: getEngineUserId,
  ...railRequests,
  ...experienceRequests,
  ...shopperRecords,

  async genericCallPageExperience({ pageID, url, customVariables }: PageRequest): Promise<MonetateResponse> {
    const variables = engineEvents.getCustomVariablesEvent(customVariables, getPageExperienceVariables());
    const answer = await getMonetateResponse([...openingEvents(pageID, { url }), variables]);
    reportBloomreachImpression();
    return answer;
  },
};
