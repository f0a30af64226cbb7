import { ConfigHelper } from '@/config/ConfigHelper';
import { COUNTRY_FACTS } from '@/config/countries';
import { decodeAddress } from '@/utils/decodeAddress';

/** Parts of an address of the shop, however it was written. */
export interface Address {
  /** Scheme in lower case, without ":"; empty for a path. */
  scheme: string;
  host: string;
  /** Decoded parts after country and language. */
  segments: string[];
  /** The segments as one text in lower case, with a "/" before each. */
  path: string;
  /** A parameter of the query, decoded; empty when it is missing. */
  parameter: (name: string) => string;
}

const FORM = /^(?:([a-z][a-z\d+.-]*):)?(?:\/\/(?:[^/?#]*@)?([^/?#]*))?([^?#]*)(?:\?([^#]*))?/i;

const isLanguage = (text = ''): boolean => /^(?:en|ar)$/i.test(text);

function removeLocale(segments: string[]): string[] {
  const country = segments.findIndex(
    (segment, index) => segment.toLowerCase() in COUNTRY_FACTS && isLanguage(segments[index + 1]),
  );
  if (country >= 0) return segments.slice(country + 2);
  return isLanguage(segments[0]) ? segments.slice(1) : segments;
}

const schemeOf = (text: string): string => /^([a-z][a-z\d+.-]*):/i.exec(text)?.[1].toLowerCase() ?? '';

/** "www.shop.example" and "shop.example/page" need no "https://"; "page.html" is a path. */
const BEGINS_WITH_HOST = /^(?:www\.|[\w-]+(?:\.[\w-]+)+\/)/i;

/**
 * Normalises an address to a whole one, or to a path of the web shop. Browsers ignore control characters, read "\" as
 * "/" and need no slashes after "https:", which could hide a foreign host from our checks.
 */
export function normaliseAddress(url: string): string {
  const text = [...url]
    .filter((letter) => letter >= ' ')
    .join('')
    .trim();
  const scheme = schemeOf(text);
  const isForApp =
    scheme !== '' && scheme === schemeOf(ConfigHelper.getUrlSchemeForConcept(ConfigHelper.getConceptName()));
  if (scheme && !isForApp && !/^https?$/.test(scheme)) return text;

  const [beforeQuery] = /^[^?#]*/.exec(text)!;
  const way = beforeQuery.slice(scheme ? scheme.length + 1 : 0).replaceAll('\\', '/');
  const query = text.slice(beforeQuery.length);
  if (isForApp) return way.replace(/^\/*/, '/') + query;
  const isWhole = scheme !== '' || way.startsWith('//') || BEGINS_WITH_HOST.test(way);
  return (isWhole ? `${scheme || 'https'}://${way.replace(/^\/+/, '')}` : way) + query;
}

/** Reads any text as an address. */
export function readAddress(url: string): Address {
  const [, scheme = '', host = '', path = '', query = ''] = FORM.exec(normaliseAddress(url)) ?? [];
  // Schemes of other apps have no host: "korvi://p/123".
  const isWithoutHost = !/^(?:https?)?$/i.test(scheme) && !host.includes('.');
  const segments = removeLocale(
    `${isWithoutHost ? host : ''}/${path}`.split('/').filter(Boolean).map(decodeAddress),
  );
  return {
    scheme: scheme.toLowerCase(),
    host: isWithoutHost ? '' : host.toLowerCase().replace(scheme === 'https' ? /:443$/ : /:80$/, ''),
    segments,
    path: segments.map((segment) => `/${segment.toLowerCase()}`).join(''),
    parameter(name) {
      const item = query.split('&').find((text) => text.toLowerCase().startsWith(`${name.toLowerCase()}=`));
      return decodeAddress(item?.slice(name.length + 1) ?? '');
    },
  };
}
