/*
 * Asks the engine how a page should look and behave for the current shopper. Page experiences go
 * through a single flight whose key is the page type, the variables and the current shopper, so
 * parts that ask together share one request and a change of shopper starts another. Experiments
 * and social proof call the engine directly, so each call of theirs is a request of its own. All
 * of them begin with the opening events of the page.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { shopperNow } from '@/store/shopperNow';
import { singleFlight } from '@/utils/singleFlight';
import type { EngineProduct } from '../models/EngineProduct';
import type { MonetateResponse } from '../models/MonetateResponse';
import { Pages } from '../vocabulary';
import { customerNow, getMonetateResponse, openingEvents } from './askEngine';
import { type CustomVariable, variable } from './customVariables';
import { engineEvents, type PageView } from './engineEvents';

export interface ABTestRequest {
  pageType: string;
  customVariables?: readonly CustomVariable[];
  product?: EngineProduct;
}

const { getCustomVariablesEvent, getProductDetailViewEvent, getProductThumbnailViewEvent } = engineEvents;

const userType = () => variable('user_type', shopperNow() ? 'registered' : 'guest');

/** The product's category, because experiments can be about one. */
function pageViewOf(product?: EngineProduct): PageView | undefined {
  // Without categories the page view gets no details, and the page type stands in for the address.
  if (!product?.categories?.length) return undefined;
  const { getApiBaseURL, getCountryCode, getHtmlDomainName, getLanguage } = ConfigHelper;
  // The product's url is appended as it is: on Hybris /p/1 follows country and language, as in
  // /ae/en/p/1, on Broadleaf it follows the host name.
  const shop = isHybris ? `${getApiBaseURL()}/${getCountryCode()}/${getLanguage()}` : getHtmlDomainName();
  return {
    url: `${shop}${product.url ?? ''}`,
    categories: product.categories.map(({ code }) => code),
  };
}

/** Each part of a page asks about its own experiences. Those that ask at the same time share one answer. */
const askAboutPage = singleFlight(
  (pageType: string, variables: readonly CustomVariable[]): Promise<MonetateResponse> =>
    getMonetateResponse([...openingEvents(pageType), getCustomVariablesEvent(variables)]),
  (...asked) => JSON.stringify([...asked, shopperNow()]),
);

function getPageExperience(
  pageType: string,
  extraVariables: readonly CustomVariable[] = [],
): Promise<MonetateResponse> {
  // Other pages leave the customer's number out, and so does payment when there is none.
  const customerId = pageType === Pages.Payment && customerNow();
  return askAboutPage(pageType, [
    // Ways to pay can be closed for single customers.
    ...(customerId ? [variable('customerId', customerId)] : []),
    userType(),
    ...extraVariables,
  ]);
}

const requestSocialProof = (pageType: string, codes: string[]): Promise<MonetateResponse> =>
  getMonetateResponse([
    ...openingEvents(pageType),
    getCustomVariablesEvent(),
    getProductThumbnailViewEvent(codes),
  ]);

/** Requests about a page's design and behaviour for this shopper. */
export const experienceRequests = {
  getABTestingData({ pageType, customVariables, product }: ABTestRequest): Promise<MonetateResponse> {
    const events = [
      ...openingEvents(pageType, pageViewOf(product)),
      getCustomVariablesEvent(customVariables),
    ];
    // The product's detail view comes last, and is sent even when the product has no categories.
    if (product) events.push(getProductDetailViewEvent([product]));
    return getMonetateResponse(events);
  },
  getPageExperience,
  // Uses no variables of its own, so it shares its answer with a plain HOME request made at the
  // same time.
  getCustomerSegmentationExperience: (): Promise<MonetateResponse> => getPageExperience(Pages.HOME),
  /** Asks about base products by their codes. */
  getSocialProofingMessageForPLP: (codes: string[]) => requestSocialProof(Pages.Search, codes),
  getSocialProofingMessageForBasket: (codes: string[]) => requestSocialProof(Pages.BASKET, codes),
};
