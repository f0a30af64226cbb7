import { call, put, race, select, spawn, take } from 'redux-saga/effects';
import { messageOf, type RequestResult } from '@/store/request';
import { shopperOf } from '@/store/shopper';
import { rememberShopper } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import { handleProfile, handleProfileFailure, loadProfile, type ProfileAnswer } from './profileLoading';
import { UserActions } from './UserActions';
import type { UserState } from './userReducer';

type Steps = Generator<unknown, void, never>;
type Action = ReturnType<typeof UserActions.fetchUserProfile>;
type Callback = NonNullable<Action['payload']['callback']>;

const failure = { status: false, message: 'Fetch Profile Failed' };

/** A newer request takes the place of an older one, and answers its callers too: they want the same profile. */
let waitingCallbacks: Callback[] = [];
let waitingShopper = '';

function answerCallers(result: RequestResult & Partial<ProfileAnswer>): void {
  const callbacks = waitingCallbacks;
  waitingCallbacks = [];
  for (const callback of callbacks) {
    try {
      callback(result);
    } catch (error) {
      Logger.error('A callback of the profile failed', error);
    }
  }
}

function addCaller(shopper: string, callback?: Callback): void {
  // Another shopper's profile is a failure for the caller.
  if (shopper !== waitingShopper) answerCallers(failure);
  waitingShopper = shopper;
  if (callback) waitingCallbacks.push(callback);
}

/** Steps after the profile has loaded. They end with the session. */
function* runProfileSteps(profileAnswer: ProfileAnswer, isFromSignIn: boolean): Steps {
  yield race([call(handleProfile, profileAnswer, isFromSignIn), take(UserActions.closeSession)]);
}

export function* fetchUserProfile({ payload }: Action): Steps {
  const state: { user: UserState } = yield select();
  addCaller(shopperOf(state), payload.callback);
  const hasShopperChanged = yield* rememberShopper();
  try {
    const profileAnswer: ProfileAnswer = yield call(loadProfile, state);
    if (yield* hasShopperChanged()) {
      answerCallers(failure);
      return;
    }
    yield put(UserActions.fetchUserProfile.done(profileAnswer.profile));
    answerCallers({ status: true, ...profileAnswer });
    yield spawn(runProfileSteps, profileAnswer, payload.isFromSignIn);
  } catch (error) {
    Logger.warn(`Failed to fetch full user profile. Error: ${messageOf(error)}`);
    const hasChanged = yield* hasShopperChanged();
    if (!hasChanged) yield put(UserActions.fetchUserProfile.failed(messageOf(error)));
    answerCallers(failure);
    if (!hasChanged) yield* handleProfileFailure(error);
  }
}
