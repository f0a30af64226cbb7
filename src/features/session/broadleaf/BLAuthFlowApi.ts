import { HttpStatusCode } from '@/api/HttpConstants';
import { isOffline } from '@/api/isOffline';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { HttpAnswer } from '@/platform/HttpExchangeTypes';
import { StringUtils } from '@/utils/StringUtils';
import { AuthError, fail, trackAuthError, Url } from './AuthError';
import { exchange, send } from './authExchange';
import { CookieManager } from './CookieManager';
import { Helper, redirectUri } from './Helper';

const { Ok, MovedPermanently, MovedTemporarily, BadRequest, Unauthorized } = HttpStatusCode;
const ANTI_FORGERY_COOKIE = 'XSRF-TOKEN';
const SCOPES = ['USER', 'CUSTOMER_USER', 'INVENTORY_SUMMARY', 'CUSTOMER', 'SHIPPING_RATES'].join('%20');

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

export interface BLRegistration {
  email: string;
  firstName: string;
  lastName: string;
  password: string;
  /** Dialling code and number. */
  mobile: string;
  /** The code that proved the number. */
  otp?: string;
  ovantiAccountAction: 'claim' | 'create';
  dateOfBirthDay?: string;
  dateOfBirthMonth?: string;
  dataProcessingConsent?: boolean;
  receiveNewsletter?: boolean;
}

interface CodeAndState {
  code: string;
  state: string;
}

const appHost = (): string => ConfigHelper.getEnvSpecificAppHostName();
const clientId = (): string => ConfigHelper.getBroadleafClientID();
const formToken = (): string => CookieManager.getCookie(ANTI_FORGERY_COOKIE) ?? '';

/** The values are encoded already. */
const getAuthParams = (host: string, state: string): string =>
  [
    `client_id=${clientId()}`,
    `redirect_uri=${encodeURIComponent(redirectUri(host))}`,
    'response_type=code',
    `scope=${SCOPES}`,
    `state=${state}`,
  ].join('&');

const getSilentAuthParams = (host = appHost(), state = StringUtils.generateUUID()): string =>
  `${getAuthParams(host, state)}&prompt=none`;

function tokenOrFail(answer: HttpAnswer): HttpAnswer {
  const { status } = answer;
  if (status === Ok) return answer;
  return fail('TokenResponseError', Url.token, status === BadRequest || status === Unauthorized);
}

const requestToken = async (host: string, form: string): Promise<HttpAnswer> =>
  tokenOrFail(await exchange(`${host}/${Url.token}`, { form, withCookies: true }));

/** Follows the authorise request: to the login page, or back with a code when somebody is signed in. */
async function performPreAuthentication(host: string, state: string): Promise<string> {
  const { location } = await exchange(`${host}/${Url.preAuth}?${getAuthParams(host, state)}`);
  if (!location) return fail('Unknown', Url.preAuth);
  if (Helper.getCodeAndState(location).code) {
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
  const { location } = await exchange(`${host}/${Url.login}`, { form, withCookies: true });
  if (!location) return fail('Unknown', Url.login);
  const error = Helper.checkErrors(location);
  if (error) fail(error === 'inactive' ? 'InactiveUser' : 'WrongCredentials');
  return location;
}

/** Reads the data in a redirect to the app. */
const getAuthCode = async (url: string): Promise<CodeAndState> =>
  Helper.getCodeAndState((await exchange(url, { withCookies: true })).location);

/** A code for the session in the cookies. */
async function authorizeSilently(host: string): Promise<CodeAndState> {
  const sent = StringUtils.generateUUID();
  const url = `${host}/${Url.preAuth}?${getSilentAuthParams(host, sent)}`;
  const { location } = await exchange(url, { withCookies: true });
  const { code, state } = Helper.getCodeAndState(location);
  if (!code || state !== sent) fail('CodeNotFound', Url.preAuth, Helper.isLoginRequired(location));
  return { code, state };
}

const getAccessToken = (code: string, host: string): Promise<HttpAnswer> =>
  requestToken(host, Helper.getPostBodyForToken(code, host));

/** A token for the session in the cookies, without asking the shopper. */
async function silentAuthorization(): Promise<HttpAnswer> {
  const host = appHost();
  const { code } = await authorizeSilently(host);
  return getAccessToken(code, host);
}

async function login(credentials: Credentials): Promise<HttpAnswer> {
  const host = appHost();
  const sent = StringUtils.generateUUID();
  const loginPage = await performPreAuthentication(host, sent);
  const { code, state } = await getAuthCode(await authenticate(loginPage, credentials, host));
  if (state !== sent) fail('StateNotFound', Url.preAuth);
  if (!code) fail('CodeNotFound', Url.preAuth);
  return getAccessToken(code, host);
}

/** The server gives a one-time token for the provider's, and an access token for that one. */
async function socialLogin(
  path: string,
  email: string,
  form: Record<string, string>,
  tokenForm: (token: string, email: string, host: string) => string,
): Promise<HttpAnswer> {
  const host = appHost();
  const query = `client_id=${clientId()}&username=${encodeURIComponent(email)}`;
  const { status, body } = await exchange(`${host}/${path}?${query}`, { form });
  if (status !== Ok) fail('TokenResponseError', path);
  return requestToken(host, tokenForm(JSON.parse(body).token, email, host));
}

const loginWithFacebook = ({
  email,
  fbToken,
  issuedAt,
  expiryAt,
}: FacebookCredentials): Promise<HttpAnswer> =>
  socialLogin(
    Url.fbLogin,
    email,
    {
      registration_id: 'facebook',
      token: fbToken,
      issuedAt: String(issuedAt),
      expiresAt: String(expiryAt),
    },
    Helper.getPostFBBodyForToken,
  );

const loginWithApple = ({ email, ...identity }: AppleCredentials): Promise<HttpAnswer> =>
  socialLogin(
    Url.appleLogin,
    email,
    {
      registration_id: 'apple',
      identity_token: identity.appleIdentityToken,
      firstName: identity.firstName,
      fullName: identity.fullName,
      device_id: 'iphone',
    },
    Helper.getPostAppleBodyForToken,
  );

async function getRegistrationForm(host: string): Promise<number> {
  const query = getAuthParams(host, StringUtils.generateUUID());
  return (await exchange(`${host}/${Url.register}?${query}`, { withCookies: true })).status;
}

function submitRegistrationForm(registration: BLRegistration, host = appHost()): Promise<HttpAnswer> {
  const { email, firstName, lastName, password, mobile, otp = '', ovantiAccountAction } = registration;
  const { dateOfBirthDay, dateOfBirthMonth, dataProcessingConsent, receiveNewsletter } = registration;
  const path = ConfigHelper.shouldEnableGuestOtpVerificationOvantiFlow()
    ? Url.registerSubmitWithOtp
    : Url.registerSubmit;
  const form = {
    _csrf: formToken(),
    email,
    firstName,
    lastName,
    password,
    'password-clear': password,
    mobileNumber: mobile,
    passwordConfirmation: password,
    otp,
    returnTo: `${host}/`,
    preview: 'false',
    client_id: clientId(),
    ovantiAccountAction,
    ...(dateOfBirthDay && { dateOfBirthDay, dateOfBirthMonth }),
    ...(dataProcessingConsent !== undefined && { dataProcessingConsent: String(dataProcessingConsent) }),
    ...(receiveNewsletter !== undefined && { receiveNewsletter: String(receiveNewsletter) }),
  };
  return exchange(`${host}/${path}`, { form, withCookies: true });
}

/** Resolves with a token answer, or with the submit answer when the shopper must confirm the address first. */
async function signup(registration: BLRegistration): Promise<HttpAnswer> {
  const host = appHost();
  const formStatus = await getRegistrationForm(host).catch(() => 0);
  if (formStatus !== Ok) fail('RegisterUrl', Url.register);
  const submitted = await submitRegistrationForm(registration, host);
  if (!submitted.location) fail('Unknown');
  if (submitted.location.includes(Url.login)) {
    return Helper.checkErrors(submitted.location) ? fail('RegisterForm') : submitted;
  }

  const page = await exchange(submitted.location, { withCookies: true });
  const isInUse = Helper.isEmailIdInUse(page);
  if (isInUse) trackAuthError(AuthError.AlreadyRegistered, Url.register);
  const isRedirect = page.status === MovedPermanently || page.status === MovedTemporarily;
  if (isRedirect || (page.status === Ok && !Helper.hasError(page))) return silentAuthorization();
  if (Helper.isWeakPassword(page)) fail('WeakPassword');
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

async function changePassword(current: string, next: string, confirmation: string): Promise<'ok'> {
  const url = `${appHost()}/${Url.changePassword}`;
  const { status } = await exchange(`${url}?client_id=${clientId()}`);
  if (status !== Ok && status !== MovedTemporarily) fail('ResetForm');
  const form = {
    currentPassword: current,
    newPassword: next,
    newPasswordConfirm: confirmation,
    _csrf: formToken(),
    client_id: clientId(),
  };
  const { status: outcome, location = '' } = await exchange(url, { form, withCookies: true });
  // True when the server's session has ended and it asks for a sign-in. Nothing has changed then.
  const isTurnedAway = location.includes(Url.login) || Helper.checkErrors(location) !== undefined;
  return outcome === Ok || (outcome === MovedTemporarily && !isTurnedAway) ? 'ok' : fail('NotOk');
}

/** Ends the server's session. The phone has left it already, so the answer's cookies are ignored. */
async function logout(cookies: string): Promise<void> {
  if (!cookies || isOffline()) return;
  await send({ method: 'GET', url: `${appHost()}/${Url.logout}`, headers: { Cookie: cookies } });
}

/** The part of a browser in the conversation with the Broadleaf authorisation server, one step after another. */
export const BLAuthFlowApi = {
  login,
  loginWithFacebook,
  loginWithApple,
  signup,
  resetPassword,
  changePassword,
  logout,
  silentAuthorization,
  getSilentAuthParams,
};
