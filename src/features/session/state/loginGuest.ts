import { call, cancelled } from 'redux-saga/effects';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import { StorageService } from '@/storage/StorageService';
import type { TokenRecord } from '@/storage/tokenStorage';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { SessionService } from '../services/SessionService';
import { enterAsGuest, startFeaturesForGuest } from './sessionWorkers';
import type { UserActions } from './UserActions';

type Steps = Generator<unknown, void, never>;
type Guest = ReturnType<typeof UserActions.loginGuest>;

const failure = { status: false, message: '' };
const success = { status: true, message: '' };

export function* loginGuest({ payload }: Guest): Steps {
  if (!payload) {
    Logger.info(apiErrorMessage());
    return;
  }
  let token: TokenRecord;
  try {
    token = yield call(SessionService.loginGuest);
  } catch (error) {
    Logger.warn('The guest token request failed', messageOf(error));
    payload.callback?.(failure);
    return;
  } finally {
    if (yield cancelled()) payload.callback?.(failure);
  }
  // Somebody may have signed in meanwhile and has another session.
  const isGuest = StorageService.isUserTypeGuest(token.user_type);
  if (isGuest) yield* enterAsGuest(token);
  payload.callback?.(success);
  if (isGuest) yield* startFeaturesForGuest();
}
