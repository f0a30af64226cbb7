import { readAddress } from '@/navigation/links/address';

/** The complete address of a Location header. */
export function completeLocation(location: string | undefined, requestUrl: string): string | undefined {
  if (!location) return undefined;
  if (/^[a-z][a-z\d+.-]*:/i.test(location)) return location;
  const [, scheme = '', host = '', path = ''] = /^([a-z]+:)(\/\/[^/?#]+)([^?#]*)/i.exec(requestUrl) ?? [];
  if (location.startsWith('//')) return scheme + location;
  if (location.startsWith('/')) return scheme + host + location;
  return `${scheme}${host}${location.startsWith('?') ? path : path.replace(/[^/]*$/, '')}${location}`;
}

/** What the authorisation server says in a redirect. Each is empty when it is missing. */
export function readRedirect(location = ''): { code: string; state: string; error: string } {
  const { parameter } = readAddress(location);
  return { code: parameter('code'), state: parameter('state'), error: parameter('error') };
}
