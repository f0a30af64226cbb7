import { HttpStatusCode } from '@/api/HttpStatusCode';
import { isOffline } from '@/api/isOffline';
import { isSignInRefused } from '@/api/sessionRefusals';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { HttpAnswer } from '@/platform/HttpExchangeTypes';
import type { AppleIdentity, FacebookIdentity } from '@/platform/SocialSignInTypes';
import { StorageService } from '@/storage/StorageService';
import { generateUUID } from '@/utils/generateUUID';
import { guardSession } from '../services/sessionChanges';
import { AuthError, fail, trackAuthError, Url } from './AuthError';
import { exchange, send, unansweredError } from './authExchange';
import {
  authorizeQuery,
  type BLRegistration,
  clientId,
  csrfToken,
  redirectUri,
  registrationForm,
} from './authForms';
import { hasErrorParameter, isFormRefused, isSessionEnded, readRedirect } from './authRedirects';
import { CookieManager } from './CookieManager';

const { Ok, MovedPermanently, MovedTemporarily, InternalServerError } = HttpStatusCode;

interface Credentials {
  username: string;
  password: string;
}

/** For changes: a gateway's response doesn't tell what the server has done. */
async function exchangeOrThrow(...request: Parameters<typeof exchange>): Promise<HttpAnswer> {
  const response = await exchange(...request);
  if (response.status >= InternalServerError) throw unansweredError(response.status);
  return response;
}

const appHost = (): string => ConfigHelper.getEnvSpecificAppHostName();

async function requestToken(host: string, grant: Record<string, string>): Promise<HttpAnswer> {
  const form = { ...grant, redirect_uri: redirectUri(host), client_id: clientId() };
  const response = await exchange(`${host}/${Url.token}`, { form, withCookies: true });
  return response.status === Ok && response.body.includes('access_token')
    ? response
    : fail('TokenResponseError', Url.token, isSessionEnded(response, host));
}

const exchangeCode = (code: string, host: string): Promise<HttpAnswer> =>
  requestToken(host, { grant_type: 'authorization_code', code });

/** The address of the login page. Fails when somebody is signed in, because the server then sends a code at once. */
async function requestLoginPage(host: string, state: string): Promise<string> {
  const { location } = await exchange(`${host}/${Url.preAuth}?${authorizeQuery(host, state)}`);
  if (!location) return fail('Unknown', Url.preAuth);
  if (readRedirect(location).code) {
    // The next press starts from the beginning.
    CookieManager.clearCookies();
    fail('SessionActive', Url.preAuth);
  }
  return location;
}

/** Returns the address that the server leads back to. */
async function submitCredentials(loginPage: string, credentials: Credentials, host: string): Promise<string> {
  await exchange(loginPage, { withCookies: true });
  const { username, password } = credentials;
  const form = { username, password, _csrf: csrfToken(), client_id: clientId() };
  const response = await exchange(`${host}/${Url.login}`, { form, withCookies: true });
  const { location, body } = response;
  if (isFormRefused(response)) {
    fail(`${location} ${body}`.includes('login.error.user-inactive') ? 'InactiveUser' : 'WrongCredentials');
  }
  return location ?? fail('Unknown', Url.login);
}

/** Requests a token for the session in the cookies, without asking the shopper. */
async function requestTokenSilently(): Promise<HttpAnswer> {
  const host = appHost();
  const sentState = generateUUID();
  const url = `${host}/${Url.preAuth}?${authorizeQuery(host, sentState)}&prompt=none`;
  const response = await exchange(url, { withCookies: true });
  const { code, state } = readRedirect(response.location);
  if (!code) fail('CodeNotFound', Url.preAuth, isSessionEnded(response, host));
  if (state !== sentState) fail('StateNotFound', Url.preAuth);
  // With the code, a server may give a new session in place of the stored one.
  await StorageService.setCookieOnDevice(CookieManager.getCookieHeader());
  return exchangeCode(code, host);
}

async function login(credentials: Credentials): Promise<HttpAnswer> {
  const host = appHost();
  const sentState = generateUUID();
  const loginPage = await requestLoginPage(host, sentState);
  const returnUrl = await submitCredentials(loginPage, credentials, host);
  const { code, state } = readRedirect((await exchange(returnUrl, { withCookies: true })).location);
  if (state !== sentState) fail('StateNotFound', Url.preAuth);
  if (!code) fail('CodeNotFound', Url.preAuth);
  return exchangeCode(code, host);
}

/** The server exchanges the provider's token for a one-time token, and that for an access token. */
async function socialLogin(
  provider: 'facebook' | 'apple',
  email: string,
  identity: Record<string, string>,
): Promise<HttpAnswer> {
  const host = appHost();
  const path = Url[provider];
  const query = `client_id=${clientId()}&username=${encodeURIComponent(email)}`;
  const form = { registration_id: provider, ...identity };
  const { status, body } = await exchange(`${host}/${path}?${query}`, { form });
  if (status !== Ok) fail('TokenResponseError', path);
  return requestToken(host, { grant_type: provider, token: JSON.parse(body).token, username: email });
}

const loginWithFacebook = ({ email, token, issuedAt, expiryAt }: FacebookIdentity): Promise<HttpAnswer> =>
  socialLogin('facebook', email, { token, issuedAt: String(issuedAt), expiresAt: String(expiryAt) });

const loginWithApple = ({ email, token, firstName, fullName }: AppleIdentity): Promise<HttpAnswer> =>
  socialLogin('apple', email, { identity_token: token, firstName, fullName, device_id: 'iphone' });

/** Signs in who has just registered. Without a token the account exists all the same, and the form's response counts. */
async function enterNewAccount({ email, password }: BLRegistration, formResponse: HttpAnswer) {
  const throwIfChanged = guardSession();
  return (
    (await requestTokenSilently().catch(throwIfChanged)) ??
    (await login({ username: email, password }).catch(throwIfChanged)) ??
    formResponse
  );
}

/** Resolves with a token response, or with the form's response when the shopper can't sign in yet. */
async function signup(registration: BLRegistration): Promise<HttpAnswer> {
  const host = appHost();
  const formUrl = `${host}/${Url.register}?${authorizeQuery(host, generateUUID())}`;
  const formPage = await exchange(formUrl, { withCookies: true }).catch(() => undefined);
  if (formPage?.status !== Ok) fail('RegisterUrl', Url.register);
  const submitPath = ConfigHelper.shouldEnableGuestOtpVerificationOvantiFlow()
    ? Url.registerSubmitWithOtp
    : Url.registerSubmit;
  const form = registrationForm(registration, host);
  const submitResponse = await exchangeOrThrow(`${host}/${submitPath}`, { form, withCookies: true });
  const { location } = submitResponse;
  if (!location) return fail('Unknown');
  if (location.includes(Url.login)) {
    return hasErrorParameter(location) ? fail('RegisterForm') : submitResponse;
  }

  const page = await exchangeOrThrow(location, { withCookies: true });
  // Servers tell the reason on the page or in its address.
  const isRefusedFor = (reason: string) => `${location} ${page.body}`.includes(`register.error.${reason}`);
  const isInUse = isRefusedFor('email-in-use');
  if (isInUse) trackAuthError(AuthError.AlreadyRegistered, Url.register);
  const isRedirect = page.status === MovedPermanently || page.status === MovedTemporarily;
  // A shop's front page, which follows a sign-up, may have a form for signing in.
  const isFormAgain = location.includes(Url.register) && isSignInRefused(page);
  const isRefused = isRefusedFor('') || hasErrorParameter(location) || isFormAgain;
  if (isRedirect || (page.status === Ok && !isRefused)) return enterNewAccount(registration, submitResponse);
  if (isRefusedFor('weak-password')) fail('WeakPassword');
  return fail(isInUse ? 'AlreadyRegistered' : 'RegisterForm');
}

/** Sends an e-mail with a link for a new password. */
async function requestPasswordReset(email: string): Promise<void> {
  const throwIfChanged = guardSession();
  CookieManager.clearCookies();
  try {
    const host = appHost();
    const { status } = await exchange(`${host}/${Url.resetPassword}?client_id=${clientId()}`);
    if (status !== Ok) fail('ResetForm', Url.resetPassword);
    const form = {
      username: email,
      _csrf: csrfToken(),
      client_id: clientId(),
      lang: ConfigHelper.getLanguage(),
    };
    const response = await exchange(`${host}/${Url.resetPassword}`, { form, withCookies: true });
    if (response.status !== Ok) fail('NotOk');
  } finally {
    // By now they may be those of a sign-in.
    throwIfChanged();
    CookieManager.clearCookies();
  }
}

/** Wants a living session: the server gives no reason for a refusal, so it must be the password. */
async function changePassword(currentPassword: string, newPassword: string): Promise<void> {
  const url = `${appHost()}/${Url.changePassword}`;
  // To a visitor without cookies the server may give a new session, which would replace the shopper's.
  const { status } = await exchange(`${url}?client_id=${clientId()}`, { withCookies: true });
  if (status !== Ok && status !== MovedTemporarily) fail('ResetForm');
  const form = {
    currentPassword,
    newPassword,
    newPasswordConfirm: newPassword,
    _csrf: csrfToken(),
    client_id: clientId(),
  };
  const response = await exchangeOrThrow(url, { form, withCookies: true });
  const isAccepted = response.status === Ok || response.status === MovedTemporarily;
  // Many servers lead to their sign-in page after a change, too. Only an error in the address refuses.
  const isRefused = response.location ? hasErrorParameter(response.location) : isFormRefused(response);
  if (!isAccepted || isRefused) fail('NotOk');
}

/** Ends the server's session. The phone has left it already, so the response's cookies are ignored. */
async function logout(cookies: string): Promise<void> {
  if (!cookies || isOffline()) return;
  await send({ method: 'GET', url: `${appHost()}/${Url.logout}`, headers: { Cookie: cookies } });
}

/** Talks to the Broadleaf authorisation server as a browser would, with forms, cookies and redirects. */
export const BLAuthFlowApi = {
  login,
  loginWithFacebook,
  loginWithApple,
  signup,
  requestPasswordReset,
  changePassword,
  logout,
  requestTokenSilently,
};
