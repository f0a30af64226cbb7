import { isHybris } from '@/root';
import type { RouteKey } from '../RouteKey';
import { checkoutRoutes } from '../routes/checkoutRoutes';
import { tabTables } from '../routes/tabStacks';

type Names = { [Name in RouteKey]?: string };

/** Screens with the tab in front of their name: "BasketOrderConfirmation". */
const NAMED_AFTER_TAB = new Set<string>([
  ...Object.keys(checkoutRoutes),
  'addressList',
  'addressSearchList',
  'commonWebView',
  'crestleLanding',
  'productSpecification',
]);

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

const capitalise = (name: string): string => name[0].toUpperCase() + name.slice(1);

/** "Basket" for `basketStack`: the tab's name in test ids and reports. */
export const nameOfTab = (tab: string): string => capitalise(tab).replace('Stack', '');

/** The screen's name in analytics. These are older than the route names and stay, so that figures remain comparable. */
export function nameInReports(screen: RouteKey, stack?: RouteKey): string {
  // A tab that has just been opened has no screen yet.
  if (screen in tabTables) return nameOfTab(screen);
  const oldName = (stack && IN_STACK[stack]?.[screen]) ?? ELSEWHERE[screen];
  if (oldName) return oldName;
  const name = capitalise(screen).replace('Screen', '');
  if (!stack || !(stack in tabTables) || !NAMED_AFTER_TAB.has(screen)) return name;
  // The shop tab's checkout is reported under the search tab's name.
  return nameOfTab(stack === 'shopStack' ? 'searchStack' : stack) + name;
}
