import { ApiClientError } from '@/api/ApiClientError';
import { type AuthHelper, signInSession } from '@/api/AuthHelper';
import { ACCESS_TOKEN_HEADER } from '@/api/HeaderConstants';
import { HttpStatusCode } from '@/api/HttpStatusCode';
import { ConfigHelper } from '@/config/ConfigHelper';
import { NavigationService } from '@/navigation/NavigationService';
import { AppProcess } from '@/platform/AppProcess';
import { pause } from '@/platform/pause';
import { StorageService } from '@/storage/StorageService';
import type { SignInType, TokenFacts, TokenRecord } from '@/storage/tokenStorage';
import { singleFlight } from '@/utils/singleFlight';
import { attempt } from '../state/attempt';
import { leftoverData } from './leftoverData';
import { cancelSessionRequests, openSession, withSessionLock } from './sessionChanges';
import { throwIfSessionNeeded } from './sessionNeeded';
import { UserRepository } from './UserRepository';

const { isUserTypeGuest, getUserToken: readStoredSession } = StorageService;

/** Makes this the token of all calls. */
function setAccessToken(record: TokenRecord): TokenRecord {
  SessionService.accessToken = record.access_token;
  return record;
}

async function forgetGuestToken(): Promise<void> {
  if (await StorageService.isLoggedInUser()) return;
  SessionService.accessToken = '';
  await attempt('Forgetting the guest', StorageService.userTokenClear);
}

/** The session goes on even when the phone can't store it. */
async function saveTokens(record: TokenRecord, signInType?: SignInType): Promise<TokenRecord> {
  await attempt('Storing the session', () => StorageService.saveUserToken(record, signInType));
  return setAccessToken(record);
}

/** Signs the shopper in with the record that the back end gives; a failure leaves the session as it was. */
export const signInWith = (
  requestToken: () => Promise<TokenRecord>,
  signInType?: SignInType,
): Promise<TokenRecord> =>
  openSession(requestToken, (record) => saveTokens({ ...record, user_type: 'registered' }, signInType));

const requestGuestToken = (): Promise<TokenRecord> =>
  UserRepository.loginGuest({
    grant_type: 'client_credentials',
    client_id: ConfigHelper.getClientId(),
  });

/** The current token record. A guest's token that arrives late never replaces a shopper's. */
const loginGuest = singleFlight(async (): Promise<TokenRecord> => {
  const record = { ...(await requestGuestToken()), user_type: 'guest' as const };
  return withSessionLock(async () => {
    const storedRecord = await readStoredSession();
    return storedRecord && !isUserTypeGuest(storedRecord.user_type) ? storedRecord : saveTokens(record);
  });
});

async function requestRenewal() {
  const session = await withSessionLock(readStoredSession);
  if (!session?.refresh_token) throw new ApiClientError('', { statusCode: HttpStatusCode.Unauthorized });
  const { expires_at: _, ...storedRecord } = session;
  const response = await UserRepository.refreshToken({
    client_id: ConfigHelper.getClientId(),
    refresh_token: session.refresh_token,
    grant_type: 'refresh_token',
  });
  return { ...storedRecord, ...response, user_type: 'registered' as const, username: session.username };
}

const renewSession = singleFlight(
  (): Promise<TokenRecord> =>
    openSession(requestRenewal, (record) => saveTokens(record, record.sign_in_type), true),
);

/** For calls that come before the launch has restored the session. */
const ensureToken = singleFlight(async (): Promise<void> => {
  const storedRecord = await withSessionLock(async () => {
    const session = await readStoredSession();
    if (session && !SessionService.accessToken) setAccessToken(session);
    return session;
  });
  if (!storedRecord) await loginGuest();
});

const hasExpired = ({ expires_at }: TokenFacts): boolean =>
  expires_at !== undefined && expires_at <= Date.now();

/** Waits until the order confirmation is closed. */
async function restartAfterConfirmation(): Promise<void> {
  while (NavigationService.isInFront('orderConfirmation', {})) await pause(1000);
  AppProcess.restart();
}

const session: AuthHelper = {
  async getAccessToken() {
    // The shop's public pages load without a token.
    if (!SessionService.accessToken) await ensureToken().catch(() => {});
    return SessionService.accessToken || undefined;
  },
  isLoggedUser: StorageService.isLoggedInUser,
  forgetGuestToken: () => withSessionLock(forgetGuestToken),
  renewSession,
  loginGuest,
  /** Restarts the app, which clears the shopper's other data at its next start. */
  async endRefusedSession(): Promise<undefined> {
    throwIfSessionNeeded();
    await attempt('Marking the end of the session', leftoverData.mark);
    await attempt('Forgetting the tokens', SessionService.discardSession);
    restartAfterConfirmation();
  },
};

/** The shopper's session at the Hybris back end. */
export const SessionService = {
  ...session,
  /** The token of this run; empty until the first session. */
  accessToken: '',
  /** Lets the clients send the shopper's token. */
  start(): void {
    SessionService.accessToken = '';
    signInSession.provide(SessionService);
  },

  /** Headers of a call in the name of a guest, whoever is signed in. A guest's own calls need none. */
  requestGuestHeaders: async () =>
    (await StorageService.isLoggedInUser())
      ? { [ACCESS_TOKEN_HEADER]: (await requestGuestToken()).access_token }
      : undefined,

  /** The session for a launch, renewed for a shopper. Without a connection everything stays for the next try. */
  async restoreTokens(): Promise<TokenRecord> {
    const storedRecord = await withSessionLock(readStoredSession);
    const isGuest = !storedRecord || isUserTypeGuest(storedRecord.user_type);
    // Only a session with a refresh token is renewed before it has expired.
    const isFixed = isGuest || !storedRecord.refresh_token;
    if (isFixed && storedRecord?.access_token && !hasExpired(storedRecord))
      return setAccessToken(storedRecord);
    return isGuest ? loginGuest() : renewSession();
  },
  /** The first step of a sign-out: whatever fails later, nobody is signed in. */
  async discardSession(): Promise<void> {
    cancelSessionRequests();
    await withSessionLock(async () => {
      SessionService.accessToken = '';
      await StorageService.userTokenClear();
    });
  },
};
