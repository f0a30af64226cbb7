import { isHybris } from '@/root';
import type { RouteKey } from '../RouteKey';
import { checkoutRoutes } from '../routes/checkoutRoutes';

type Names = { [Name in RouteKey]?: string };

/** The tab stands in front of these screens' names: "BasketOrderConfirmation". */
const NAMED_AFTER_TAB = new Set<string>([
  ...Object.keys(checkoutRoutes),
  'addressList',
  'addressSearchList',
  'commonWebView',
  'crestleLanding',
  'productSpecification',
]);

/** The shop's checkout goes under the name of the search. */
const TABS: Names = {
  homeStack: 'Home',
  shopStack: 'Search',
  searchStack: 'Search',
  favouritesStack: 'Favourites',
  myListStack: 'MyList',
  basketStack: 'Basket',
  myAccountStack: 'MyAccount',
};

const fromHome: Names = {
  productSearch: 'HomeProductSearch',
  productSearchBloomReach: 'HomeProductSearchBloomReach',
  notificationCenter: 'HomeNotificationCenter',
};

/** Names that only one stack's screens have. */
const IN_STACK: { [Stack in RouteKey]?: Names } = {
  homeStack: { ...fromHome, loyalty: 'HomeLoyalty' },
  shopStack: fromHome,
  favouritesStack: { productSearch: 'FavouriteProductSearch' },
  myListStack: isHybris ? {} : { productSearch: 'MyListProductSearch' },
  basketStack: { productSearch: 'BasketProductSearch', refine: 'BasketRefine' },
  myAccountStack: { notificationsSetting: 'MyAccountNotificationsSetting' },
  authStack: { commonWebView: 'MyAccountWebViewAuth' },
};

const ELSEWHERE: Names = {
  notificationsSetting: 'HomeNotificationsSetting',
  refine: 'SearchRefine',
  refineSelection: 'SearchRefineSelection',
  refineRevamp: 'SearchRefineRevamp',
  deliveryAndReturn: 'SearchDeliveryAndReturn',
};

/** What analytics has always called a screen: its figures of years are found under these names. */
export function nameInReports(screen: RouteKey, stack?: RouteKey): string {
  const older = (stack && IN_STACK[stack]?.[screen]) ?? ELSEWHERE[screen];
  if (older) return older;
  const tab = (stack && NAMED_AFTER_TAB.has(screen) && TABS[stack]) || '';
  return tab + screen[0].toUpperCase() + screen.slice(1).replace('Screen', '');
}
