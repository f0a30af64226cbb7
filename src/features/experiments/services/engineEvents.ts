/*
 * Builds the events that make up a request to the engine; nothing is sent here. Callers put the
 * results into a list, and that list becomes the request, so the order of events is theirs to
 * choose. Values such as the app version and the request id are read or made at the call, which is
 * why events are built anew for each request. Products and rails pass through two small mappers,
 * so that related events describe them alike.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { Device } from '@/platform/Device';
import { generateUUID } from '@/utils/generateUUID';
import type { EngineProduct } from '../models/EngineProduct';
import { EventTypes } from '../vocabulary';
import type { EngineCartLine } from './cartLines';
import { type CustomVariable, commonVariables } from './customVariables';

/** One event in a request to the engine. Its fields depend on its type. */
export interface EngineEvent {
  eventType: string;
  /**
   * Other fields are unknown to the type checker, so whoever reads one back has to narrow or cast
   * it.
   */
  [field: string]: unknown;
}

export interface PageView {
  /** Address of the page. The page type replaces it when missing. */
  url?: string;
  categories?: string[];
}

/** A shown rail, of which these products are seen or pressed. */
export interface Endcap {
  productRecommendations: { actionId: number; experienceId: number };
  products: EngineProduct[];
  /** The place of the first of the products in the rail. */
  startRange?: number;
}

/**
 * Features fill different fields, so the first one that isn't empty wins. A product with just the
 * code 5 is sent with 5 as both productId and sku.
 */
const productOf = ({ baseProductPK, baseProduct, colorVariantCode, code, sku }: EngineProduct) => ({
  productId: baseProductPK || baseProduct || code || '',
  sku: sku || colorVariantCode || code || '',
});

/**
 * Impressions and clicks share this form, so a press can be matched to the place that was seen.
 * With startRange 4, three products get the slots 4, 5 and 6. The experience's id travels as
 * recsetId of each product.
 */
const endcapOf = ({ productRecommendations, products, startRange = 0 }: Endcap) => [
  {
    actionId: String(productRecommendations.actionId),
    products: products.map(({ code = '', colorVariantCode = '' }, index) => ({
      productId: code,
      sku: colorVariantCode,
      slotIndex: startRange + index,
      recsetId: productRecommendations.experienceId,
    })),
  },
];

/** Each kind of event in the engine's published format. */
export const engineEvents = {
  /** Asks for decisions; a request without it only reports. */
  getDecisionRequestEvent: (): EngineEvent => ({
    eventType: EventTypes.DECISION_REQUEST,
    requestId: generateUUID(),
    includeReporting: true,
  }),
  // Without a url, HOME is sent with the path /HOME. An empty category list is still sent; just a
  // missing one is left out.
  getPageViewEvent: (pageType: string, { url, categories }: PageView = {}): EngineEvent => ({
    eventType: EventTypes.PAGE_VIEW,
    pageType,
    ...(url ? { url } : { path: `/${pageType}` }),
    ...(categories && { categories }),
  }),
  getUserAgentEvent: (): EngineEvent => {
    const { os, systemVersion, appVersion } = Device;
    return {
      eventType: EventTypes.USER_AGENT,
      userAgent: `${ConfigHelper.getConceptName()}/${appVersion} (${os} ${systemVersion})`,
    };
  },
  // The base comes first and nothing is merged: a name that occurs in both lists is sent twice.
  getCustomVariablesEvent: (
    extra: readonly CustomVariable[] = [],
    base: readonly CustomVariable[] = commonVariables(),
  ): EngineEvent => ({ eventType: EventTypes.CUSTOM_VARIABLES, customVariables: [...base, ...extra] }),
  getProductDetailViewEvent: (products: EngineProduct[]): EngineEvent => ({
    eventType: EventTypes.PRODUCT_DETAIL_VIEW,
    products: products.map(productOf),
  }),
  getLastViewedProductDetailEvent: (productId: string): EngineEvent => ({
    eventType: EventTypes.PRODUCT_DETAIL_VIEW,
    products: [{ productId }],
  }),
  // Products are plain ids here, not objects as in the detail view.
  getProductThumbnailViewEvent: (productIds: readonly string[]): EngineEvent => ({
    eventType: EventTypes.PRODUCT_THUMBNAIL_VIEW,
    products: productIds,
  }),
  getCartEvent: (cartLines: EngineCartLine[]): EngineEvent => ({ eventType: EventTypes.CART, cartLines }),
  getPurchaseEvent: (purchaseId: string, purchaseLines: EngineCartLine[]): EngineEvent => ({
    eventType: EventTypes.PURCHASE,
    purchaseId,
    purchaseLines,
  }),
  getMonetatePageClickEvent: (...pageEvents: string[]): EngineEvent => ({
    eventType: EventTypes.PAGE_EVENTS,
    pageEvents,
  }),
  sendManagedImpressionsEvent: (impressionIds: string[]): EngineEvent => ({
    eventType: EventTypes.IMPRESSIONS,
    impressionIds,
  }),
  getMonetateEndCapImpressionEvent: (endcap: Endcap): EngineEvent => ({
    eventType: EventTypes.ENDCAP_IMPRESSIONS,
    endcapImpressions: endcapOf(endcap),
  }),
  getEndcapClickEvent: (endcap: Endcap): EngineEvent => ({
    eventType: EventTypes.ENDCAP_CLICKS,
    endcapClicks: endcapOf(endcap),
  }),
};
