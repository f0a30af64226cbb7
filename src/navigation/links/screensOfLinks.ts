import type { Kind } from './meaningOf';

/**
 * Where a link was pressed: on a page that editors have built, in a menu, on a page of the web shop, or on none, because a
 * search redirects to it.
 */
export type LinkOrigin = 'page' | 'menu' | 'webPage' | 'search';

const ANYWHERE: LinkOrigin[] = ['page', 'menu', 'webPage', 'search'];

/**
 * Origins from which a kind of link opens a screen of the app. From the others it opens the web page. Links from outside
 * the app open every screen.
 */
const ORIGINS: { [Name in Kind]?: LinkOrigin[] } = {
  product: ANYWHERE,
  seoProduct: ANYWHERE,
  giftCard: ANYWHERE,
  search: ANYWHERE,
  category: ANYWHERE,
  brandListing: ANYWHERE,
  categoryShop: ANYWHERE,
  loyalty: ['page', 'menu', 'webPage'],
  offers: ['page', 'menu', 'search'],
  brand: ['menu', 'search'],
  staticLanding: ['menu', 'search'],
  modularLanding: ['menu', 'search'],
  inHouseLanding: ['menu', 'search'],
  partnerOffers: ['menu', 'search'],
  coBrandCard: ['menu', 'search'],
  writeToUs: ['menu', 'webPage'],
  department: ['menu'],
  brands: ['menu'],
  giftCards: ['menu'],
  storeLocator: ['menu'],
  orderHistory: ['menu'],
  login: ['webPage'],
};

export const opensScreen = (kind: Kind, origin: LinkOrigin): boolean =>
  ORIGINS[kind]?.includes(origin) ?? false;
