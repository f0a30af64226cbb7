import { call, cancelled, put } from 'redux-saga/effects';
import { HybrisUtils } from '@/api/HybrisUtils';
import { StorageService } from '@/storage/StorageService';
import type { TokenRecord } from '@/storage/tokenStorage';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { HybrisAuthenticationService } from '../../services/HybrisAuthenticationService';
import { beginForGuest, enterAsGuest } from '../sessionWorkers';
import { UserActions } from '../UserActions';

type Steps = Generator<unknown, void, never>;
type Guest = ReturnType<typeof UserActions.loginGuest>;
type Restore = ReturnType<typeof UserActions.refreshTokens>;

const failed = { status: false, message: '' };
const succeeded = { status: true, message: '' };

export function* loginGuest({ payload }: Guest): Steps {
  if (!payload) {
    Logger.info(HybrisUtils.apiErrorMessage());
    return;
  }
  let token: TokenRecord;
  try {
    token = yield call(HybrisAuthenticationService.loginGuest);
  } catch (error) {
    payload.callback?.(failed);
    yield put(UserActions.loginGuestFailure(messageOf(error)));
    return;
  } finally {
    if (yield cancelled()) payload.callback?.(failed);
  }
  // Somebody may have signed in meanwhile, and begins with a session of their own.
  const isGuest = StorageService.isUserTypeGuest(token.user_type);
  if (isGuest) yield* enterAsGuest(token);
  payload.callback?.(succeeded);
  if (isGuest) yield* beginForGuest();
}

/** Goes on where the last run of the app ended. */
export function* refreshTokens({ payload }: Restore): Steps {
  if (!payload) {
    Logger.info(HybrisUtils.apiErrorMessage());
    return;
  }
  const { callback, initialLaunch = false } = payload;
  let token: TokenRecord | undefined;
  try {
    token = (yield call(HybrisAuthenticationService.refreshTokens)) as TokenRecord | undefined;
  } catch (error) {
    callback?.(failed);
    yield put(UserActions.refreshTokensFailure(messageOf(error)));
    return;
  } finally {
    if (yield cancelled()) callback?.(failed);
  }
  if (!token) {
    callback?.(failed);
    yield put(UserActions.refreshTokensFailure(''));
  } else if (StorageService.isUserTypeGuest(token.user_type)) {
    yield* enterAsGuest(token);
    callback?.(succeeded);
    yield* beginForGuest();
  } else {
    yield put(UserActions.saveUserToken({ token, initialLaunch, authCallback: callback }));
  }
}
