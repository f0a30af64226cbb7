import { isHybris } from '@/root';
import { checkoutRoutes } from './checkoutRoutes';
import { noSwipeBack, type RouteTable, routes, type Stack } from './routeTable';
import { productDetails, sharedRoutes } from './sharedRoutes';

/** Additional screens of each tab, the first one at its start. */
export const tabTables = {
  homeStack: { home: 'HomeScreen' },
  shopStack: { shop: 'ShopScreen', productDetails: productDetails.shows },
  searchStack: { search: 'SearchScreen' },
  favouritesStack: { favourite: 'FavouritesScreen' },
  myListStack: {
    myLists: 'MyListsScreen',
    myViewList: 'MyViewListScreen',
    ...(isHybris && { sharedViewList: 'SharedViewListScreen' }),
  },
  basketStack: {
    basket: 'BasketScreen',
    basketUpSell: 'BasketUpsellScreen',
    refine: 'RefineScreen',
    ovantiPayWalletScreen: { shows: 'OvantiPayWalletScreen', options: isHybris ? noSwipeBack : undefined },
  },
  myAccountStack: {
    myAccount: 'MyAccountScreen',
    myAccountSubScreen: 'StaticNavigationScreen',
    myAccountAddressBook: 'MyAccountAddressBookScreen',
    clickAndCollectSelectStore: 'DefaultStoreScreen',
    accountSetting: 'AccountSettingScreen',
    editProfileInfo: 'EditProfileInfoScreen',
    changePassword: 'ChangePasswordScreen',
    deleteMyAccount: 'DeleteMyAccountScreen',
    communications: 'CommunicationsScreen',
    myReviews: 'MyReviewsScreen',
    savedCards: 'SavedCardsScreen',
    myCredit: 'MyCreditScreen',
    myReferrals: 'ReferralScreen',
  },
} satisfies Record<string, RouteTable>;

export type TabKey = keyof typeof tabTables;

export const tabStack = (key: TabKey): Stack => ({
  routes: routes(tabTables[key], sharedRoutes, checkoutRoutes),
});
