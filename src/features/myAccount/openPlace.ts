import { accountMenus } from '@/features/account/accountMenus';
import { openWallet } from '@/features/ovantiPay/openWallet';
import { AppStoreUtils } from '@/navigation/AppStoreUtils';
import { navigateToLoyaltyScreen, navigateToScreenForLoggedIn } from '@/navigation/memberScreens';
import { NavigationNode } from '@/navigation/NavigationNode';
import { openContactPage, openMenuNode } from '@/navigation/openMenuNode';
import type { RouteKey } from '@/navigation/RouteKey';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { isWallet, type Row } from './accountSections';

/** Places that belong to somebody: guests sign in on the way. */
const OWN: Record<string, RouteKey> = {
  PurchaseHistory: 'purchaseHistory',
  Reviews: 'myReviews',
  '/AddressBook': 'myAccountAddressBook',
  MyCredit: 'myCredit',
  Payment: 'savedCards',
  Communications: 'communications',
  MyReferrals: 'myReferrals',
  PersonalInformation: 'editProfileInfo',
  ChangePassword: 'changePassword',
};

const OPEN: Record<string, RouteKey> = {
  GiftCard: 'giftCardListScreen',
  'Gift-card': 'giftCardListScreen',
  Settings: 'accountSetting',
  AccountSettings: 'accountSetting',
  NotificationsSettings: 'notificationsSetting',
  AboutOvanti: 'aboutLoyalty',
  StoreLocator: 'storeLocation',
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
    navigateToScreenForLoggedIn('myAccountAddressBook', { isCollecting: true });
  else if (isWallet(node)) openWallet(navigation);
  else if (GROUPS[place]) navigation.navigate('myAccountSubScreen', { data: GROUPS[place]() });
  else if (OWN[place]) navigateToScreenForLoggedIn(OWN[place]);
  else if (OPEN[place]) navigation.navigate(OPEN[place]);
  else if (node instanceof NavigationNode && node.nodeType === 'STATIC' && node.childNodes.length > 0)
    navigation.navigate('myAccountSubScreen', { data: node });
  else openMenuNode(node, navigation);
}
