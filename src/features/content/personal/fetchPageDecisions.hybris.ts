import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import type { PersonalPageRequest } from './PersonalPageRequest';

/** The engine learns which products the page shows already. */
export const fetchPageDecisions = ({
  department,
  codes,
  strategies,
}: PersonalPageRequest): Promise<MonetateResponse> =>
  RecommendationsService.engine.getYouMayAlsoLikeProductsForHomeScreen(
    [{ departmentId: department }, ...codes.map((code) => ({ code }))],
    strategies.map((strategy) => ({ strategy })),
  );
