import { HttpStatusCode } from '@/api/HttpConstants';
import { isOffline } from '@/api/isOffline';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { HttpAnswer } from '@/platform/HttpExchangeTypes';
import { generateUUID } from '@/utils/generateUUID';
import { AuthError, fail, trackAuthError, Url } from './AuthError';
import { exchange, send, unansweredError } from './authExchange';
import {
  authorizeQuery,
  type BLRegistration,
  clientId,
  formToken,
  redirectUri,
  registrationForm,
} from './authForms';
import { hasErrorParameter, isFormRefused, isSessionEnded, readRedirect } from './authRedirects';
import { CookieManager } from './CookieManager';

const { Ok, MovedPermanently, MovedTemporarily, InternalServerError } = HttpStatusCode;

export interface Credentials {
  username: string;
  password: string;
}

export interface FacebookCredentials {
  email: string;
  fbToken: string;
  issuedAt: number;
  expiryAt: number;
}

export interface AppleCredentials {
  email: string;
  appleIdentityToken: string;
  firstName: string;
  fullName: string;
}

const appHost = (): string => ConfigHelper.getEnvSpecificAppHostName();

async function requestToken(host: string, grant: Record<string, string>): Promise<HttpAnswer> {
  const form = { ...grant, redirect_uri: redirectUri(host), client_id: clientId() };
  const answer = await exchange(`${host}/${Url.token}`, { form, withCookies: true });
  return answer.status === Ok ? answer : fail('TokenResponseError', Url.token, isSessionEnded(answer, host));
}

/** Follows the authorise request: to the login page, or back with a code when somebody is signed in. */
async function performPreAuthentication(host: string, state: string): Promise<string> {
  const { location } = await exchange(`${host}/${Url.preAuth}?${authorizeQuery(host, state)}`);
  if (!location) return fail('Unknown', Url.preAuth);
  if (readRedirect(location).code) {
    // The next press starts from the beginning.
    CookieManager.clearCookies();
    fail('SessionActive', Url.preAuth);
  }
  return location;
}

async function authenticate(loginPage: string, credentials: Credentials, host: string): Promise<string> {
  await exchange(loginPage, { withCookies: true });
  const { username, password } = credentials;
  const form = { username, password, _csrf: formToken(), client_id: clientId() };
  const answer = await exchange(`${host}/${Url.login}`, { form, withCookies: true });
  const { location, body } = answer;
  if (isFormRefused(answer)) {
    fail(`${location} ${body}`.includes('login.error.user-inactive') ? 'InactiveUser' : 'WrongCredentials');
  }
  return location ?? fail('Unknown', Url.login);
}

/** A code for the session in the cookies. */
async function authorizeSilently(host: string): Promise<string> {
  const sentState = generateUUID();
  const url = `${host}/${Url.preAuth}?${authorizeQuery(host, sentState)}&prompt=none`;
  const answer = await exchange(url, { withCookies: true });
  const { code, state } = readRedirect(answer.location);
  if (!code) fail('CodeNotFound', Url.preAuth, isSessionEnded(answer, host));
  return state === sentState ? code : fail('StateNotFound', Url.preAuth);
}

const getAccessToken = (code: string, host: string): Promise<HttpAnswer> =>
  requestToken(host, { grant_type: 'authorization_code', code });

/** A token for the session in the cookies, without asking the shopper. */
async function silentAuthorization(): Promise<HttpAnswer> {
  const host = appHost();
  return getAccessToken(await authorizeSilently(host), host);
}

async function login(credentials: Credentials): Promise<HttpAnswer> {
  const host = appHost();
  const sentState = generateUUID();
  const loginPage = await performPreAuthentication(host, sentState);
  const returnUrl = await authenticate(loginPage, credentials, host);
  const { code, state } = readRedirect((await exchange(returnUrl, { withCookies: true })).location);
  if (state !== sentState) fail('StateNotFound', Url.preAuth);
  if (!code) fail('CodeNotFound', Url.preAuth);
  return getAccessToken(code, host);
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

const loginWithFacebook = ({
  email,
  fbToken,
  issuedAt,
  expiryAt,
}: FacebookCredentials): Promise<HttpAnswer> =>
  socialLogin('facebook', email, { token: fbToken, issuedAt: String(issuedAt), expiresAt: String(expiryAt) });

const loginWithApple = ({
  email,
  appleIdentityToken,
  firstName,
  fullName,
}: AppleCredentials): Promise<HttpAnswer> =>
  socialLogin('apple', email, {
    identity_token: appleIdentityToken,
    firstName,
    fullName,
    device_id: 'iphone',
  });

async function getRegistrationForm(host: string): Promise<number> {
  const query = authorizeQuery(host, generateUUID());
  return (await exchange(`${host}/${Url.register}?${query}`, { withCookies: true })).status;
}

function submitRegistrationForm(registration: BLRegistration, host: string): Promise<HttpAnswer> {
  const path = ConfigHelper.shouldEnableGuestOtpVerificationOvantiFlow()
    ? Url.registerSubmitWithOtp
    : Url.registerSubmit;
  return exchange(`${host}/${path}`, { form: registrationForm(registration, host), withCookies: true });
}

/** Resolves with a token answer, or with the submit answer when the shopper must confirm the address first. */
async function signup(registration: BLRegistration): Promise<HttpAnswer> {
  const host = appHost();
  const formStatus = await getRegistrationForm(host).catch(() => 0);
  if (formStatus !== Ok) fail('RegisterUrl', Url.register);
  const submitResponse = await submitRegistrationForm(registration, host);
  if (!submitResponse.location) fail('Unknown');
  if (submitResponse.location.includes(Url.login)) {
    return hasErrorParameter(submitResponse.location) ? fail('RegisterForm') : submitResponse;
  }

  const page = await exchange(submitResponse.location, { withCookies: true });
  const isRefused = (reason = '') => page.body.includes(`register.error.${reason}`);
  const isInUse = isRefused('email-in-use');
  if (isInUse) trackAuthError(AuthError.AlreadyRegistered, Url.register);
  const isRedirect = page.status === MovedPermanently || page.status === MovedTemporarily;
  if (isRedirect || (page.status === Ok && !isRefused())) return silentAuthorization();
  if (isRefused('weak-password')) fail('WeakPassword');
  return fail(isInUse ? 'AlreadyRegistered' : 'RegisterForm');
}

async function resetPassword(email: string): Promise<'ok'> {
  CookieManager.clearCookies();
  try {
    const host = appHost();
    const { status } = await exchange(`${host}/${Url.requestResetPassword}?client_id=${clientId()}`);
    if (status !== Ok) fail('ResetForm', Url.requestResetPassword);
    const form = {
      username: email,
      _csrf: formToken(),
      client_id: clientId(),
      lang: ConfigHelper.getLanguage(),
    };
    const answer = await exchange(`${host}/${Url.resetPassword}`, { form, withCookies: true });
    return answer.status === Ok ? 'ok' : fail('NotOk');
  } finally {
    CookieManager.clearCookies();
  }
}

async function changePassword(
  currentPassword: string,
  newPassword: string,
  newPasswordConfirm: string,
): Promise<'ok'> {
  const url = `${appHost()}/${Url.changePassword}`;
  const { status } = await exchange(`${url}?client_id=${clientId()}`);
  if (status !== Ok && status !== MovedTemporarily) fail('ResetForm');
  const form = {
    currentPassword,
    newPassword,
    newPasswordConfirm,
    _csrf: formToken(),
    client_id: clientId(),
  };
  const answer = await exchange(url, { form, withCookies: true });
  if (answer.status >= InternalServerError) throw unansweredError(answer.status);
  const isChanged =
    [Ok, MovedTemporarily].some((status) => status === answer.status) && !isFormRefused(answer);
  return isChanged ? 'ok' : fail('NotOk');
}

/** Ends the server's session. The phone has left it already, so the answer's cookies are ignored. */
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
  resetPassword,
  changePassword,
  logout,
  silentAuthorization,
};
