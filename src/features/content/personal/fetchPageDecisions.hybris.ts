import type { MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import type { HomeRequest } from '@/features/experiments/services/railRequests';

export const fetchPageDecisions = (request: HomeRequest): Promise<MonetateResponse> =>
  RecommendationsService.engine.getYouMayAlsoLikeProductsForHomeScreen(request);
