import { call, put, select, spawn } from 'redux-saga/effects';
import { messageOf, type RequestResult } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { afterFailure, afterProfile, loadProfile, type ProfileAnswer } from './profileLoading';
import { UserActions } from './UserActions';
import type { UserState } from './userReducer';

type Steps = Generator<unknown, void, never>;
type Action = ReturnType<typeof UserActions.fetchUserProfile>;
type Callback = NonNullable<Action['payload']['callback']>;

/** A newer request takes the place of an older one, and answers its callers too. */
let waiting: Callback[] = [];

function answer(result: RequestResult & Partial<ProfileAnswer>): void {
  const callbacks = waiting;
  waiting = [];
  for (const callback of callbacks) {
    try {
      callback(result);
    } catch (error) {
      Logger.error('A callback of the profile failed', error);
    }
  }
}

export function* fetchUserProfile({ payload }: Action): Steps {
  if (payload.callback) waiting.push(payload.callback);
  try {
    const state: { user: UserState } = yield select();
    const loaded: ProfileAnswer = yield call(loadProfile, state);
    yield put(UserActions.fetchUserProfileSuccess(loaded.profile));
    answer({ status: true, ...loaded });
    yield spawn(afterProfile, loaded, payload.isFromSignIn);
  } catch (error) {
    Logger.warn(`Failed to fetch full user profile. Error: ${messageOf(error)}`);
    yield put(UserActions.fetchUserProfileFailure(messageOf(error)));
    answer({ status: false, message: 'Fetch Profile Failed' });
    yield* afterFailure(error);
  }
}
