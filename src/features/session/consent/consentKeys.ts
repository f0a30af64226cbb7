import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';

/** Each page asks once in a run of the app. */
export const PROMPTED_ON = {
  home: Keys.SHOWED_HOME_CONSENT_POPUP,
  basket: Keys.SHOWED_CART_CONSENT_POPUP,
  myAccount: Keys.SHOWED_MYACCOUNT_CONSENT_POPUP,
  notifications: Keys.SHOWED_BELLICON_CONSENT_POPUP,
};

/** What the phone stores about the prompts and their answer. */
export const CONSENT_KEYS = [...Object.values(PROMPTED_ON), Keys.DATA_PROCESSING_CONSENT_GIVEN];
