import type { MonetateResponse } from '../models/MonetateResponse';
import type { ProductRecommendations } from '../models/ProductRecommendations';
import type { MonetateService } from './MonetateService';

/** Monetate answers with decisions, the other engine with the finished rail. */
export type RailAnswer = MonetateResponse | ProductRecommendations;

type Rails =
  | 'getCustomersViewedProducts'
  | 'getYouMayAlsoLikeProducts'
  | 'getYouMayAlsoLikeProductsForBasketScreen'
  | 'getYouMayAlsoLikeProductsForThankYouScreen';
type Monetate = typeof MonetateService;

/** The requests that every engine can answer. */
export type Engine = Omit<Monetate, Rails> & {
  [Name in Rails]: (...asked: Parameters<Monetate[Name]>) => Promise<RailAnswer>;
};
