import { accountMenus } from '@/features/account/accountMenus';
import { openWallet } from '@/features/ovantiPay/openWallet';
import { AppStoreUtils } from '@/navigation/AppStoreUtils';
import { navigateToLoyaltyScreen, navigateToScreenForLoggedIn } from '@/navigation/memberScreens';
import { routeInStack } from '@/navigation/mover';
import { NavigationNode } from '@/navigation/NavigationNode';
import { openContactPage, openMenuNode } from '@/navigation/openMenuNode';
import { type RouteName, RouteNames } from '@/navigation/RouteNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { isWallet, type Row } from './accountSections';

/** Places that belong to somebody: guests sign in on the way. */
const OWN: Record<string, RouteName> = {
  PurchaseHistory: RouteNames.purchaseHistory,
  Reviews: RouteNames.myReviews,
  '/AddressBook': RouteNames.myAccountAddressBook,
  MyCredit: RouteNames.myCredit,
  Payment: RouteNames.savedCards,
  Communications: RouteNames.communications,
  MyReferrals: RouteNames.myReferrals,
  PersonalInformation: RouteNames.editProfileInfo,
  ChangePassword: RouteNames.changePassword,
};

const OPEN: Record<string, RouteName> = {
  GiftCard: RouteNames.giftCardListScreen,
  'Gift-card': RouteNames.giftCardListScreen,
  Settings: RouteNames.accountSetting,
  AccountSettings: RouteNames.accountSetting,
  NotificationsSettings: RouteNames.myAccountNotificationsSettingScreen,
  AboutOvanti: RouteNames.aboutLoyalty,
  StoreLocator: RouteNames.storeLocation,
};

/** Entries that stand for a list of pages. */
const GROUPS: Record<string, () => object> = {
  FAQ: accountMenus.myAccountFAQs,
  Help: accountMenus.myAccountFAQs,
  AboutUs: accountMenus.myAccountAboutUs,
  AboutZento: accountMenus.myAccountAboutUs,
};

/** Opens what a row of the account's menus names. What is none of the app's places is a page of the shop's. */
export function openPlace(node: Row, navigation: AppNavigation): void {
  const { navigationData: place } = node;
  if (place === 'RateOurApp') AppStoreUtils.openAppStore(isHybris);
  else if (place === 'Loyalty') navigateToLoyaltyScreen(navigation);
  else if (place === 'ContactUs') openContactPage(navigation);
  else if (place === 'ClickCollect')
    navigateToScreenForLoggedIn(RouteNames.myAccountAddressBook, { isCollecting: true });
  else if (isWallet(node)) openWallet(navigation);
  else if (GROUPS[place]) navigation.navigate(RouteNames.myAccountSubScreen, { data: GROUPS[place]() });
  else if (OWN[place]) navigateToScreenForLoggedIn(OWN[place]);
  else if (OPEN[place]) navigation.navigate(routeInStack(OPEN[place], navigation));
  else if (node instanceof NavigationNode && node.nodeType === 'STATIC' && node.childNodes.length > 0)
    navigation.navigate(RouteNames.myAccountSubScreen, { data: node });
  else openMenuNode(node, navigation);
}
