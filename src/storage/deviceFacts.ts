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

/** Keys of the search engines that experiments switch on. */
const ENGINE_KEYS = {
  isBloomreachSearch: Keys.BLOOMREACH_ENABLED,
  isBloomreachMapper: Keys.BLOOMREACH_MAPPER_ENABLED,
  isBloomreachSuggestions: Keys.BLOOMREACH_SUGGESTION_ENABLED,
  isProductLookup: Keys.PRODUCT_LOOKUP_ENABLED,
};
export type StoredEngine = keyof typeof ENGINE_KEYS;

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
  setCbccApprovalOnboardingModalShown: (): Promise<void> =>
    SharedStorage.set(SharedStorageKeys.CBCC_ONBOARDING_POPUP_VIEWED, true),

  // The next launch starts with the search engines of this one.
  saveSearchEngine: (engine: StoredEngine, isOn: boolean): Promise<void> =>
    LocalStorage.set(experimentKey(ENGINE_KEYS[engine]), isOn),
  wasSearchEngineOn: async (engine: StoredEngine): Promise<boolean> =>
    (await LocalStorage.get(experimentKey(ENGINE_KEYS[engine]))) === true,
};
