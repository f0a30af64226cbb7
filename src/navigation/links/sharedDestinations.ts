import { StoreProviderService } from '@/store/StoreProviderService';
import { NavigationNode } from '../NavigationNode';
import { type RouteName, RouteNames } from '../RouteNames';
import type { Kind } from './meaningOf';
import { getGiftCardProductIdFromUrl } from './productLinks';

export interface Destination {
  route: RouteName;
  params: object;
  /** The screen keeps this name in every stack. */
  isFixed?: boolean;
  isProduct?: boolean;
}

export type Destinations = { [Name in Kind]?: (url: string, id: string) => Destination | undefined };

export const toWebPage = (url: string): Destination => ({
  route: RouteNames.commonWebView,
  params: { data: { navigationData: url } },
});

const toLandingPage = (pageType?: 's' | 'modular') => (url: string, id: string) => ({
  route: RouteNames.inHouseLandingScreen,
  params: { navigationLink: url, ...(pageType && { pageType, deptName: id }) },
});

interface Member {
  profile?: { overview?: { loyalty?: { tierStatus?: string } } } | null;
}

const tierStatus = (): string | undefined => {
  const { user } = StoreProviderService.getStore().getState() as { user?: Member };
  return user?.profile?.overview?.loyalty?.tierStatus;
};

const to =
  (route: RouteName, params: object = {}) =>
  () => ({ route, params });

/** What an address opens in both roots. */
export const sharedDestinations: Destinations = {
  giftCard: (url) => ({
    route: RouteNames.giftCardDetails,
    params: { code: getGiftCardProductIdFromUrl(url), name: '' },
    isProduct: true,
  }),
  giftCards: to(RouteNames.giftCardListScreen),
  department(url, id) {
    const department = new NavigationNode(false, 'DEPARTMENT', url, '');
    return id ? { route: RouteNames.department, params: { department, departmentKey: id } } : toWebPage(url);
  },
  brand: (url) => ({
    route: RouteNames.conceptLandingScreen,
    params: { title: '', navigationLink: url.split('?')[0] },
  }),
  brands: (url) => ({
    route: RouteNames.shopMoreBrands,
    params: { navigationNode: new NavigationNode(false, 'INAPP', url, '') },
  }),
  staticLanding: toLandingPage('s'),
  modularLanding: toLandingPage('modular'),
  inHouseLanding: toLandingPage(),
  partnerOffers: () => ({
    route: RouteNames.entertainerListScreen,
    params: { tierStatus: tierStatus() },
  }),
  coBrandCard: to(RouteNames.cbccLandingScreen),
  writeToUs: to(RouteNames.writeToUs),
  storeLocator: (url) => ({ route: RouteNames.storeLocation, params: { url } }),
};
