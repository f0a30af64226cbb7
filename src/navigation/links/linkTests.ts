import { ConfigHelper } from '@/config/ConfigHelper';
import { StringUtils } from '@/utils/StringUtils';
import { readAddress } from './address';
import { type Kind, LISTINGS, meaningOf } from './meaningOf';

const means =
  (...kinds: Kind[]) =>
  (url: string): boolean =>
    kinds.includes(meaningOf(url).kind);

/** Scheme, sign-in data, "www", query and a last "/" make no difference to which page is meant. */
export const getHostname = (url: string): string =>
  StringUtils.stripUATCredentialsFromURLIfPresent(url)
    .replace(/^\w+:\/\//, '')
    .replace(/^www\./i, '')
    .replace(/[?#].*$/, '')
    .replace(/\/$/, '')
    .toLowerCase();

const startsWith = (url: string, start: string): boolean =>
  start !== '' && url.toLowerCase().startsWith(start.toLowerCase());

const inOtherLanguage = (page: string): string =>
  ConfigHelper.getLanguage() === 'ar' ? page.replace(/\/en$/, '/ar') : page.replace(/\/ar$/, '/en');

/** The home page of the web shop, in either language. */
export const isRootUrl = (url: string): boolean =>
  inOtherLanguage(getHostname(url)) === getHostname(ConfigHelper.getHtmlDomainName());

export const linkTests = {
  isProductUrl: means('product', 'speakingProduct'),
  isGiftCardProductUrl: means('giftCard'),
  isProductSearchUrl: means(...LISTINGS),
  /** A department without an id names no page. */
  isDepartmentUrl: (url: string): boolean => means('department')(url) && meaningOf(url).id !== '',
  isBrandPageUrl: means('brand'),
  shouldNavigateToConceptLandingScreen: means('brand'),
  isOffersPageUrl: means('offers'),
  isStaticLandingUrl: means('staticLanding'),
  isModularLandingUrl: means('modularLanding'),
  isInHouseLandingUrl: means('inHouseLanding'),
  isEntertainerUrl: means('partnerOffers'),
  isCBCCLandingScreenUrl: means('coBrandCard'),
  isLoyaltyUrl: means('loyalty'),
  isLoginUrl: means('login'),
  isWriteToUsUrl: means('writeToUs'),
  isContactUsUrl: means('contactUs'),
  isHelpShippingUrl: means('helpShipping'),
  isTalkToUsUrl: means('phone'),
  isWhatsAppURL: means('whatsApp'),
  isFBContactUSUrl: means('messenger'),

  isFacebookAppDeepLinkURL: (url: string): boolean => /^fb\d+:/i.test(url),
  isFacebookLoginCallBackURL: (url: string): boolean => /^fb\d+:\/\/authorize/i.test(url),
  /** An address that opens this app. */
  isDeepLinkSchema: (url: string): boolean =>
    startsWith(url, ConfigHelper.getUrlSchemeForConcept(ConfigHelper.getConceptName())),
  isAmplienceHost: (url: string): boolean =>
    readAddress(url).host.includes('amplience') || startsWith(url, ConfigHelper.getAmplienceHost()),
  isURLEqualToDomainOrBaseURL: (url: string): boolean =>
    isRootUrl(url) || getHostname(url) === getHostname(ConfigHelper.getApiBaseURL()),
};
