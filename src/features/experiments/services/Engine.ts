import type { RailAnswer } from '../models/RailAnswer';
import type { MonetateService } from './MonetateService';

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
