import { getEngineUserId } from '@/features/analytics/services/engineUserId';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import type { MonetateResponse } from '../models/MonetateResponse';
import { ExperimentActions } from '../state/ExperimentActions';
import { ExperimentSelector } from '../state/ExperimentSelector';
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
  const id = ExperimentSelector.bloomreachManagedExpReqId(getState());
  if (!id || ExperimentSelector.isBloomreachManagedSessionTracked(getState())) return;
  reportToEngine(() => [engineEvents.sendManagedImpressionsEvent([id])]);
  dispatch(ExperimentActions.setBloomreachManagedImpressionTracked(true));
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
