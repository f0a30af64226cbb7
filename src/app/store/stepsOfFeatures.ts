import { areaSessionSteps } from '@/features/address/area/areaSessionSteps';
import { productLists } from '@/features/analytics/trackers/productLists';
import { cartSessionSteps } from '@/features/cart/cartSessionSteps';
import { marksAfterSignIn } from '@/features/favourites/marksAfterSignIn';
import { inboxSessionSteps } from '@/features/inbox/inboxSessionSteps';
import { joinMemory } from '@/features/loyalty/services/joinMemory';
import { CONSENT_KEYS } from '@/features/session/consent/consentKeys';
import type { SessionSteps } from '@/features/session/sessionSteps';
import { CrashReporter } from '@/platform/CrashReporter';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { rootSecrets } from '@/storage/rootSecrets';
import { SharedStorage } from '@/storage/SharedStorage';
import { SharedStorageKeys } from '@/storage/SharedStorageKeys';
import { closeShopperPages } from '../navigation/closeShopperPages';

/**
 * Stored data that is deleted when a session ends, besides the tokens and the shopper's cart. Everything else stays:
 * language, country, delivery area, a guest's basket, explanations already shown, the ids of carts that were just
 * ordered, and data stored under the shopper's own name, namely sent orders without an answer and lines waiting for the
 * next basket.
 */
const DELETED_AT_SESSION_END = [
  Keys.RECENT_SEARCHES,
  Keys.FCC_PRODUCT_INFO,
  Keys.LAST_VIEWED_BASE_PRODUCT_ID,
  Keys.RECENTLY_VIEWED_PRODUCTS,
  Keys.lastProductStack,
  Keys.CART_ALERT,
  Keys.CART_REFUSED,
  Keys.GUEST_CODES,
  Keys.GDMS_ORDER_RESCHEDULE_INFO,
  Keys.INAPP_POPUP_DATA,
  Keys.RETURN_CANCEL_ACTION_PERFORMED,
  Keys.REVIEW_MODAL_SHOWN,
  Keys.USER_HASH,
  Keys.USER_SEGMENTATION_IDS,
  Keys.IS_EDITING_PROFILE,
  ...CONSENT_KEYS,
];

/** Steps of each feature when a session begins or ends, by their names in the log. */
export const stepsOfFeatures: Record<string, SessionSteps> = {
  'Open pages': { atSessionEnd: closeShopperPages },
  'What the phone keeps': {
    atSessionEnd: () => Promise.all(DELETED_AT_SESSION_END.map(LocalStorage.remove)),
  },
  'Invitations to the loyalty programme': { atSessionEnd: joinMemory.forget },
  'News of the bank card': {
    atSessionEnd: () => SharedStorage.remove(SharedStorageKeys.CBCC_ONBOARDING_POPUP_VIEWED),
  },
  'The delivery area': areaSessionSteps,
  'Messages on this phone': inboxSessionSteps,
  'Whom reports of crashes name': { atSessionEnd: () => CrashReporter.setAttribute('USER_ID', '') },
  'Lists that led to the basket': { atSessionEnd: productLists.forget },
  'The basket': cartSessionSteps,
  'Orders without their code': {
    atSessionEnd: (wasSignedIn) => wasSignedIn && rootSecrets.ordersAwaitingCode.write(''),
  },
  'Changes that services show late': { atSessionEnd: () => rootSecrets.acceptedChanges.write('') },
  'Favourites and lists': { afterSignIn: marksAfterSignIn },
};
