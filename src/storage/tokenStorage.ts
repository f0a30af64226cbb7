import { LocaleService } from '@/i18n/LocaleService';
import { BuildConfig } from '@/platform/BuildConfig';
import { CredentialStore } from '@/platform/CredentialStore';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { Logger } from '@/utils/Logger';
import { parseJson } from '@/utils/parseJson';
import { credentials } from './credentials';
import { hostEntries } from './hostEntries';
import { LocalStorage } from './LocalStorage';
import { LocalStorageKeys } from './LocalStorageKeys';
import { prepareStorage } from './prepareStorage';
import { rootSecrets } from './rootSecrets';

/** The back end's response to a sign-in, with the shopper's name. */
export interface TokenRecord {
  access_token: string;
  refresh_token?: string;
  user_type: 'guest' | 'registered';
  username?: string;
  /** Lifetime in seconds. */
  expires_in?: number;
  facebookToken?: string;
  /** A blank for a Facebook account, which has none. Never the shopper's own. */
  password?: string;
  [field: string]: unknown;
}

export type SignInType = 'facebook' | 'apple' | 'email';

/** Everything about a session that isn't secret, for the key-value storage. */
export interface TokenFacts {
  user_type: 'guest' | 'registered';
  username?: string;
  /** Milliseconds since 1970. */
  expires_at?: number;
  sign_in_type?: SignInType;
}

const { appStateChanged, ...sessionEntries } = hostEntries;

export const isUserTypeGuest = (userType?: string): boolean => userType === 'guest';

export const readTokenFacts = (): Promise<TokenFacts | null> => LocalStorage.get(LocalStorageKeys.TOKEN);

export async function isLoggedInUser(): Promise<boolean> {
  const facts = await readTokenFacts();
  return facts !== null && !isUserTypeGuest(facts.user_type);
}

/** The account that Android's host app signs in with. The session doesn't depend on it. */
async function nameAccountToHost(userName: string, password: string): Promise<void> {
  if (!PlatformUtils.isAndroid()) return;
  await CredentialStore.setAccount(userName, password).catch((error) =>
    Logger.warn('The host app could not be told of the account', error),
  );
}

/** Clears the entries that aren't given. */
const writeHostEntries = (texts: Partial<Record<string, string>>): Promise<unknown> =>
  Promise.all(
    Object.entries(sessionEntries).map(([name, entry]) => credentials.set(entry, texts[name] ?? '')),
  );

/** Every store is emptied, even when one of them fails. Rejects if the phone keeps the secrets. */
export async function clearToken(): Promise<void> {
  const [isCleared] = await Promise.all([
    rootSecrets.session.write(''),
    LocalStorage.remove(LocalStorageKeys.TOKEN),
    nameAccountToHost('Guest', ''),
    writeHostEntries({}),
  ]);
  if (!isCleared) throw new Error('The phone keeps the session');
}

/** Asks the host app to read the shopper's state again. */
export async function setApplicationStateChangedFlag(): Promise<void> {
  await credentials.set(appStateChanged, PlatformUtils.isIOS() ? BuildConfig.CONCEPT : 'true');
}

async function shareSessionWithHost(token: TokenRecord, signInType: SignInType): Promise<void> {
  const { access_token, refresh_token, username = '', password, facebookToken } = token;
  const isAndroid = PlatformUtils.isAndroid();
  if (isUserTypeGuest(token.user_type)) {
    await nameAccountToHost('Guest', '');
    await writeHostEntries({ anonymousToken: access_token, userId: isAndroid ? 'Guest' : '' });
  } else {
    if (password) await nameAccountToHost(username, password);
    await writeHostEntries({
      accessToken: access_token,
      refreshToken: refresh_token,
      userType: signInType,
      userId: username,
      facebookToken: isAndroid ? facebookToken : '',
    });
  }
  await LocaleService.load();
  await LocaleService.shareWithHost();
  await setApplicationStateChangedFlag();
}

/**
 * The session is written first: its former refresh token is used up, so a shopper who closes the app now would be signed
 * out. Without the facts, a half-written session is ignored.
 */
export async function saveUserToken(token: TokenRecord, signInType: SignInType = 'email'): Promise<void> {
  // After an installation, this deletes the secrets of an earlier one.
  await prepareStorage();
  const { password: _, ...session } = token;
  await rootSecrets.session.write(JSON.stringify(session));
  const facts: TokenFacts = {
    user_type: token.user_type,
    username: token.username,
    expires_at: token.expires_in && Date.now() + token.expires_in * 1000,
    sign_in_type: isUserTypeGuest(token.user_type) ? undefined : signInType,
  };
  await LocalStorage.set(LocalStorageKeys.TOKEN, facts);
  await shareSessionWithHost(token, signInType);
}

/** The stored session with its secrets, or nothing. */
export async function getUserToken(): Promise<(TokenRecord & TokenFacts) | null> {
  // The order matters: after an update, reading the facts moves the secrets of the earlier release.
  const facts = await readTokenFacts();
  if (!facts) return null;
  const session = parseJson(await rootSecrets.session.read()) as TokenRecord | null | undefined;
  if (session) return { ...facts, ...session };
  // A shopper without tokens still has to be signed out. A guest begins anew.
  return isUserTypeGuest(facts.user_type) ? null : { ...facts, access_token: '' };
}
