import { areaOfSession } from '@/features/address/areaOfSession';
import { cartAfterSignIn, cartAtStart, cartBeforeSignOut } from '@/features/cart/cartOfSession';
import { marksAfterSignIn } from '@/features/favourites/marksOfSession';
import { inboxOfSession } from '@/features/inbox/inboxOfSession';
import { joinMemory } from '@/features/loyalty/services/joinMemory';
import { recentSearches } from '@/features/search/services/recentSearches';
import type { SessionSteps } from '@/features/session/sessionSteps';
import { CrashReporter } from '@/platform/CrashReporter';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

/** What each feature does when a session begins or ends, by what the log calls it. */
export const stepsOfFeatures: Record<string, SessionSteps> = {
  'The delivery area': areaOfSession,
  'Invitations to the loyalty programme': { atSignOut: joinMemory.forget },
  'Messages on this phone': inboxOfSession,
  'Recent searches': { atSignOut: recentSearches.clear },
  'Products seen on this phone': {
    atSignOut: () =>
      Promise.all(
        [LocalStorageKeys.RECENTLY_VIEWED_PRODUCTS, LocalStorageKeys.LAST_VIEWED_BASE_PRODUCT_ID].map((key) =>
          LocalStorage.remove(key),
        ),
      ),
  },
  'Whom reports of crashes name': { atSignOut: () => CrashReporter.setAttribute('USER_ID', '') },
  'The basket': {
    atStart: cartAtStart,
    afterSignIn: cartAfterSignIn,
    beforeSignOut: cartBeforeSignOut,
    // What one shopper left out of an order comes back into nobody else's basket.
    atSignOut: () => LocalStorage.remove(LocalStorageKeys.BL_DELETED_CARTITEMS),
  },
  'Favourites and lists': { afterSignIn: marksAfterSignIn },
};
