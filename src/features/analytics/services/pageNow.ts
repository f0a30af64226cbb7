import { NavigationService } from '@/navigation/NavigationService';
import type { RouteKey } from '@/navigation/RouteKey';

/** Names of the first pages in analytics. */
export const PageName = { home: 'home-page', shop: 'shop-page', account: 'my_account' } as const;

const PAGES: { [Name in RouteKey]?: string } = {
  home: PageName.home,
  shop: PageName.shop,
  myAccount: PageName.account,
  search: 'Search Results',
  productSearch: 'Search Results',
  productSearchBloomReach: 'Search Results',
  productDetails: 'Product',
  myViewList: 'View List',
  basket: 'Basket',
  shipping: 'Shipping',
  payment: 'Payment',
};

/** The page that the shopper is on. */
export const pageNow = (): string =>
  PAGES[NavigationService.getCurrentScreen() as RouteKey] ?? NavigationService.getCurrentScreenName();
