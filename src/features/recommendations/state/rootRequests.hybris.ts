/*
 * Turns two Hybris requests, basket rails and products from abroad, into calls to the engine and
 * then into store actions. An answer for the basket comes in two shapes, a single rail or a set of
 * actions, and is brought into one form before it is stored. In that form null clears a rail,
 * whereas a missing `youMayAlsoLike` leaves the shown one alone.
 */
import { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import type { BasketEntry } from '@/features/experiments/services/cartLines';
import type { RailAnswer } from '@/features/experiments/services/Engine';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import type { ForeignProduct } from '@/features/experiments/services/railRequests';
import { findExperienceAction } from '@/features/experiments/state/decisions';
import { engineRequest, type Row } from '@/features/experiments/state/engineRequest';
import { basketCodeOf, RailActions, thresholdOf } from '@/features/experiments/state/RailActions';
import { ABTestSlotNode, RecommendationTypes } from '@/features/experiments/vocabulary';
import { railOfKind } from './rails';

const {
  fetchInternationalShipping,
  getFreeShippingRecProductsForBasketDone,
  getYouMayAlsoLikeProductsForBasket,
  getYouMayAlsoLikeProductsForBasketDone,
  setInternationalShippingDone,
  updateInternationalShippingStatus,
} = RailActions;
const { FREE_SHIPPING, INTERNATIONAL_SHIPPING, YOU_MAY_ALSO_LIKE } = RecommendationTypes;

type Rail = ProductRecommendations | null;

interface BasketRails {
  isInternational: boolean;
  /**
   * Null when the answer has none; there is no "unchanged" here, so the rail is written with every
   * answer.
   */
  freeShipping: Rail;
  /** When missing, the shown rail stays. */
  youMayAlsoLike?: Rail;
}

/** An engine that has a single rail for baskets answers with that rail. */
function basketRails(answer: RailAnswer): BasketRails {
  // Tells the two shapes apart at run time, which is why the class is imported as a value and not
  // just as a type.
  if (answer instanceof ProductRecommendations) {
    return { isInternational: false, freeShipping: null, youMayAlsoLike: answer };
  }
  // The first two are set by every answer, so that a basket with free delivery loses its rail for reaching it.
  return {
    isInternational: findExperienceAction(ABTestSlotNode.INTERNATIONAL_SHIPPING, answer)?.visible ?? false,
    freeShipping: railOfKind(answer, { kind: FREE_SHIPPING, title: 'freeShippingRail' }) ?? null,
    youMayAlsoLike: railOfKind(answer, { kind: YOU_MAY_ALSO_LIKE, title: 'youMayAlsoLike' }),
  };
}

/** Requests to the engine that only this root makes, or makes differently. */
export const rootRequests: Row[] = [
  engineRequest<BasketEntry[], BasketRails, RailAnswer>({
    request: getYouMayAlsoLikeProductsForBasket,
    name: 'Rails of the basket',
    // Takes the engine from the service at the time of sending, and the threshold from the action,
    // since the entries do not carry it.
    send: (entries, action) =>
      RecommendationsService.engine.getYouMayAlsoLikeProductsForBasketScreen(entries, thresholdOf(action)),
    read: basketRails,
    // With null for `youMayAlsoLike` the old rail is cleared; leaving the member out would keep it
    // on screen.
    off: () => ({ isInternational: false, freeShipping: null, youMayAlsoLike: null }),
    // Sends three actions, or two when `youMayAlsoLike` is undefined. Both rail actions carry the
    // basket code of the request.
    store: ({ isInternational, freeShipping, youMayAlsoLike }, _lines, action) => [
      updateInternationalShippingStatus(isInternational),
      ...(youMayAlsoLike === undefined
        ? []
        : [getYouMayAlsoLikeProductsForBasketDone(youMayAlsoLike, basketCodeOf(action))]),
      getFreeShippingRecProductsForBasketDone(freeShipping, basketCodeOf(action)),
    ],
  }),
  engineRequest<ForeignProduct, ProductRecommendations[]>({
    request: fetchInternationalShipping,
    name: 'Products from abroad',
    send: (product) => RecommendationsService.engine.getProductsFromAbroad(product),
    read(answer) {
      const rail = railOfKind(answer, { kind: INTERNATIONAL_SHIPPING, title: 'internationalShipping' });
      // A list of one or none, so a missing rail is stored as an empty list and replaces earlier
      // products.
      return rail ? [rail] : [];
    },
    off: () => [],
    store: (rails) => [setInternationalShippingDone(rails)],
  }),
];
