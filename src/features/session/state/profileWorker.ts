import { call, put, race, spawn, take } from 'redux-saga/effects';
import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpStatusCode';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { callBack, messageOf, type RequestResult } from '@/store/request';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import { type ProfileResponse, requestProfile, runProfileSteps } from './profileLoading';
import { UserActions } from './UserActions';

type Steps = Generator<unknown, void, never>;
type Action = ReturnType<typeof UserActions.fetchUserProfile>;

const failure = { status: false, message: 'Fetch Profile Failed' };

/** A newer request takes the place of an older one, and answers its callers too: they want the same profile. */
let waitingCallers: Action['payload'][] = [];
let waitingShopper = '';

function answerCallers(result: RequestResult & Partial<ProfileResponse>): void {
  const callers = waitingCallers;
  waitingCallers = [];
  for (const caller of callers) callBack('The profile', caller, result);
}

function addCaller(caller: Action['payload']): void {
  // Another shopper's profile is a failure for the caller.
  if (shopperNow() !== waitingShopper) answerCallers(failure);
  waitingShopper = shopperNow();
  waitingCallers.push(caller);
}

function* runStepsUntilSignOut(response: ProfileResponse, isFromSignIn: boolean): Steps {
  yield race([call(runProfileSteps, response, isFromSignIn), take(UserActions.closeSession)]);
}

/** A launch that doesn't wait for the profile learns only now that the back end refuses the shopper. */
const isLaunchRefused = (error: unknown): boolean =>
  isHybris &&
  ConfigHelper.isAppLaunchAsyncEnabled() &&
  error instanceof ApiClientError &&
  error.details.statusCode === HttpStatusCode.Unauthorized;

export function* fetchUserProfile({ payload }: Action): Steps {
  addCaller(payload);
  const hasShopperChanged = rememberShopperNow();
  try {
    const response: ProfileResponse = yield call(requestProfile);
    if (hasShopperChanged()) {
      answerCallers(failure);
      return;
    }
    yield put(UserActions.fetchUserProfile.done(response.profile));
    answerCallers({ status: true, message: '', ...response });
    yield spawn(runStepsUntilSignOut, response, payload.isFromSignIn);
  } catch (error) {
    Logger.warn(`Failed to fetch full user profile. Error: ${messageOf(error)}`);
    const hasChanged = hasShopperChanged();
    if (!hasChanged) yield put(UserActions.fetchUserProfile.failed(messageOf(error)));
    answerCallers(failure);
    if (!hasChanged && isLaunchRefused(error)) yield put(UserActions.logoutUser({ isRefused: true }));
  }
}
