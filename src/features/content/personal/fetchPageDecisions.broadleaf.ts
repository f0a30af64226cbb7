import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { MonetateService } from '@/features/experiments/services/MonetateService';
import type { HomeRequest } from '@/features/experiments/services/railRequests';
import { Pages } from '@/features/experiments/vocabulary';
import { railNameOf } from './targetedRail';

/** Asks for all decisions about the page in one call. */
export const fetchPageDecisions = ({ department, strategies }: HomeRequest): Promise<MonetateResponse> =>
  MonetateService.genericCallPageExperience({
    pageID: Pages.HOME,
    url: department && `/department/${department}`,
    customVariables: [
      ...strategies.map((strategy) => ({ variable: railNameOf(strategy), value: strategy })),
      { variable: 'department', value: department || 'cross' },
    ],
  });
