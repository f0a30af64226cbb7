import { call, put, race, select, spawn, take } from 'redux-saga/effects';
import { messageOf, type RequestResult } from '@/store/request';
import { shopperOf } from '@/store/shopper';
import { rememberShopper } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import { afterFailure, afterProfile, loadProfile, type ProfileAnswer } from './profileLoading';
import { UserActions } from './UserActions';
import type { UserState } from './userReducer';

type Steps = Generator<unknown, void, never>;
type Action = ReturnType<typeof UserActions.fetchUserProfile>;
type Callback = NonNullable<Action['payload']['callback']>;

const failed = { status: false, message: 'Fetch Profile Failed' };

/** A newer request takes the place of an older one, and answers its callers too: they want the same profile. */
let waiting: Callback[] = [];
let owner = '';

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

function wait(shopper: string, callback?: Callback): void {
  // Another shopper's profile is a failure for the caller.
  if (shopper !== owner) answer(failed);
  owner = shopper;
  if (callback) waiting.push(callback);
}

/** Steps after the profile has loaded. They end with the session. */
function* follow(loaded: ProfileAnswer, isFromSignIn: boolean): Steps {
  yield race([call(afterProfile, loaded, isFromSignIn), take(UserActions.closeSession)]);
}

export function* fetchUserProfile({ payload }: Action): Steps {
  const state: { user: UserState } = yield select();
  wait(shopperOf(state), payload.callback);
  const hasShopperChanged = yield* rememberShopper();
  try {
    const loaded: ProfileAnswer = yield call(loadProfile, state);
    if (yield* hasShopperChanged()) {
      answer(failed);
      return;
    }
    yield put(UserActions.fetchUserProfile.done(loaded.profile));
    answer({ status: true, ...loaded });
    yield spawn(follow, loaded, payload.isFromSignIn);
  } catch (error) {
    Logger.warn(`Failed to fetch full user profile. Error: ${messageOf(error)}`);
    const isForNobody = yield* hasShopperChanged();
    if (!isForNobody) yield put(UserActions.fetchUserProfile.failed(messageOf(error)));
    answer(failed);
    if (!isForNobody) yield* afterFailure(error);
  }
}
