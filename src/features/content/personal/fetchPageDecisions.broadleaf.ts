import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { MonetateService } from '@/features/experiments/services/MonetateService';
import type { HomeRequest } from '@/features/experiments/services/railRequests';
import { trackExperienceImpression } from '@/features/experiments/state/decisions';
import { ABTestSlotNode, Pages } from '@/features/experiments/vocabulary';
import { railNameOf } from './targetedRail';

/** Asks for all decisions about the page in one call. */
export async function fetchPageDecisions({ department, strategies }: HomeRequest): Promise<MonetateResponse> {
  const answer = await MonetateService.genericCallPageExperience({
    pageID: Pages.HOME,
    url: department && `/department/${department}`,
    customVariables: [
      ...strategies.map((strategy) => ({ variable: railNameOf(strategy), value: strategy })),
      { variable: 'department', value: department || 'cross' },
    ],
  });
  // The checkout's experiment also counts shoppers who never get there, so its view is reported here.
  trackExperienceImpression(ABTestSlotNode.SkipShipping, answer);
  return answer;
}
