import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import type { AskedProduct } from '../AskedProduct';
import { MonetateResponse } from '../models/MonetateResponse';
import { Pages, PageTypeEvents, RecommendationTypes } from '../vocabulary';
import { openingEvents, recommendation, requestRail } from './askEngine';
import { type BasketEntry, getCartLinesFromEntries } from './cartLines';
import { type CustomVariable, variable } from './customVariables';
import { engineEvents } from './engineEvents';

export interface PlacedOrder {
  orderId: string;
  entries?: BasketEntry[];
}

export interface ForeignProduct {
  color: string;
  productId: string;
  sku: string;
}

const { getCustomVariablesEvent, getProductDetailViewEvent } = engineEvents;

const KINDS_OF_PAGE: Partial<Record<string, string>> = {
  PDP: Pages.PDP,
  PRE_BASKET: Pages.PRE_BASKET,
  Search: Pages.Search,
};

/** Tells whether an amount is sent. Hybris accepts numbers only. */
const isAmount = (threshold?: number): threshold is number =>
  (typeof threshold === 'number' || !isHybris) && Number(threshold) > 0;

/** Asks nothing about an empty basket. */
async function requestBasketRail(
  entries: BasketEntry[],
  variables: CustomVariable[],
): Promise<MonetateResponse> {
  const lines = getCartLinesFromEntries(entries);
  if (lines.length === 0) return new MonetateResponse();
  return requestRail([
    ...openingEvents(Pages.BASKET),
    engineEvents.getCartEvent(lines),
    getCustomVariablesEvent(variables),
  ]);
}

export const railRequests = {
  getCustomersViewedProducts(page: string, product?: AskedProduct | null): Promise<MonetateResponse> {
    const events = [
      ...openingEvents(KINDS_OF_PAGE[page] ?? ''),
      getCustomVariablesEvent([recommendation(RecommendationTypes.CUSTOMERS_ALSO_VIEWED)]),
    ];
    if (isHybris && page === 'Search') {
      events.push(engineEvents.getMonetatePageClickEvent(PageTypeEvents.PLP_Page_VIEWED));
    }
    if (product) events.push(getProductDetailViewEvent([product]));
    return requestRail(events);
  },

  getYouMayAlsoLikeProducts: (page: string, product: AskedProduct): Promise<MonetateResponse> =>
    requestRail([
      ...openingEvents(KINDS_OF_PAGE[page] ?? ''),
      getProductDetailViewEvent([product]),
      getCustomVariablesEvent([recommendation(RecommendationTypes.YOU_MAY_ALSO_LIKE)]),
    ]),

  async getYouMayAlsoLikeProductsForHomeScreen(
    products: AskedProduct[] = [],
    targeted: { strategy?: string }[] = [],
  ): Promise<MonetateResponse> {
    const departmentId = products[0]?.departmentId;
    const strategies = targeted
      .map(({ strategy = '' }) => strategy.replace(/^dept_rec_/, ''))
      .filter(Boolean);
    const events = [
      ...openingEvents(Pages.HOME, departmentId ? { url: `/department/${departmentId}` } : undefined),
      getCustomVariablesEvent([
        recommendation(RecommendationTypes.YOU_MAY_ALSO_LIKE),
        recommendation(RecommendationTypes.MYLIST_STRATEGY),
        variable('PushNotification_Badge_IOS', RecommendationTypes.PushNotification_Badge_IOS),
        ...strategies.map((strategy) => variable(`dept_rec_${strategy}`, strategy)),
        ...(departmentId ? [variable('department', departmentId)] : []),
      ]),
    ];
    const lastViewed = await LocalStorage.get<string>(LocalStorageKeys.LAST_VIEWED_BASE_PRODUCT_ID);
    if (lastViewed) events.push(engineEvents.getLastViewedProductDetailEvent(lastViewed));
    const productIds = products.map(({ baseProductPK, code }) => baseProductPK || code || '').filter(Boolean);
    if (productIds.length > 0) events.push(engineEvents.getProductThumbnailViewEvent(productIds));
    return requestRail(events);
  },

  /** With the amount missing for free delivery, the engine also suggests products that reach it. */
  getYouMayAlsoLikeProductsForBasketScreen: (
    entries: BasketEntry[],
    threshold?: number,
  ): Promise<MonetateResponse> =>
    requestBasketRail(entries, [
      recommendation(RecommendationTypes.YOU_MAY_ALSO_LIKE),
      ...(isHybris && isAmount(threshold)
        ? [
            variable('basket_recommendation', RecommendationTypes.FREE_SHIPPING),
            variable('threshold', String(Math.floor(threshold))),
          ]
        : []),
    ]),

  getUpsellRecommendation: (entries: BasketEntry[], threshold?: number): Promise<MonetateResponse> =>
    requestBasketRail(entries, [
      variable('basket_recommendation', RecommendationTypes.UPSELL_RECOMMENDATION),
      ...(isAmount(threshold)
        ? [
            variable('threshold', String(threshold)),
            variable('upperThreshold', String(Number(threshold) + ConfigHelper.getUpperThreshold())),
          ]
        : []),
    ]),

  getInternationalShipping: ({ color, productId, sku }: ForeignProduct): Promise<MonetateResponse> =>
    requestRail([
      engineEvents.getDecisionRequestEvent(),
      engineEvents.getPageViewEvent(Pages.BASKET),
      getCustomVariablesEvent([
        recommendation(RecommendationTypes.INTERNATIONAL_SHIPPING),
        variable('color', color),
      ]),
      getProductDetailViewEvent([{ baseProductPK: productId, sku }]),
    ]),

  async getYouMayAlsoLikeProductsForThankYouScreen({
    entries,
    orderId,
  }: PlacedOrder): Promise<MonetateResponse> {
    const lines = getCartLinesFromEntries(entries);
    if (lines.length === 0) return new MonetateResponse();
    return requestRail([
      ...openingEvents(Pages.THANK_YOU),
      engineEvents.getPurchaseEvent(orderId, lines),
      getCustomVariablesEvent([recommendation(RecommendationTypes.YOU_MAY_ALSO_LIKE)]),
    ]);
  },
};
