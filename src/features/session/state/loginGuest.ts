import { call } from 'redux-saga/effects';
import { StorageService } from '@/storage/StorageService';
import type { TokenRecord } from '@/storage/tokenStorage';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { SessionService } from '../services/SessionService';
import { enterAsGuest, startFeaturesForGuest } from './sessionWorkers';
import type { UserActions } from './UserActions';

/** Calls back even without a token, because the shop's public pages need none. */
export function* loginGuest({
  payload: callback,
}: ReturnType<typeof UserActions.loginGuest>): Generator<unknown, void, never> {
  let isGuest = false;
  try {
    const token: TokenRecord = yield call(SessionService.loginGuest);
    // Somebody may have signed in meanwhile and has another session.
    isGuest = StorageService.isUserTypeGuest(token.user_type);
    if (isGuest) yield* enterAsGuest(token);
  } catch (error) {
    Logger.warn('The guest token request failed', messageOf(error));
  } finally {
    callback();
  }
  if (isGuest) yield* startFeaturesForGuest();
}
