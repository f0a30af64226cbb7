import { experimentKey } from './experimentKey';
import { LocalStorage } from './LocalStorage';
import { LocalStorageKeys as Keys } from './LocalStorageKeys';
import { SharedStorage } from './SharedStorage';
import { SharedStorageKeys } from './SharedStorageKeys';

const saver =
  <Value>(key: string) =>
  (value: Value): Promise<void> =>
    LocalStorage.set(key, value);

const reader =
  <Value>(key: string, missing: Value) =>
  async (): Promise<Value> =>
    (await LocalStorage.get<Value>(key)) ?? missing;

const outcomeSaver = (key: string) => (isEnabled: boolean) => LocalStorage.set(experimentKey(key), isEnabled);
const outcomeReader = (key: string) => async () => (await LocalStorage.get(experimentKey(key))) === true;

interface RecentlyViewedProduct {
  code: string;
  /** "guest" for guests. */
  customerId: string;
}

/** Alerts by cart id. */
type CartAlerts = Record<string, { productNames: string[]; showAlert: boolean }>;

/** Small facts that features keep on the device, each under a key of its own. */
export const deviceFacts = {
  saveUserSegmentationIds: saver<string[]>(Keys.USER_SEGMENTATION_IDS),
  setUserHash: saver<string>(Keys.USER_HASH),
  getUserHash: reader(Keys.USER_HASH, ''),

  getRecentlyViewedProducts: reader<RecentlyViewedProduct[]>(Keys.RECENTLY_VIEWED_PRODUCTS, []),
  saveRecentlyViewedProducts: saver<RecentlyViewedProduct[]>(Keys.RECENTLY_VIEWED_PRODUCTS),
  getCartAlert: reader<CartAlerts>(Keys.CART_ALERT, {}),
  setCartAlert: saver<CartAlerts>(Keys.CART_ALERT),

  getCbccApprovalOnboardingModalShown: async (): Promise<boolean> =>
    (await SharedStorage.get(SharedStorageKeys.CBCC_ONBOARDING_POPUP_VIEWED)) === true,
  setCbccApprovalOnboardingModalShown: (isShown: boolean): Promise<void> =>
    SharedStorage.set(SharedStorageKeys.CBCC_ONBOARDING_POPUP_VIEWED, isShown),

  // Experiment outcomes that the next launch starts with.
  saveBloomreachEnabledFromMonetate: outcomeSaver(Keys.BLOOMREACH_ENABLED),
  isBloomreachEnabledFromMonetate: outcomeReader(Keys.BLOOMREACH_ENABLED),
  saveBloomreachMapperEnabledFromMonetate: outcomeSaver(Keys.BLOOMREACH_MAPPER_ENABLED),
  isBloomreachMapperEnabledFromMonetate: outcomeReader(Keys.BLOOMREACH_MAPPER_ENABLED),
  saveBloomreachSuggestionEnabledFromMonetate: outcomeSaver(Keys.BLOOMREACH_SUGGESTION_ENABLED),
  isBloomreachSuggestionEnabledFromMonetate: outcomeReader(Keys.BLOOMREACH_SUGGESTION_ENABLED),
  saveProductLookupEnabledFromMonetate: outcomeSaver(Keys.PRODUCT_LOOKUP_ENABLED),
  isProductLookupEnabledFromMonetate: outcomeReader(Keys.PRODUCT_LOOKUP_ENABLED),
};
