import { isRefused } from '@/api/isRefused';
import { isSessionRefused, isSignInRefused } from '@/api/sessionRefusals';
import { readAddress } from '@/navigation/links/address';
import type { HttpAnswer } from '@/platform/HttpExchangeTypes';
import { parseJson } from '@/utils/parseJson';
import { Url } from './AuthError';

/** The complete address of a Location header. */
export function completeLocation(location: string | undefined, requestUrl: string): string | undefined {
  if (!location) return undefined;
  if (/^[a-z][a-z\d+.-]*:/i.test(location)) return location;
  const [, scheme = '', host = '', path = ''] = /^([a-z]+:)(\/\/[^/?#]+)([^?#]*)/i.exec(requestUrl) ?? [];
  if (location.startsWith('//')) return scheme + location;
  if (location.startsWith('/')) return scheme + host + location;
  return `${scheme}${host}${location.startsWith('?') ? path : path.replace(/[^/]*$/, '')}${location}`;
}

/** The code and state that the authorisation server gives in a redirect. Each is empty when it is missing. */
export function readRedirect(location = ''): { code: string; state: string } {
  const { parameter } = readAddress(location);
  return { code: parameter('code'), state: parameter('state') };
}

/** Servers call it `error`, `errorCode` or the like, with a value or without. */
export const hasErrorParameter = (location: string): boolean => /[?&][^#]*error/i.test(location);

const leadsToSignIn = (location: string): boolean => readAddress(location).path.includes(`/${Url.login}`);

/** The server doesn't accept what a form holds: it leads back to its sign-in page, names an error, or says no at once. */
export const isFormRefused = ({ location, ...reply }: HttpAnswer): boolean =>
  location
    ? leadsToSignIn(location) || hasErrorParameter(location)
    : isSignInRefused(reply) || isRefused(parseJson(reply.body));

/** The words of the standard for a fault of the server, since a redirect can't have status 500. */
const SERVER_FAULT = /[?&]error=(?:server_error|temporarily_unavailable)\b/;

/** The server wants another sign-in. Networks that want their own lead to another host, and a closed shop to its notice. */
export const isSessionEnded = (reply: HttpAnswer, home: string): boolean =>
  reply.location
    ? readAddress(reply.location).host === readAddress(home).host &&
      isFormRefused(reply) &&
      !SERVER_FAULT.test(reply.location)
    : isSessionRefused(reply);
