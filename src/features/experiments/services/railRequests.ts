/*
 * Asks the engine for product rails on the various pages. Each method lists the page's opening
 * events, adds what is known of products, basket or order, and names the wanted rail in a custom
 * variable. The list then goes through requestRail. Requests that depend on basket or order lines
 * first convert the entries and return an empty response when no line is left, without contacting
 * the engine.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import type { EngineProduct } from '../models/EngineProduct';
import { MonetateResponse } from '../models/MonetateResponse';
import { Pages, PageTypeEvents, RecommendationTypes } from '../vocabulary';
import { openingEvents, requestRail } from './askEngine';
import { type BasketEntry, getCartLinesFromEntries } from './cartLines';
import { type CustomVariable, variable } from './customVariables';
import { engineEvents } from './engineEvents';

export interface PlacedOrder {
  orderId: string;
  entries?: BasketEntry[];
  /** False while the payment is being checked, and once the engine knows of the purchase. */
  isNewPurchase: boolean;
}

export interface HomeRequest {
  department: string;
  /** Codes of the page's products. */
  codes: readonly string[];
  /** Strategies of the rails that editors leave to the engine. */
  strategies: readonly string[];
}

export interface ForeignProduct {
  color: string;
  productId: string;
  sku: string;
}

const { getCustomVariablesEvent, getProductDetailViewEvent } = engineEvents;

/** Asks nothing about an empty basket. */
async function requestBasketRail(
  entries: BasketEntry[],
  variables: CustomVariable[],
): Promise<MonetateResponse> {
  const lines = getCartLinesFromEntries(entries);
  // The lines are counted, not the entries: a basket of one entry without a cart entry also ends
  // here.
  if (lines.length === 0) return new MonetateResponse();
  return requestRail([
    ...openingEvents(Pages.BASKET),
    engineEvents.getCartEvent(lines),
    getCustomVariablesEvent(variables),
  ]);
}

export const railRequests = {
  getCustomersViewedProducts(page: string, product?: EngineProduct | null): Promise<MonetateResponse> {
    const events = [
      ...openingEvents(page),
      getCustomVariablesEvent([variable('recommendation', RecommendationTypes.CUSTOMERS_ALSO_VIEWED)]),
    ];
    // Just the Hybris listing reports this page event along with its request.
    if (isHybris && page === 'Search') {
      events.push(engineEvents.getMonetatePageClickEvent(PageTypeEvents.PLP_Page_VIEWED));
    }
    // A listing has no product to name and passes null.
    if (product) events.push(getProductDetailViewEvent([product]));
    return requestRail(events);
  },

  getYouMayAlsoLikeProducts: (page: string, product: EngineProduct): Promise<MonetateResponse> =>
    requestRail([
      ...openingEvents(page),
      getProductDetailViewEvent([product]),
      getCustomVariablesEvent([variable('recommendation', RecommendationTypes.YOU_MAY_ALSO_LIKE)]),
    ]),

  /** The engine learns which products the page shows already. */
  async getYouMayAlsoLikeProductsForHomeScreen({
    department,
    codes,
    strategies,
  }: HomeRequest): Promise<MonetateResponse> {
    // The prefix is removed here and put back on the variable's name below, so
    // dept_rec_top_selling becomes the variable dept_rec_top_selling with the value top_selling. A
    // strategy that consists of the prefix alone is dropped.
    const names = strategies.map((strategy) => strategy.replace(/^dept_rec_/, '')).filter(Boolean);
    const events = [
      ...openingEvents(Pages.HOME, department ? { url: `/department/${department}` } : undefined),
      getCustomVariablesEvent([
        variable('recommendation', RecommendationTypes.YOU_MAY_ALSO_LIKE),
        variable('recommendation', RecommendationTypes.MYLIST_STRATEGY),
        variable('PushNotification_Badge_IOS', RecommendationTypes.PushNotification_Badge_IOS),
        ...names.map((name) => variable(`dept_rec_${name}`, name)),
        ...(department ? [variable('department', department)] : []),
      ]),
    ];
    // The request waits for this read from storage. When no product has been viewed yet, the event
    // is left out.
    const lastViewed = await LocalStorage.get<string>(LocalStorageKeys.LAST_VIEWED_BASE_PRODUCT_ID);
    if (lastViewed) events.push(engineEvents.getLastViewedProductDetailEvent(lastViewed));
    if (codes.length > 0) events.push(engineEvents.getProductThumbnailViewEvent(codes));
    return requestRail(events);
  },

  /** With the amount missing for free delivery, the engine also suggests products that reach it. */
  getYouMayAlsoLikeProductsForBasketScreen: (
    entries: BasketEntry[],
    threshold = 0,
  ): Promise<MonetateResponse> =>
    requestBasketRail(entries, [
      variable('recommendation', RecommendationTypes.YOU_MAY_ALSO_LIKE),
      ...(isHybris && threshold > 0
        ? [
            variable('basket_recommendation', RecommendationTypes.FREE_SHIPPING),
            variable('threshold', String(Math.floor(threshold))),
          ]
        : []),
    ]),

  // The range of the goal is sent unrounded, unlike the free delivery amount, where 49.99 becomes
  // 49. With a goal of 49.5 and a configured 20, the engine gets 49.5 and 69.5. A goal of 0 leaves
  // both out, and the rail is still requested.
  getUpsellRecommendation: (entries: BasketEntry[], threshold = 0): Promise<MonetateResponse> =>
    requestBasketRail(entries, [
      variable('basket_recommendation', RecommendationTypes.UPSELL_RECOMMENDATION),
      ...(threshold > 0
        ? [
            variable('threshold', String(threshold)),
            variable('upperThreshold', String(threshold + ConfigHelper.getUpperThreshold())),
          ]
        : []),
    ]),

  // The opening events are written out here, because this request goes without the user agent. The
  // page is given as the basket, whichever page asks.
  getProductsFromAbroad: ({ color, productId, sku }: ForeignProduct): Promise<MonetateResponse> =>
    requestRail([
      engineEvents.getDecisionRequestEvent(),
      engineEvents.getPageViewEvent(Pages.BASKET),
      getCustomVariablesEvent([
        variable('recommendation', RecommendationTypes.INTERNATIONAL_SHIPPING),
        variable('color', color),
      ]),
      getProductDetailViewEvent([{ baseProductPK: productId, sku }]),
    ]),

  // A purchase that isn't new gets its rail without the purchase event, so showing the page again
  // doesn't report the order twice.
  async getYouMayAlsoLikeProductsForThankYouScreen({
    entries,
    orderId,
    isNewPurchase,
  }: PlacedOrder): Promise<MonetateResponse> {
    // Missing entries count as an empty order, which sends nothing, not even the purchase.
    const lines = getCartLinesFromEntries(entries);
    if (lines.length === 0) return new MonetateResponse();
    return requestRail([
      ...openingEvents(Pages.THANK_YOU),
      ...(isNewPurchase ? [engineEvents.getPurchaseEvent(orderId, lines)] : []),
      getCustomVariablesEvent([variable('recommendation', RecommendationTypes.YOU_MAY_ALSO_LIKE)]),
    ]);
  },
};
