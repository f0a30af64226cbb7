/*
 * Describes the basket's requests to the engine as rows: rails that fill the basket up, an upsell
 * rail and products from abroad. In each row ask sends the payload, read reduces the answer to a
 * plain value, and store turns that value into actions. The value under off has the same shape as
 * the one from read, so store handles both alike. Throughout, null or an empty list clears what is
 * shown.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import type { BasketEntry } from '@/features/experiments/services/cartLines';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import type { ForeignProduct } from '@/features/experiments/services/railRequests';
import { findExperienceAction } from '@/features/experiments/state/decisions';
import { question, type Row } from '@/features/experiments/state/question';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { ABTestSlotNode, RecommendationTypes } from '@/features/experiments/vocabulary';
import { railOfKind } from '../rails';

const {
  fetchInternationalShipping,
  getFreeShippingRecProductsForBasketDone,
  getUpsellRecommendationDone,
  getUpsellRecommendationRail,
  getYouMayAlsoLikeProductsForBasket,
  getYouMayAlsoLikeProductsForBasketDone,
  setInternationalShippingDone,
  updateInternationalShippingStatus,
} = RecommendationActions;
const { FREE_SHIPPING, INTERNATIONAL_SHIPPING, UPSELL_RECOMMENDATION, YOU_MAY_ALSO_LIKE } =
  RecommendationTypes;

/**
 * Null means that there is no rail to show, and storing it removes an earlier one.
 */
type Rail = ProductRecommendations | null;

interface BasketRails {
  isInternational: boolean;
  freeShipping: Rail;
  /** Not there: the shown one stays. */
  youMayAlsoLike?: Rail;
}

/** What is missing to free delivery, or to an offer, stands beside the entries. */
const thresholdOf = ({ threshold }: UnknownAction) => threshold as number | undefined;

export const basketTable: Row[] = [
  question<BasketEntry[], BasketRails>({
    request: getYouMayAlsoLikeProductsForBasket,
    name: 'Rails of the basket',
    // The threshold travels on the action itself and not in the payload. It is undefined when the
    // caller gave none.
    ask: (entries, action) =>
      RecommendationsService.engine.getYouMayAlsoLikeProductsForBasketScreen(entries, thresholdOf(action)),
    // A basket that ships free by now must not be told to grow: these two follow every answer.
    read: (answer) => ({
      isInternational: findExperienceAction(ABTestSlotNode.INTERNATIONAL_SHIPPING, answer)?.visible ?? false,
      freeShipping: railOfKind(answer, { kind: FREE_SHIPPING, title: 'freeShippingRail' }) ?? null,
      youMayAlsoLike: railOfKind(answer, { kind: YOU_MAY_ALSO_LIKE, title: 'youMayAlsoLike' }),
    }),
    // Null for youMayAlsoLike, unlike undefined, does reach the store and removes the shown rail.
    off: () => ({ isInternational: false, freeShipping: null, youMayAlsoLike: null }),
    // An answer without a "you may also like" rail yields two actions, and the value from off
    // yields three. Turning undefined into null here would empty that rail whenever an answer
    // lacks it.
    store: ({ isInternational, freeShipping, youMayAlsoLike }) => [
      updateInternationalShippingStatus(isInternational),
      ...(youMayAlsoLike === undefined ? [] : [getYouMayAlsoLikeProductsForBasketDone(youMayAlsoLike)]),
      getFreeShippingRecProductsForBasketDone(freeShipping),
    ],
  }),
  question<BasketEntry[], Rail>({
    request: getUpsellRecommendationRail,
    name: 'Upsell rail',
    ask: (entries, action) =>
      RecommendationsService.engine.getUpsellRecommendation(entries, thresholdOf(action)),
    // Borrows the heading of the "you may also like" rail, while the kind decides which rail is
    // taken. A missing rail becomes null, so an upsell for earlier entries doesn't stay.
    read: (answer) => railOfKind(answer, { kind: UPSELL_RECOMMENDATION, title: 'youMayAlsoLike' }) ?? null,
    off: () => null,
    store: (rail) => [getUpsellRecommendationDone(rail)],
  }),
  question<ForeignProduct, ProductRecommendations[]>({
    request: fetchInternationalShipping,
    name: 'Products from abroad',
    ask: (product) => RecommendationsService.engine.getInternationalShipping(product),
    read(answer) {
      // The store takes a list here, so the one rail is wrapped, and a missing rail gives an empty
      // list.
      const rail = railOfKind(answer, { kind: INTERNATIONAL_SHIPPING, title: 'internationalShipping' });
      return rail ? [rail] : [];
    },
    off: () => [],
    store: (rails) => [setInternationalShippingDone(rails)],
  }),
];
