import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpStatusCode';
import { removeEmptyValues } from '@/api/removeEmptyValues';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { readModel, writeModel } from '@/models/model';
import type { HttpAnswer } from '@/platform/HttpExchangeTypes';
import { StorageService } from '@/storage/StorageService';
import type { TokenRecord } from '@/storage/tokenStorage';
import { dispatch } from '@/store/dispatch';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import { withTimeout } from '@/utils/withTimeout';
import { LoginResponse } from '../models/LoginResponse';
import {
  cancelSessionRequests,
  openSession,
  SessionChanged,
  withSessionLock,
} from '../services/sessionChanges';
import { UserActions } from '../state/UserActions';
import { AuthFailure, fail } from './AuthError';
import { BLAuthFlowApi } from './BLAuthFlowApi';
import { CookieManager } from './CookieManager';

/** The tokens of this run. */
export const tokens: { member?: string; guest?: string } = {};

/** Milliseconds for all steps of a renewal, because the launch waits for it. */
const TIMEOUT_MS = 15_000;

/** Returns nothing for an answer without a token. After a renewal, `session` has what the answer leaves out. */
export function readLoginResponse({ body }: HttpAnswer, session?: object | null): LoginResponse | undefined {
  try {
    const facts = removeEmptyValues(JSON.parse(body), (value) => !value);
    return readModel(LoginResponse, { ...session, access_token: undefined, ...facts });
  } catch {
    return undefined;
  }
}

async function saveSession(response: LoginResponse, isRenewal: boolean): Promise<TokenRecord> {
  const { access_token, email_address: username, signInType } = response;
  const record = { ...writeModel(response), access_token, username, user_type: 'registered' as const };
  const isSocial = signInType === 'facebook' || signInType === 'apple';
  // Cookies first: without them, a shopper who closes the app now is signed out.
  await StorageService.setCookieOnDevice(CookieManager.getCookieHeader());
  await StorageService.saveUserToken(record, isSocial ? signInType : 'email');
  await StorageService.saveUserSegmentationIds(response.customer_segment_ids);
  tokens.member = access_token;
  dispatch(UserActions.loginSuccessResponse(writeModel(response)));
  // Open pages load again now, and those known are the guest's.
  if (!isRenewal) dispatch(UserActions.fetchUserSegmentation());
  return record;
}

/** Resolves to nothing for an answer without a token, as after a registration whose e-mail must be confirmed first. */
export const openSessionIfGiven = (
  requestToken: () => Promise<HttpAnswer>,
  isRenewal = false,
): Promise<TokenRecord | undefined> =>
  openSession(
    requestToken,
    async (answer) => {
      const response = readLoginResponse(answer, isRenewal ? await StorageService.getUserToken() : null);
      return response && saveSession(response, isRenewal);
    },
    isRenewal,
  );

export const openBLSession = async (
  ...request: Parameters<typeof openSessionIfGiven>
): Promise<TokenRecord> => (await openSessionIfGiven(...request)) ?? fail('TokenResponseError');

const isRefusal = (error: unknown): boolean => error instanceof AuthFailure && error.isRefusal;

/**
 * Asks twice, because the launch and every call wait for the token. A single refusal may only mean that the server got
 * its one-time code twice.
 */
const requestToken = (): Promise<HttpAnswer> =>
  BLAuthFlowApi.requestTokenSilently().catch((error) => {
    if (error instanceof SessionChanged) throw error;
    return BLAuthFlowApi.requestTokenSilently();
  });

const refusalError = () => new ApiClientError('', { statusCode: HttpStatusCode.Unauthorized });

async function requestRenewal(): Promise<HttpAnswer> {
  // A failed sign-in may have replaced the cookies, so the stored ones are put back.
  const storedCookies = await StorageService.getCookieFromDevice();
  if (storedCookies) CookieManager.restoreCookies(storedCookies);
  if (!CookieManager.getCookieHeader()) throw refusalError();
  return withTimeout(TIMEOUT_MS, requestToken());
}

/** Requests a new token for the session in the stored cookies. */
export const renewSession = singleFlight(async (): Promise<TokenRecord> => {
  try {
    return await openBLSession(requestRenewal, true);
  } catch (error) {
    if (!isRefusal(error)) throw error;
    AnalyticsServiceHelper.trackSilentAuthFailure();
    throw refusalError();
  }
});

/** The first step of a sign-out: whatever fails later, nobody is signed in. */
export async function discardSession(): Promise<void> {
  cancelSessionRequests();
  const cookies = await withSessionLock(async () => {
    const storedCookies = CookieManager.getCookieHeader() || (await StorageService.getCookieFromDevice());
    tokens.member = undefined;
    CookieManager.clearCookies();
    await Promise.all([
      StorageService.userTokenClear(),
      StorageService.setCookieOnDevice(''),
      StorageService.setBLCartGuestUserToken(''),
    ]);
    return storedCookies;
  });
  BLAuthFlowApi.logout(cookies).catch((error) =>
    Logger.info('Ending the session on the server failed', messageOf(error)),
  );
}
