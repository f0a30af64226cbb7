import { areaOfSession } from '@/features/address/areaOfSession';
import { cartAfterSignIn, cartAtStart } from '@/features/cart/cartOfSession';
import { marksAfterSignIn } from '@/features/favourites/marksOfSession';
import { inboxOfSession } from '@/features/inbox/inboxOfSession';
import { joinMemory } from '@/features/loyalty/services/joinMemory';
import { recentSearches } from '@/features/search/services/recentSearches';
import type { SessionSteps } from '@/features/session/sessionSteps';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

/** What each feature does when a session begins or ends, by what the log calls it. */
export const stepsOfFeatures: Record<string, SessionSteps> = {
  'The delivery area': areaOfSession,
  'Invitations to the loyalty programme': { atSignOut: joinMemory.forget },
  'Messages on this phone': inboxOfSession,
  'Recent searches': { atSignOut: recentSearches.clear },
  'Products seen on this phone': {
    atSignOut: () => LocalStorage.remove(LocalStorageKeys.RECENTLY_VIEWED_PRODUCTS),
  },
  'The basket': { atStart: cartAtStart, afterSignIn: cartAfterSignIn },
  'Favourites and lists': { afterSignIn: marksAfterSignIn },
};
