import { AxiosError, type AxiosResponse, isAxiosError } from 'axios';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import { withTimeout } from '@/utils/withTimeout';
import type { ApiClient, CallConfig, Interceptor } from '../ApiClient';
import { type AuthHelper, signInSession } from '../AuthHelper';
import { currentShopper } from '../currentShopper';
import { TRACE_ID_HEADER } from '../HeaderConstants';
import { HttpStatusCode } from '../HttpStatusCode';
import { isOffline } from '../isOffline';
import { responseHeader } from '../responseHeader';
import { isRenewalRefused, isSignInRefused } from '../sessionRefusals';
import { TraceIDUtils } from '../TraceIDUtils';
import { unifyTypes } from '../unifyTypes';

class SessionEnded extends Error {}

/** The registered shopper's new token; nothing when the back end refuses one. */
async function renewShopperToken(session: AuthHelper): Promise<string | undefined> {
  try {
    const { user_type, access_token } = await session.renewSession();
    return user_type === 'registered' ? access_token : undefined;
  } catch (error) {
    if (isRenewalRefused(error)) return undefined;
    // A lost connection says nothing about the session.
    throw error;
  }
}

/** The token to use in place of a refused one: a renewed one, or a guest's when the session has ended. */
async function replaceToken(refusedToken: string | undefined, session: AuthHelper): Promise<string> {
  // A late failure may find that the token was renewed since its call was sent.
  const currentToken = await session.getAccessToken();
  if (currentToken && currentToken !== refusedToken) return currentToken;

  await session.forgetGuestToken();
  if (!(await session.isLoggedUser())) return (await session.loginGuest()).access_token;
  const token = await renewShopperToken(session);
  if (token) return token;
  const guestRecord = await session.endRefusedSession();
  if (!guestRecord) throw new SessionEnded();
  return guestRecord.access_token;
}

const RENEWAL_TIMEOUT_MS = 30_000;

/**
 * However many calls of all clients find their token expired, it is renewed once. A renewal that hangs counts as
 * failed, so that no call waits for ever and the next expiry starts a new one.
 */
const replaceTokenOnce = singleFlight((refusedToken: string | undefined, session: AuthHelper) =>
  withTimeout(RENEWAL_TIMEOUT_MS, replaceToken(refusedToken, session)),
);

/** A shopper's request is never repeated in the name of the next shopper. */
function isFromOtherShopper({ shopper: sender }: CallConfig): boolean {
  const shopper = currentShopper.current()?.();
  return Boolean(sender && shopper) && sender !== shopper;
}

/**
 * Rules for calls to a commerce back end: they fail at once while the phone is offline, carry the shopper's token, and
 * are repeated with a new token when it has expired. Their responses have the same types, however a service writes them.
 */
export abstract class SessionInterceptor implements Interceptor {
  /** Tells whether the call goes to the back end itself. Other hosts get no token and cannot end the session. */
  protected abstract isOwnCall(config: CallConfig, client: ApiClient): boolean;
  /** True for the call that requests a token, which carries none itself. */
  protected abstract isTokenCall(config: CallConfig): boolean;
  /** Adds what only this back end wants. */
  protected abstract addHeaders(config: CallConfig): Promise<void>;
  protected abstract tokenOf(config: CallConfig): string | undefined;
  protected abstract setToken(config: CallConfig, token: string): void;
  protected abstract isAccessTokenExpiredError(failure: AxiosError): boolean;

  /** A sign-in that is refused says nothing about the present token. */
  protected isSignInCall(config: CallConfig): boolean {
    return this.isTokenCall(config);
  }

  async prepare(config: CallConfig, client: ApiClient): Promise<CallConfig> {
    if (isOffline()) return Promise.reject({});
    if (!this.isOwnCall(config, client)) return config;
    if (isFromOtherShopper(config)) return Promise.reject({});
    await this.addHeaders(config);
    // Some calls set their own token, and a repeated call already has the new one.
    const needsToken = !this.tokenOf(config) && !this.isTokenCall(config);
    const token = needsToken && (await signInSession.current()?.getAccessToken());
    if (token) this.setToken(config, token);
    const traceId = await TraceIDUtils.getTraceId();
    if (traceId) config.headers.set(TRACE_ID_HEADER, traceId);
    return config;
  }

  receive(response: AxiosResponse, client: ApiClient): Promise<AxiosResponse> | undefined {
    const { config, request, status, data: body } = response;
    if (!this.isOwnCall(config, client)) return undefined;
    unifyTypes(body);
    TraceIDUtils.saveTraceId(responseHeader(response, TRACE_ID_HEADER)).catch((error) =>
      Logger.warn('The trace id could not be kept', error),
    );
    if (this.isSignInCall(config) || !isSignInRefused({ status, body })) return undefined;
    // A redirect has led to the sign-in page: the token was refused.
    const refusal = { ...response, status: HttpStatusCode.Unauthorized };
    const failure = new AxiosError('Sign-in needed', AxiosError.ERR_BAD_REQUEST, config, request, refusal);
    return this.recover(failure, client);
  }

  async recover(failure: unknown, client: ApiClient): Promise<AxiosResponse> {
    const session = signInSession.current();
    if (!session || !isAxiosError(failure) || !this.canRetry(failure, client)) throw failure;
    const config = failure.config as CallConfig;
    config._retry = true;
    try {
      this.setToken(config, await replaceTokenOnce(this.tokenOf(config), session));
    } catch (error) {
      Logger.warn('The token was not renewed', error);
      if (error instanceof SessionEnded) throw failure;
      // A failed renewal is no refusal: to the caller this is a call without an answer.
      throw new AxiosError('The token was not renewed', AxiosError.ERR_NETWORK, config, failure.request);
    }
    // What a member has ordered or changed is never sent in a guest's name.
    if (config.shopper && config.method !== 'get' && !(await session.isLoggedUser())) throw failure;
    return client.send(config);
  }

  private canRetry(failure: AxiosError, client: ApiClient): boolean {
    const config = failure.config as CallConfig | undefined;
    return (
      config !== undefined &&
      !config._retry &&
      this.isOwnCall(config, client) &&
      !this.isSignInCall(config) &&
      this.isAccessTokenExpiredError(failure)
    );
  }
}
