/*
 * Keeps the shopper's OAuth tokens for the Hybris back end, both in memory (`service.tokens`) and
 * in StorageService. The sign-in methods, the guest login and the renewal ask UserRepository for a
 * token, label the answer with a user type and hand it to `saveUserToken`, which updates storage
 * first and memory last. Calls to `begin` mark each change of session, so that an answer requested
 * earlier can notice that it is late. `getAccessToken` reads memory alone and turns to storage or
 * a guest login when memory is empty, while `refreshTokens` decides at launch which session
 * continues.
 */
import { ApiClientError } from '@/api/ApiClientError';
import { GrantTypes, UserTypes } from '@/api/ApiConstants';
import type { AuthHelper } from '@/api/AuthHelper';
import { HttpStatusCode } from '@/api/HttpConstants';
import { clearRefusedSession } from '@/api/hybris/refusedSession';
import { isRefusal } from '@/api/isRefusal';
import { TraceIDUtils } from '@/api/TraceIDUtils';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { StorageService } from '@/storage/StorageService';
import type { TokenFacts, TokenRecord } from '@/storage/tokenStorage';
import { latestOnly } from '@/utils/latestOnly';
import { singleFlight } from '@/utils/singleFlight';
import { ANONYMOUS } from '../AuthConstants';
import { accountCalls } from '../hybris/accountCalls';
import { codeCalls } from '../hybris/codeCalls';
import { UserRepository } from './UserRepository';

type Session = TokenRecord & Partial<TokenFacts>;

/**
 * Shared by several places, so nothing may write into it; `remember` puts a new object in
 * `service.tokens` instead.
 */
const NOBODY = { accessToken: '', refreshToken: '' };
const { isUserTypeGuest } = StorageService;

/** Tells a late answer that somebody has signed in or out since it was asked for. */
const begin = latestOnly();

const getTokenPayload = () => ({ client_id: ConfigHelper.getClientId() });

const storedSession = async (): Promise<Session | null> => {
  // Has to finish before the read, otherwise a session that it removes could still be returned.
  await clearRefusedSession();
  return StorageService.getUserToken();
};

/**
 * Changes memory only. A record without a refresh token leaves an empty string there, not
 * undefined.
 */
function remember({ access_token, refresh_token = '' }: TokenRecord): void {
  service.tokens = { accessToken: access_token, refreshToken: refresh_token };
}

async function saveUserToken(record: TokenRecord, isFacebook = false, isApple = false): Promise<void> {
  // Outdates guest logins and renewals that are still waiting, so their answers can't replace this
  // record.
  begin();
  // Must precede the two steps below: it empties storage and memory when no registered shopper is
  // signed in, so later it would wipe a guest record that was just saved.
  await service.clearGuestUserData();
  await StorageService.saveUserToken(record, isFacebook, isApple);
  remember(record);
}

/**
 * The answer is spread first, so both fields below win over it. Leaving out `username` therefore
 * erases the answer's own, which is why `loginWithCredentials` picks between the two names
 * beforehand.
 */
const registered = (answer: TokenRecord, username?: string): TokenRecord => ({
  ...answer,
  user_type: UserTypes.registered,
  username,
});

const loginGuest = singleFlight(async (): Promise<TokenRecord> => {
  const isCurrent = begin();
  const form = { grant_type: GrantTypes.clientCredentials, ...getTokenPayload() };
  const record = { ...(await UserRepository.loginGuest(form)), user_type: UserTypes.guest };
  // If the session changed during the request, the stored record wins and the guest's is dropped.
  // After a sign-out nothing is stored, so the guest's record is saved after all.
  const newer = isCurrent() ? null : await storedSession();
  if (newer) return newer;
  await saveUserToken(record);
  return record;
});

const updateRefreshToken = singleFlight(async (): Promise<TokenRecord> => {
  const isCurrent = begin();
  const session = await storedSession();
  if (!session?.refresh_token) throw new ApiClientError('', { statusCode: HttpStatusCode.Unauthorized });
  // `expires_at` belongs to the old token and is left out. `sign_in_type` is left out too, but
  // returns as the two flags passed to `saveUserToken`.
  const { expires_at: _, sign_in_type, refresh_token, ...kept } = session;
  const form = { ...getTokenPayload(), refresh_token, grant_type: GrantTypes.refreshToken };
  const answer = await UserRepository.refreshToken(form);
  // Saving now would overwrite the session of whoever signed in, or undo a sign-out.
  if (!isCurrent()) throw new Error('The session has changed since');
  // The old refresh token comes first and serves as a fallback: with `r1` stored, an answer
  // containing `r2` gives `r2`, and an answer without one keeps `r1`.
  const record = registered({ refresh_token, ...kept, ...answer }, session.username);
  await saveUserToken(record, sign_in_type === 'facebook', sign_in_type === 'apple');
  return record;
});

/** At the first call of a run: the stored session as it is, else a guest's. */
const settle = singleFlight(async (): Promise<void> => {
  const stored = await storedSession();
  // Storage is copied to memory only while memory is still empty, because a sign-in may have
  // filled it during the read.
  if (!stored) await loginGuest();
  else if (!service.tokens.accessToken) remember(stored);
});

/**
 * The exact moment counts as over: `expires_at` 5000 is over at 5000 but not at 4999. A session
 * without the field never counts as over.
 */
const isOver = ({ expires_at }: Session): boolean => expires_at !== undefined && expires_at <= Date.now();

const session: AuthHelper = {
  async getAccessToken() {
    // Without a token the shop's open pages still load.
    if (!service.tokens.accessToken) await settle().catch(() => {});
    return service.tokens.accessToken || undefined;
  },
  /** The shopper's own name stays out of addresses. */
  getUserId: async () => ((await service.isLoggedUser()) ? 'current' : ANONYMOUS),
  isLoggedUser: StorageService.isLoggedInUser,
  async clearGuestUserData() {
    if (await service.isLoggedUser()) return;
    service.tokens = NOBODY;
    await StorageService.userTokenClear();
  },
  updateRefreshToken,
  loginGuest,
};

const service = {
  ...session,
  ...accountCalls,
  ...codeCalls,
  /** The tokens of this run; empty until the first session. */
  tokens: NOBODY,

  async loginWithCredentials(username: string, password: string): Promise<TokenRecord> {
    const form = { username, password, ...getTokenPayload(), grant_type: GrantTypes.password };
    const answer = await UserRepository.login(form, await LocaleService.getCountryCodeForApi());
    const record = registered(answer, answer.username || username);
    await saveUserToken(record);
    return record;
  },
  async loginWithFacebook(facebookToken: string, username: string): Promise<TokenRecord> {
    const answer = await UserRepository.loginWithFacebook({
      pathParams: accountCalls.sitePathParams(),
      data: { appId: ConfigHelper.getAppId(), ...getTokenPayload(), facebook_token: facebookToken },
    });
    const record = { ...registered(answer, username), facebookToken, password: ' ' };
    await saveUserToken(record, true);
    return record;
  },
  async loginWithApple(
    identityToken: string,
    authorizationCode: string,
    username: string,
    fullName: string,
    firstName: string,
  ): Promise<TokenRecord> {
    // May trigger a guest login through `settle`. If that fails, the error is swallowed there and
    // an empty string is sent.
    const accessToken = (await service.getAccessToken()) ?? '';
    const traceId = await service.getTraceId();
    const answer = await UserRepository.loginWithApple({
      pathParams: accountCalls.sitePathParams(),
      payload: { authorizationCode, identityToken, accessToken, traceId },
      params: { ...getTokenPayload(), appId: ConfigHelper.getAppId(), fullName, firstName },
    });
    const record = { ...registered(answer, username), appleToken: identityToken };
    await saveUserToken(record, false, true);
    return record;
  },
  async registerUser(
    data: Record<string, unknown> & { login: string },
    username = data.login,
    allowExistingMobileNumber = false,
  ): Promise<TokenRecord> {
    const answer = await UserRepository.registerUser({
      pathParams: accountCalls.sitePathParams(),
      params: {
        appId: ConfigHelper.getAppId(),
        clientId: ConfigHelper.getClientId(),
        allowExistingMobileNumber,
      },
      data,
    });
    const record = registered(answer, username);
    await saveUserToken(record);
    return record;
  },
  saveUserToken,
  getTokenPayload,

  /**
   * The session that a launch goes on with. A shopper whose tokens the back end no longer renews goes on as a
   * guest; a lost connection leaves everything as it is, for the next try.
   */
  async refreshTokens(): Promise<TokenRecord | undefined> {
    const stored = await storedSession();
    if (!stored || (isUserTypeGuest(stored.user_type) && isOver(stored))) return loginGuest();
    if (isUserTypeGuest(stored.user_type)) {
      remember(stored);
      return stored;
    }
    try {
      return await updateRefreshToken();
    } catch (error) {
      // Any other error leaves the stored tokens untouched, so the next launch can try the renewal
      // again.
      if (!isRefusal(error)) throw error;
      // Comes before the guest login, so the refused tokens are gone even if that login fails.
      await service.forgetTokens();
      return loginGuest();
    }
  },
  /** Before anything else at a sign-out: whatever fails after it, nobody is signed in. */
  async forgetTokens(): Promise<void> {
    // A renewal still waiting for its answer now fails its `isCurrent` check instead of storing
    // the shopper's tokens again.
    begin();
    service.tokens = NOBODY;
    await StorageService.userTokenClear();
  },
  getTraceId: TraceIDUtils.getTraceId,
  saveTraceId: TraceIDUtils.saveTraceId,
};

/** The shopper's session at the Hybris back end. */
export const HybrisAuthenticationService = service;
