import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { hasSearchTab } from '../hasSearchTab';
import { noSwipeBack, type RouteTable, routes, type Stack, type Tab, type Tabs } from './routeTable';
import { filterRoutes, productDetails, sharedRoutes } from './sharedRoutes';
import { type TabKey, tabStack } from './tabStacks';

const tab = (name: TabKey, icon: Tab['icon'], label: Tab['label'], more: Partial<Tab> = {}): Tab => ({
  name,
  shows: tabStack(name),
  icon,
  label,
  isShown: () => true,
  ...more,
});

const hidden = { isShown: () => false };
const shopTab = (isShown?: Tab['isShown']) =>
  tab('shopStack', 'about-us-menu', 'screenTitle:shop', isShown && { isShown });
const basketTab = tab('basketStack', 'click-collect', 'screenTitle:Basket', { hasBadge: true });
const accountTab = tab('myAccountStack', 'personal-information-menu', 'screenTitle:myAccount');

const tabs: Tabs = {
  tabs: isHybris
    ? [
        tab('homeStack', 'home', 'screenTitle:home'),
        shopTab(() => ConfigHelper.isThemeSupport),
        tab('searchStack', 'search', 'screenTitle:search', { isShown: hasSearchTab }),
        tab('favouritesStack', 'new-favourite', 'screenTitle:favourites'),
        basketTab,
        accountTab,
        tab('myListStack', 'add-to-list', 'screenTitle:myLists', { ...hidden, marks: 'favouritesStack' }),
      ]
    : [
        tab('homeStack', 'home', 'screenTitle:home'),
        shopTab(),
        tab('myListStack', 'add-to-list', 'screenTitle:myLists'),
        basketTab,
        accountTab,
        tab('searchStack', 'search', 'screenTitle:search', hidden),
      ],
};

const appStack = {
  tab: tabs,
  ...(!isHybris && {
    addBillingAddressScreen: 'AddBillingAddressScreen',
    developerScreen: 'DeveloperScreen',
  }),
  blank: 'BlankScreen',
  cbccLandingScreen: 'CbccLandingScreen',
} satisfies RouteTable;

const authStack = {
  signIn: 'SignInScreen',
  signUp: { shows: 'SignUpScreen', options: noSwipeBack },
  forgotPassword: 'ForgotPasswordScreen',
  confirmMobileNumber: 'ConfirmMobileNumberScreen',
  commonWebView: 'CommonWebViewScreen',
  ovantiPopupAccountFoundScreen: 'OvantiPopupAccountFoundScreen',
  ovantiPopupBecomeMemberScreen: 'OvantiPopupBecomeMemberScreen',
  ...(!isHybris && { productDetails }),
} satisfies RouteTable;

const loyaltyStack = {
  loyalty: 'LoyaltyScreen',
  loyaltyCreate: 'LoyaltyCreateScreen',
  loyaltyClaim: 'LoyaltyClaimScreen',
  loyaltyOtp: 'LoyaltyOtpScreen',
  loyaltyError: 'LoyaltyErrorScreen',
  aboutLoyalty: 'AboutLoyaltyScreen',
} satisfies RouteTable;

const authOptions: Stack['options'] = isHybris
  ? { ...noSwipeBack, contentStyle: { backgroundColor: 'white' } }
  : undefined;

const aboveTabs = {
  appStack: { options: noSwipeBack, routes: routes(appStack) },
  // The sign-in steps rise from below as one page. An iPhone's own sheets would hide fields behind the keyboard.
  authStack: {
    shows: { options: authOptions, routes: routes(authStack) },
    // An iPhone gives the swipe that the sign-up doesn't allow to the stack around it, and would close that.
    options: isHybris
      ? { ...noSwipeBack, animation: 'slide_from_bottom' }
      : ({ route }) => (getFocusedRouteNameFromRoute(route) === 'signUp' ? noSwipeBack : {}),
  },
  loyaltyStack: { routes: routes(loyaltyStack) },
  // The Broadleaf root has the filters in each tab's stack.
  ...(isHybris && { resetPassword: 'ResetPasswordScreen', ...filterRoutes }),
} satisfies RouteTable;

export const appTables = { appStack, authStack, loyaltyStack, aboveTabs };

/** Screens above the tabs, which cover the tab bar. */
export const appLevel: Stack = { routes: routes(aboveTabs, sharedRoutes) };
