/*
 * Sends a tap on a menu row to its target, which may be the app's page in the store, a member
 * screen, a list of pages or whatever openMenuNode makes of the row. The first match wins: names
 * with their own handling come first, then the tables, then nodes with children.
 */
import { openWallet } from '@/features/ovantiPay/openWallet';
import { AppStoreUtils } from '@/navigation/AppStoreUtils';
import { navigateToLoyaltyScreen, navigateToScreenForLoggedIn } from '@/navigation/memberScreens';
import { NavigationNode } from '@/navigation/NavigationNode';
import { openContactPage, openMenuNode } from '@/navigation/openMenuNode';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { accountMenus, memberPlaces, openPlaces } from './accountMenus';
import { isWallet, type Row } from './accountSections';

/** Entries that open a list of pages. */
const GROUPS: Record<string, () => object> = {
  FAQ: accountMenus.myAccountFAQs,
  Help: accountMenus.myAccountFAQs,
  AboutUs: accountMenus.myAccountAboutUs,
  AboutZento: accountMenus.myAccountAboutUs,
};

/** Opens the target of a row in the account's menus. Unknown names are pages of the web shop. */
export function openPlace(node: Row, navigation: AppNavigation): void {
  // Names are compared exactly. 'AboutUs' is a key of GROUPS and pushes a list built at that
  // moment, while '/AboutUs' would pass on to the later branches. A STATIC node without children
  // also ends at openMenuNode.
  const { navigationData: place } = node;
  if (place === 'RateOurApp') AppStoreUtils.openAppStore(isHybris);
  else if (place === 'Loyalty') navigateToLoyaltyScreen(navigation);
  else if (place === 'ContactUs') openContactPage(navigation);
  else if (place === 'ClickCollect')
    navigateToScreenForLoggedIn('myAccountAddressBook', { isCollecting: true });
  else if (isWallet(node)) openWallet(navigation);
  else if (GROUPS[place]) navigation.push('myAccountSubScreen', { data: GROUPS[place]() });
  else if (memberPlaces[place]) navigateToScreenForLoggedIn(memberPlaces[place]);
  else if (openPlaces[place]) navigation.navigate(openPlaces[place]);
  else if (node instanceof NavigationNode && node.nodeType === 'STATIC' && node.childNodes.length > 0)
    navigation.push('myAccountSubScreen', { data: node });
  else openMenuNode(node, navigation);
}
