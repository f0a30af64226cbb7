import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { shopperOf } from '@/store/shopper';
import type { AskedProduct } from '../AskedProduct';
import type { MonetateResponse } from '../models/MonetateResponse';
import { Pages } from '../vocabulary';
import { getMonetateResponse, opening } from './askEngine';
import { type CustomVariable, variable } from './customVariables';
import { engineEvents, type PageView } from './engineEvents';

export interface ABTestRequest {
  pageType: string;
  customVariables?: readonly CustomVariable[];
  product?: AskedProduct;
}

const { getCustomVariablesEvent, getProductDetailViewEvent, getProductThumbnailViewEvent } = engineEvents;

const userType = () => {
  const isSignedIn = shopperOf(StoreProviderService.getStore()?.getState()) !== '';
  return variable('user_type', isSignedIn ? 'registered' : 'guest');
};

/** The product's category, because experiments can be about one. */
function pageViewOf(product?: AskedProduct): PageView | undefined {
  if (!product?.categories?.length) return undefined;
  const { getApiBaseURL, getCountryCode, getHtmlDomainName, getLanguage } = ConfigHelper;
  const shop = isHybris ? `${getApiBaseURL()}/${getCountryCode()}/${getLanguage()}` : getHtmlDomainName();
  return {
    url: `${shop}${product.url ?? ''}`,
    categories: product.categories.map(({ code }) => code),
  };
}

const askedNow = new Map<string, Promise<MonetateResponse>>();

/** Each part of a page asks about its own experiences. Those that ask at the same time share one answer. */
function getPageExperience(
  pageType: string,
  more: readonly CustomVariable[] = [],
): Promise<MonetateResponse> {
  const variables = [userType(), ...more];
  const question = JSON.stringify([
    pageType,
    variables,
    shopperOf(StoreProviderService.getStore()?.getState()),
  ]);
  const known = askedNow.get(question);
  if (known) return known;
  const answer = getMonetateResponse([...opening(pageType), getCustomVariablesEvent(variables)]).finally(() =>
    askedNow.delete(question),
  );
  askedNow.set(question, answer);
  return answer;
}

const askForSocialProof = (pageType: string, codes: string[]): Promise<MonetateResponse> =>
  getMonetateResponse([...opening(pageType), getCustomVariablesEvent(), getProductThumbnailViewEvent(codes)]);

/** Questions about a page's look and behaviour for this shopper. */
export const experienceRequests = {
  getABTestingData({ pageType, customVariables, product }: ABTestRequest): Promise<MonetateResponse> {
    const events = [...opening(pageType, pageViewOf(product)), getCustomVariablesEvent(customVariables)];
    if (product) events.push(getProductDetailViewEvent([product]));
    return getMonetateResponse(events);
  },
  getPageExperience,
  getCustomerSegmentationExperience: (): Promise<MonetateResponse> => getPageExperience(Pages.HOME),
  /** Asks about base products by their codes. */
  getSocialProofingMessageForPLP: (codes: string[]) => askForSocialProof(Pages.Search, codes),
  getSocialProofingMessageForBasket: (codes: string[]) => askForSocialProof(Pages.BASKET, codes),
};
