/*
 * Defines the actions that ask for product rails and social proof and those that carry the results
 * to the store. Rails are turned into plain data by `json` or `writeModel` as the action is
 * created. Rail results and basket requests carry in `meta.subject` the code of what they are
 * about, which lets a late result be matched with the product, order or basket it was asked for.
 */
import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { writeModel } from '@/models/model';
import type { EngineProduct } from '../models/EngineProduct';
import type { ProductRecommendations } from '../models/ProductRecommendations';
import type { BasketEntry } from '../services/cartLines';
import type { ForeignProduct, PlacedOrder } from '../services/railRequests';
import { action, json, PREFIX } from './sliceActions';

/** The result of a rail request, with the product or order that was asked about. */
const railDone = (name: string) =>
  createAction(PREFIX + name, (rail: ProductRecommendations | null, subject?: string) => ({
    payload: json(rail),
    meta: { subject },
  }));

/**
 * Asks for rails about a basket: its lines, the amount missing to a goal, and its code, so that another basket doesn't
 * get them.
 */
const basketRequest = (name: string) => {
  // Computed once, because the same string has to be in each action and on the creator itself.
  const type = PREFIX + name;
  // Built by hand because `threshold` sits beside the payload, not in it. For example, lines with
  // 25 and 'b1' give `payload: lines`, `threshold: 25` and `meta: { subject: 'b1' }`.
  const create = (payload: BasketEntry[], threshold?: number, subject = '') => ({
    type,
    payload,
    threshold,
    meta: { subject },
  });
  // Gives the creator a `type` like those made by `createAction`, so code that reads `type` from a
  // creator can treat both alike.
  return Object.assign(create, { type });
};
/**
 * The inner `ReturnType` is the creator, the outer one the action that it makes.
 */
type BasketRequest = ReturnType<ReturnType<typeof basketRequest>>;

/** The amount that is missing for free delivery or an offer. */
export const thresholdOf = (action: UnknownAction) => (action as BasketRequest).threshold;
/**
 * The cast checks nothing: an action without `meta` makes this throw, while `thresholdOf` just
 * gives undefined for an action without a threshold. Rail results have `meta.subject` too, so
 * their code can be read here as well.
 */
export const basketCodeOf = (action: UnknownAction) => (action as BasketRequest).meta.subject;

/** Demand for one base product. */
export interface ProductProof {
  productId: string;
  count: number;
  lookbackMinutes: number;
  proofType: string;
}

/**
 * Requests and results don't pair up one to one. `getBasketFillersDone`, for instance, has no
 * request of a matching name, and product details ask through `fetchRecommendationsForPDP` but
 * have a result action for each rail. A new rail result should be made with `railDone`, or its
 * subject is lost.
 */
export const RailActions = {
  getCustomersViewedProductsForPDP: action<EngineProduct>('GET_CUSTOMERS_VIEWED_PDP'),
  getCustomersViewedProductsForPDPDone: railDone('GET_CUSTOMERS_VIEWED_PDP_DONE'),
  getCustomersViewedProductsForPrebasket: action<EngineProduct>('GET_CUSTOMERS_VIEWED_PREBASKET'),
  getCustomersViewedProductsForPrebasketDone: railDone('GET_CUSTOMERS_VIEWED_PREBASKET_DONE'),
  getYouMayAlsoLikeProductsForPrebasket: action<EngineProduct>('GET_YOU_MAY_ALSO_LIKE_PREBASKET'),
  getYouMayAlsoLikeProductsForPrebasketDone: railDone('GET_YOU_MAY_ALSO_LIKE_PREBASKET_DONE'),
  getYouMayAlsoLikeProductsForThankYou: action<PlacedOrder>('GET_YOU_MAY_ALSO_LIKE_THANK_YOU'),
  getYouMayAlsoLikeProductsForThankYouDone: railDone('GET_YOU_MAY_ALSO_LIKE_THANK_YOU_DONE'),
  getYouMayAlsoLikeProductsForBasket: basketRequest('GET_YOU_MAY_ALSO_LIKE_BASKET'),
  getYouMayAlsoLikeProductsForBasketDone: railDone('GET_YOU_MAY_ALSO_LIKE_BASKET_DONE'),
  getFreeShippingRecProductsForBasketDone: railDone('GET_FREE_SHIPPING_BASKET_DONE'),
  getBasketFillersDone: railDone('GET_BASKET_FILLERS_DONE'),
  updateInternationalShippingStatus: action<boolean>('UPDATE_INTERNATIONAL_SHIPPING_STATUS'),
  getUpsellRecommendationRail: basketRequest('GET_UPSELL'),
  getUpsellRecommendationDone: railDone('GET_UPSELL_DONE'),
  fetchRecommendationsForPDP: createAction(
    `${PREFIX}FETCH_PDP`,
    (product: EngineProduct, isVueEnabled = false) => ({ payload: { product, isVueEnabled } }),
  ),
  getYouMayAlsoLikeProductsForPDPDone: railDone('GET_YOU_MAY_ALSO_LIKE_PDP_DONE'),
  viewSimilarProductsResolved: railDone('VIEW_SIMILAR_RESOLVED'),
  getCustomersRecentlyBoughtProductsResolved: railDone('CUSTOMERS_RECENTLY_BOUGHT_RESOLVED'),
  getMarketPlaceRecommendationPDPDone: railDone('GET_MARKETPLACE_PDP_DONE'),
  fetchInternationalShipping: action<ForeignProduct>('FETCH_INTERNATIONAL_SHIPPING'),
  setInternationalShippingDone: createAction(
    `${PREFIX}SET_INTERNATIONAL_SHIPPING_DONE`,
    (rails: ProductRecommendations[]) => ({ payload: rails.map((rail) => writeModel(rail)) }),
  ),

  // Social proof, for base products by their codes
  fetchBasketSocialProofingMessage: action<string[]>('FETCH_BASKET_SOCIAL_PROOFING'),
  fetchBasketSocialProofingMessageDone: action<ProductProof[]>('FETCH_BASKET_SOCIAL_PROOFING_DONE'),
  setSocialProofingDataPDP: action<ProductProof>('SET_SOCIAL_PROOFING_PDP'),
};
