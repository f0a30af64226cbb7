import { ConfigHelper } from '@/config/ConfigHelper';
import { readAddress } from '@/navigation/links/address';
import type { HttpAnswer } from '@/platform/HttpExchangeTypes';

/** The kinds of refusal that the sign-in tells apart. */
const SignInError = {
  inactiveBLError: 'login.error.user-inactive',
  inactiveUIError: 'inactive',
  otherError: 'other',
} as const;

const REGISTER_ERROR = 'register.error.';

type Fields = Record<string, string | undefined>;

const client = () => ({ client_id: ConfigHelper.getBroadleafClientID() });

/** The page that an authorise request and its token request both name. */
export const redirectUri = (host: string): string => `${host}/silent-callback.html`;

/** Fields without a value are left out. */
const getPostBody = (fields: Fields): string =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${encodeURIComponent(value!)}`)
    .join('&');

const socialBody = (provider: string) => (token: string, email: string, host: string) => {
  const fields = { grant_type: provider, token, username: email, redirect_uri: redirectUri(host) };
  return getPostBody({ ...fields, ...client() });
};

/** The complete address of a Location header. */
function locationUrl({ location }: Pick<HttpAnswer, 'location'>, requestUrl: string): string | undefined {
  if (!location) return undefined;
  if (/^[a-z][a-z\d+.-]*:/i.test(location)) return location;
  const [, scheme = '', host = '', path = ''] = /^([a-z]+:)(\/\/[^/?#]+)([^?#]*)/i.exec(requestUrl) ?? [];
  if (location.startsWith('//')) return scheme + location;
  if (location.startsWith('/')) return scheme + host + location;
  return `${scheme}${host}${location.startsWith('?') ? path : path.replace(/[^/]*$/, '')}${location}`;
}

/** Reads the reason for a refused sign-in from its redirect; nothing when it was accepted. */
function checkErrors(location: string): 'inactive' | 'other' | undefined {
  const error = readAddress(location).parameter('error');
  if (!error) return undefined;
  return error === SignInError.inactiveBLError ? SignInError.inactiveUIError : SignInError.otherError;
}

/** True when the server wants the shopper to sign in before it answers a silent request. */
const isLoginRequired = (location = ''): boolean =>
  readAddress(location).parameter('error') === 'login_required';

const carries = (mark: string) => (page?: Pick<HttpAnswer, 'body'>) => page?.body.includes(mark) ?? false;

/** Writes the authorisation server's forms and reads its redirects and pages. */
export const Helper = {
  getPostBody,
  locationUrl,
  getCodeAndState(location = ''): { code: string; state: string } {
    const { parameter } = readAddress(location);
    return { code: parameter('code'), state: parameter('state') };
  },
  checkErrors,
  isLoginRequired,
  getPostBodyForToken: (code: string, host: string): string =>
    getPostBody({
      grant_type: 'authorization_code',
      code,
      redirect_uri: redirectUri(host),
      ...client(),
    }),
  getPostFBBodyForToken: socialBody('facebook'),
  getPostAppleBodyForToken: socialBody('apple'),

  isEmailIdInUse: carries(`${REGISTER_ERROR}email-in-use`),
  isWeakPassword: carries(`${REGISTER_ERROR}weak-password`),
  hasError: carries(REGISTER_ERROR),
};
