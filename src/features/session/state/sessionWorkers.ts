import { call, put } from 'redux-saga/effects';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import type { TokenRecord } from '@/storage/tokenStorage';
import { GUEST } from '../AuthConstants';
import { endSession } from '../services/endSession';
import { SessionService } from '../services/SessionService';
import { runSteps } from '../sessionSteps';
import { isSignedIn } from './isSignedIn';
import { type ContinueSession, UserActions } from './UserActions';

type Steps = Generator<unknown, void, never>;

const success = { status: true, message: '' };

/** Continues a session. A launch waits for the token only, a sign-in for the profile too. */
export function* enterSession({ payload }: { payload: ContinueSession }): Steps {
  const { token, initialLaunch = false, callback, basketLogin = false } = payload;
  if (StorageService.isUserTypeGuest(token.user_type)) {
    yield put(UserActions.loginGuestSuccess(token));
    callback?.(success);
    runSteps('atGuestStart', (step) => step());
    return;
  }
  yield put(UserActions.loginUserSuccess(token));
  if (initialLaunch) callback?.(success);
  yield put(UserActions.fetchUserProfile(initialLaunch ? undefined : callback, !initialLaunch));
  runSteps('afterSignIn', (step) => step({ basketLogin, initialLaunch }));
}

/** The shop's public pages need no token. */
const requestGuestToken = (): Promise<TokenRecord> => SessionService.loginGuest().catch(() => GUEST);

/** Ends the session and goes on as a guest. A repeated sign-out joins the running one, and both get its answer. */
export function* signOut({ payload }: ReturnType<typeof UserActions.logoutUser>): Steps {
  const { callback, isRefused = false } = payload;
  const status: boolean = yield call(endSession, isRefused);
  const reportResult = () => callback?.({ status, message: '' });
  // Home is drawn anew while the token is on its way.
  yield put(UserActions.fetchUserSegmentation());
  const token: TokenRecord = isHybris ? yield call(requestGuestToken) : GUEST;
  // Somebody may have signed in meanwhile.
  if (StorageService.isUserTypeGuest(token.user_type) && !isSignedIn())
    yield* enterSession({ payload: { token, callback: reportResult } });
  else reportResult();
}
