import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { pause } from '@/platform/pause';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { CommonActions } from '@/store/CommonActions';
import { dispatch } from '@/store/dispatch';
import { singleFlight } from '@/utils/singleFlight';
import { runSteps } from '../sessionSteps';
import { attempt } from '../state/attempt';
import { guestDimensions } from '../state/guestDimensions';
import { isSignedIn } from '../state/isSignedIn';
import { UserActions } from '../state/UserActions';
import { leftoverData } from './leftoverData';
import { SessionService } from './SessionService';
import { endOfSession } from './sessionChanges';

/** Milliseconds for each feature's last calls to the back end. */
const TIMEOUT_MS = 3000;

/**
 * Ends the session. Running requests are dropped from the first step on, and every step is tried, so that no personal
 * data stays behind.
 */
async function runSignOutSteps(isRefused: boolean): Promise<boolean> {
  const wasSignedIn =
    isSignedIn() || (await StorageService.isLoggedInUser()) || (await leftoverData.isMarked());
  if (wasSignedIn) await attempt('Marking the end of the session', leftoverData.mark);
  if (wasSignedIn && !isRefused)
    await runSteps('beforeSignOut', (step) => Promise.race([step(), pause(TIMEOUT_MS)]));
  dispatch(UserActions.closeSession());
  const isSignedOut = await attempt('Forgetting the tokens', SessionService.discardSession);
  await attempt('Clearing the cart', () => StorageService.clearCart(wasSignedIn));
  await runSteps('atSessionEnd', (step) => step(wasSignedIn));
  dispatch(CommonActions.resetUserState());
  if (wasSignedIn) AnalyticsServiceHelper.trackSignOut();
  if (isHybris && wasSignedIn) {
    for (const dimension of guestDimensions) AnalyticsServiceHelper.setCustomDimension(dimension);
  }
  await attempt('Ending the session', leftoverData.unmark);
  // A refused session opens nothing any more, even if the phone can't delete all of it.
  return isSignedOut || (isRefused && !(await StorageService.isLoggedInUser()));
}

/**
 * Ends the session on this phone, also without a connection. When the back end itself has refused it, the last calls
 * are skipped. Tells whether the shopper is signed out.
 */
export const endSession = singleFlight((isRefused: boolean): Promise<boolean> => {
  const ending = runSignOutSteps(isRefused);
  endOfSession.track(ending);
  return ending;
});
