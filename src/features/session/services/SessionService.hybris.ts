import { ApiClientError } from '@/api/ApiClientError';
import { GrantTypes, UserTypes } from '@/api/ApiConstants';
import type { AuthHelper } from '@/api/AuthHelper';
import { CommonService } from '@/api/CommonService';
import { ACCESS_TOKEN_HEADER } from '@/api/HeaderConstants';
import { HttpStatusCode } from '@/api/HttpConstants';
import { TraceIDUtils } from '@/api/TraceIDUtils';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { AppProcess } from '@/platform/AppProcess';
import { StorageService } from '@/storage/StorageService';
import type { SignInType, TokenFacts, TokenRecord } from '@/storage/tokenStorage';
import { singleFlight } from '@/utils/singleFlight';
import { ANONYMOUS } from '../AuthConstants';
import { codeCalls } from '../hybris/codeCalls';
import { attempt } from '../state/attempt';
import { deleteAccount } from './deleteAccount';
import { leftoverData } from './leftoverData';
import { beginSession, endOfSession, openSession, withSessionLock } from './sessionChanges';
import { UserRepository } from './UserRepository';

type Session = TokenRecord & Partial<TokenFacts>;

const NO_TOKENS = { accessToken: '', refreshToken: '' };
const { isUserTypeGuest } = StorageService;

const getTokenPayload = () => ({ client_id: ConfigHelper.getClientId() });

const readStoredSession: () => Promise<Session | null> = StorageService.getUserToken;

function holdTokens(record: TokenRecord): TokenRecord {
  const { access_token, refresh_token = '' } = record;
  service.tokens = { accessToken: access_token, refreshToken: refresh_token };
  return record;
}

/** Forgets the guest's token, never the guest's cart. */
async function forgetGuestToken(): Promise<void> {
  if (await StorageService.isLoggedInUser()) return;
  service.tokens = NO_TOKENS;
  await attempt('Forgetting the guest', StorageService.userTokenClear);
}

async function saveUserToken(record: TokenRecord, signInType?: SignInType): Promise<TokenRecord> {
  await forgetGuestToken();
  await StorageService.saveUserToken(record, signInType);
  return holdTokens(record);
}

/** Continues a session that the back end has just given, even when the phone can't store it. */
async function trySaveTokens(record: TokenRecord, signInType?: SignInType): Promise<TokenRecord> {
  await attempt('Storing the session', () => saveUserToken(record, signInType));
  return holdTokens(record);
}

/** Signs the shopper in with the record that the back end gives; a failure leaves the session as it was. */
async function signInWith(
  requestToken: () => Promise<TokenRecord>,
  signInType?: SignInType,
): Promise<TokenRecord> {
  await endOfSession.wait();
  return openSession(requestToken, (record) => saveUserToken(record, signInType));
}

const toRegistered = (answer: TokenRecord, username?: string): TokenRecord => ({
  ...answer,
  user_type: UserTypes.registered,
  username,
});

const requestGuestToken = (): Promise<TokenRecord> =>
  UserRepository.loginGuest({ grant_type: GrantTypes.clientCredentials, ...getTokenPayload() });

/** The current token record. A guest's token that arrives late never replaces a shopper's. */
const loginGuest = singleFlight(async (): Promise<TokenRecord> => {
  const record = { ...(await requestGuestToken()), user_type: UserTypes.guest };
  return withSessionLock(async () => {
    const storedRecord = await readStoredSession();
    return storedRecord && !isUserTypeGuest(storedRecord.user_type) ? storedRecord : trySaveTokens(record);
  });
});

async function requestRenewal() {
  const session = await withSessionLock(readStoredSession);
  if (!session?.refresh_token) throw new ApiClientError('', { statusCode: HttpStatusCode.Unauthorized });
  const { expires_at: _, sign_in_type, refresh_token, ...fields } = session;
  const form = { ...getTokenPayload(), refresh_token, grant_type: GrantTypes.refreshToken };
  const answer = await UserRepository.refreshToken(form);
  return { record: toRegistered({ refresh_token, ...fields, ...answer }, session.username), sign_in_type };
}

const updateRefreshToken = singleFlight(
  (): Promise<TokenRecord> =>
    openSession(requestRenewal, ({ record, sign_in_type }) => trySaveTokens(record, sign_in_type)),
);

/** Restores the stored session at the first call of a run, or begins one for a guest. */
const ensureToken = singleFlight(async (): Promise<void> => {
  const storedRecord = await withSessionLock(async () => {
    const session = await readStoredSession();
    if (session && !service.tokens.accessToken) holdTokens(session);
    return session;
  });
  if (!storedRecord) await loginGuest();
});

const hasExpired = ({ expires_at }: Session): boolean => expires_at !== undefined && expires_at <= Date.now();

const session: AuthHelper = {
  async getAccessToken() {
    // The shop's public pages load without a token.
    if (!service.tokens.accessToken) await ensureToken().catch(() => {});
    return service.tokens.accessToken || undefined;
  },
  /** Keeps the shopper's name out of URLs. */
  getUserId: async () => ((await service.isLoggedUser()) ? 'current' : ANONYMOUS),
  isLoggedUser: StorageService.isLoggedInUser,
  clearGuestUserData: () => withSessionLock(forgetGuestToken),
  updateRefreshToken,
  loginGuest,
  /** Restarts the app, which clears the shopper's other data at its next start. */
  async endSession(): Promise<undefined> {
    await attempt('Marking the end of the session', leftoverData.mark);
    await attempt('Forgetting the tokens', service.forgetTokens);
    AppProcess.restart();
  },
};

const service = {
  ...session,
  ...codeCalls,
  /** The tokens of this run; empty until the first session. */
  tokens: NO_TOKENS,

  async loginWithCredentials(username: string, password: string): Promise<TokenRecord> {
    const form = { username, password, ...getTokenPayload(), grant_type: GrantTypes.password };
    return signInWith(async () => {
      const answer = await UserRepository.login(form, await LocaleService.getCountryCodeForApi());
      return toRegistered(answer, answer.username || username);
    });
  },
  async loginWithFacebook(facebookToken: string, username: string): Promise<TokenRecord> {
    return signInWith(async () => {
      const answer = await UserRepository.loginWithFacebook({
        pathParams: CommonService.getBasePathParams(),
        data: { appId: ConfigHelper.getAppId(), ...getTokenPayload(), facebook_token: facebookToken },
      });
      return { ...toRegistered(answer, username), facebookToken, password: ' ' };
    }, 'facebook');
  },
  async loginWithApple(
    identityToken: string,
    authorizationCode: string,
    username: string,
    fullName: string,
    firstName: string,
  ): Promise<TokenRecord> {
    const requestToken = async () => {
      const accessToken = (await service.getAccessToken()) ?? '';
      const traceId = await TraceIDUtils.getTraceId();
      const answer = await UserRepository.loginWithApple({
        pathParams: CommonService.getBasePathParams(),
        payload: { authorizationCode, identityToken, accessToken, traceId },
        params: { ...getTokenPayload(), appId: ConfigHelper.getAppId(), fullName, firstName },
      });
      return { ...toRegistered(answer, username), appleToken: identityToken };
    };
    return signInWith(requestToken, 'apple');
  },
  async registerUser(
    data: Record<string, unknown> & { login: string },
    allowExistingMobileNumber: boolean,
  ): Promise<TokenRecord> {
    const params = {
      appId: ConfigHelper.getAppId(),
      clientId: ConfigHelper.getClientId(),
      allowExistingMobileNumber,
    };
    const request = { pathParams: CommonService.getBasePathParams(), params, data };
    return signInWith(async () => toRegistered(await UserRepository.registerUser(request), data.login));
  },
  forgotPassword: (userId: string) =>
    UserRepository.forgotPassword({
      pathParams: CommonService.getBasePathParams(),
      data: { appId: ConfigHelper.getAppId(), userId },
    }),
  resetPassword: (token: string, password: string) =>
    UserRepository.resetPassword({
      pathParams: CommonService.getBasePathParams(),
      params: { appId: ConfigHelper.getAppId() },
      data: { token, password },
    }),
  deleteAccount,
  /** Headers of a call in the name of a guest, whoever is signed in. A guest's own calls need none. */
  guestHeaders: async () =>
    (await service.isLoggedUser())
      ? { [ACCESS_TOKEN_HEADER]: (await requestGuestToken()).access_token }
      : undefined,

  /** Renews the session for a launch. Without a connection everything stays for the next try. */
  async refreshTokens(): Promise<TokenRecord> {
    const storedRecord = await withSessionLock(readStoredSession);
    if (!storedRecord || (isUserTypeGuest(storedRecord.user_type) && hasExpired(storedRecord)))
      return loginGuest();
    return isUserTypeGuest(storedRecord.user_type) ? holdTokens(storedRecord) : updateRefreshToken();
  },
  /** The first step of a sign-out: whatever fails later, nobody is signed in. */
  async forgetTokens(): Promise<void> {
    beginSession();
    await withSessionLock(async () => {
      service.tokens = NO_TOKENS;
      await StorageService.userTokenClear();
    });
  },
};

/** The shopper's session at the Hybris back end. */
export const SessionService = service;
