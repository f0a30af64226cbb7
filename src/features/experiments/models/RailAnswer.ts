import type { MonetateResponse } from './MonetateResponse';
import type { ProductRecommendations } from './ProductRecommendations';

/** One engine answers with decisions, another with the finished rail. */
export type RailAnswer = MonetateResponse | ProductRecommendations;
