import { COUNTRIES } from '@/config/countries';
import { StringUtils } from '@/utils/StringUtils';

const decode = StringUtils.safeDecodeURIComponent;

/** What stands in an address of the shop, however it was written. */
export interface Address {
  /** In lower case, without ":"; empty for a path. */
  scheme: string;
  host: string;
  /** What follows country and language, decoded. */
  segments: string[];
  /** The same as one text in lower case, with a "/" before each segment. */
  path: string;
  /** A parameter of the query, decoded; empty when it is missing. */
  parameter: (name: string) => string;
}

const FORM = /^(?:([a-z][a-z\d+.-]*):)?(?:\/\/(?:[^/?#]*@)?([^/?#]*))?([^?#]*)(?:\?([^#]*))?/i;

const isLanguage = (text = ''): boolean => /^(?:en|ar)$/i.test(text);

function withoutLocale(segments: string[]): string[] {
  const country = segments.findIndex(
    (segment, index) => segment.toLowerCase() in COUNTRIES && isLanguage(segments[index + 1]),
  );
  if (country >= 0) return segments.slice(country + 2);
  return isLanguage(segments[0]) ? segments.slice(1) : segments;
}

/** As a browser reads it: past control characters, which would hide a scheme from a test. */
export const plainAddress = (url: string): string =>
  [...url]
    .filter((letter) => letter >= ' ')
    .join('')
    .trim();

/** Reads any text as an address. */
export function readAddress(url: string): Address {
  const [, scheme = '', host = '', path = '', query = ''] = FORM.exec(plainAddress(url)) ?? [];
  // The app's own scheme has no host: "zento://p/123".
  const isWithoutHost = !/^(?:https?)?$/i.test(scheme) && !host.includes('.');
  const segments = withoutLocale(
    `${isWithoutHost ? host : ''}/${path}`.split('/').filter(Boolean).map(decode),
  );
  return {
    scheme: scheme.toLowerCase(),
    host: isWithoutHost ? '' : host.toLowerCase(),
    segments,
    path: segments.map((segment) => `/${segment.toLowerCase()}`).join(''),
    parameter(name) {
      const item = query.split('&').find((text) => text.toLowerCase().startsWith(`${name.toLowerCase()}=`));
      return decode(item?.slice(name.length + 1) ?? '');
    },
  };
}
