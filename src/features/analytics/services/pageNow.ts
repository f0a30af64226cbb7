import { NavigationService } from '@/navigation/NavigationService';
import type { RouteKey } from '@/navigation/RouteKey';
import { GA } from '@/utils/constants/screens';

/** Names of the first pages in analytics. */
export const PageName = { home: 'home-page', shop: 'shop-page', account: 'my_account' } as const;

const PAGES: { [Name in RouteKey]?: string } = {
  home: PageName.home,
  shop: PageName.shop,
  myAccount: PageName.account,
  search: GA.searchResults,
  productSearch: GA.searchResults,
  productSearchBloomReach: GA.searchResults,
  productDetails: GA.product,
  myViewList: GA.viewList,
  basket: GA.cart,
  shipping: GA.shipping,
  payment: GA.payment,
};

/** The page that the shopper is on. */
export const pageNow = (): string =>
  PAGES[NavigationService.getCurrentScreen() as RouteKey] ?? NavigationService.getCurrentScreenName();
