import type { MonetateResponse } from './MonetateResponse';
import type { ProductRecommendations } from './ProductRecommendations';

/** Monetate answers with decisions, the other engine with the finished rail. */
export type RailAnswer = MonetateResponse | ProductRecommendations;
