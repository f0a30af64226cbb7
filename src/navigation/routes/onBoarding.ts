import { isHybris } from '@/root';
import { noSwipeBack, type RouteTable, routes, type Stack } from './routeTable';

export const onBoardingRoutes = {
  countryLanguage: { shows: 'CountryLanguageScreen', options: { gestureEnabled: !isHybris } },
  notifyMe: 'PushNotificationOptInScreen',
  featureOnBoarding: 'FeatureOnBoardingScreen',
  uspWalkThrough: 'USPWalkThroughScreen',
  deptSelectionOnBoarding: 'PrelandingScreen',
  enableLocation: 'EnableLocationScreen',
  addressList: 'AddressListScreen',
  addressSearchList: 'AddressSearchListScreen',
  ...(isHybris && { storeStockOnBoardingScreen: 'StoreStockOnBoardingScreen' }),
  ...(!isHybris && { commonWebView: 'CommonWebViewScreen' }),
} satisfies RouteTable;

/** The steps of the first launch. Each one names the next, so a swipe must not lead back to a finished one. */
export const onBoarding: Stack = { options: noSwipeBack, routes: routes(onBoardingRoutes) };
