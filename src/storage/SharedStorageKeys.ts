import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';

const byPlatform = (ios: string, android: string): string => (PlatformUtils.isIOS() ? ios : android);

/** The host app and the other root know the entries by these texts. */
export const SharedStorageKeys = {
  TOKEN: 'token',
  LOCALE: 'locale',
  CART_CODE: byPlatform('cart_code', 'REGISTERCARTID'),
  CART_GUID: byPlatform('cart_guid', 'REGISTERCARTGUID'),
  ANDROID_GUEST_CARTID: 'ANONYMOUSCARTID',
  USER_SELECTED_LANGUAGE: byPlatform('user_selected_language', 'selected_lang'),
  USER_SELECTED_COUNTRY_CODE: byPlatform('user_selected_country_code', 'country_opted'),
  LOYALTY_POPUP_STATUS: 'loyalty_popup_status',
  LOYALTY_POPUP_LAST_VIEWED: 'loyalty_popup_last_viewed',
  NOT_LOYALTY_ACCOUNT: 'not_loyalty_account',
  /** Tells the host which root has started. */
  APP_ROOT_TAG: isHybris ? 'appRootTagHybris' : 'appRootTag',
  CBCC_ONBOARDING_POPUP_VIEWED: 'cbcc_onboarding_popup_viewed',
  COOKIE: 'sessions_cookies',
};
