import { isHybris } from '@/root';
import { noSwipeBack, routes, type Stack } from './routeTable';

/** The steps of the first launch. Each one names the next, so a swipe must not lead back into a done one. */
export const onBoarding: Stack = {
  options: noSwipeBack,
  routes: routes({
    countryLanguage: { shows: 'CountryLanguageScreen', options: { gestureEnabled: !isHybris } },
    notifyMe: 'PushNotificationOptInScreen',
    featureOnBoarding: 'FeatureOnBoardingScreen',
    uspWalkThrough: 'USPWalkThroughScreen',
    deptSelectionOnBoarding: 'PrelandingScreen',
    decommissionSceen: 'DecommissionScreen',
    enableLocation: 'EnableLocationScreen',
    addressList: 'AddressListScreen',
    addressSearchList: 'AddressSearchListScreen',
    ...(isHybris
      ? { storeStockOnBoardingScreen: 'StoreStockOnBoardingScreen' }
      : { commonWebView: 'CommonWebViewScreen' }),
  }),
};
