import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import type { PageQuestion } from './PageQuestion';

/** The engine learns which products the page shows already. */
export const askAboutPage = ({ department, codes, strategies }: PageQuestion): Promise<MonetateResponse> =>
  RecommendationsService.engine.getYouMayAlsoLikeProductsForHomeScreen(
    [{ departmentId: department }, ...codes.map((code) => ({ code }))],
    strategies.map((strategy) => ({ strategy })),
  );
