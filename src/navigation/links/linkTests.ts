import { ConfigHelper } from '@/config/ConfigHelper';
import { normaliseAddress } from './address';
import { LISTINGS, meaningOf } from './meaningOf';

/** Scheme, sign-in data, "www", query and a last "/" make no difference to which page is meant. */
const pageOf = (url: string): string =>
  normaliseAddress(url)
    .replace(/^\w+:\/\/(?:[^/?#]*@)?(?:www\.)?/i, '')
    .replace(/[?#].*$/, '')
    .replace(/\/$/, '')
    .toLowerCase();

const inAppLanguage = (page: string): string =>
  ConfigHelper.getLanguage() === 'ar' ? page.replace(/\/en$/, '/ar') : page.replace(/\/ar$/, '/en');

/** The home page of the web shop, in either language. */
export const isRootUrl = (url: string): boolean =>
  inAppLanguage(pageOf(url)) === pageOf(ConfigHelper.getHtmlDomainName());

export const isHomeOfShop = (url: string): boolean =>
  isRootUrl(url) || pageOf(url) === pageOf(ConfigHelper.getApiBaseURL());

export const isProductSearchUrl = (url: string): boolean => LISTINGS.includes(meaningOf(url).kind);

/** A department without an id names no page. */
export const isDepartmentUrl = (url: string): boolean => {
  const { kind, id } = meaningOf(url);
  return kind === 'department' && id !== '';
};

export const isWhatsAppURL = (url: string): boolean => meaningOf(url).kind === 'whatsApp';

/** The sign-in kit's own address, which opens this app. */
export const isFacebookAppDeepLinkURL = (url: string): boolean => /^fb\d+:/i.test(url);
