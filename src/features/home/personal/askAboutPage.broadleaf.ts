import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { MonetateService } from '@/features/experiments/services/MonetateService';
import { Pages } from '@/features/experiments/vocabulary';
import type { PageQuestion } from './PageQuestion';
import { railNameOf } from './targetedRail';

/** One call for all that the engine has decided about the page. */
export const askAboutPage = ({ department, strategies }: PageQuestion): Promise<MonetateResponse> =>
  MonetateService.genericCallPageExperince({
    pageID: Pages.HOME,
    customVariables: [
      ...strategies.map((strategy) => ({ variable: railNameOf(strategy), value: strategy })),
      { variable: 'department', value: department || 'cross' },
    ],
  });
