import { isHybris } from '@/root';
import { type Address, readAddress } from './address';
import { isOfShop } from './isOfShop';

type Test = (address: Address) => boolean;

const has =
  (pattern: RegExp): Test =>
  ({ path }) =>
    pattern.test(path);
const hasScheme =
  (scheme: string): Test =>
  (address) =>
    address.scheme === scheme;
const isAt =
  (host: RegExp): Test =>
  (address) =>
    host.test(address.host);
const either =
  (...tests: Test[]): Test =>
  (address) =>
    tests.some((test) => test(address));

const placeOf = ({ segments }: Address, name: string): number =>
  segments.findIndex((segment) => segment.toLowerCase() === name);

const idAfter = (address: Address, name: string): string =>
  address.segments[placeOf(address, name) + 1] ?? '';

/** Matches addresses with this name as a segment; the rest tells which page of that kind is meant. */
const named = (name: string) => ({
  test: (address: Address) => placeOf(address, name) >= 0,
  id: (address: Address) => idAfter(address, name),
});

/** Like `named`, but only with an id. */
const identified = (name: string) => ({
  ...named(name),
  test: (address: Address) => placeOf(address, name) >= 0 && idAfter(address, name) !== '',
});

/** "buy-phone-x-p-1234-black-128.html": behind the "-p-" the product's id and the values of its options. */
const SPEAKING = /^buy-.*-p-(.+?)(?:\.html)?$/i;
const speaking = {
  test: ({ segments }: Address) => SPEAKING.test(segments.at(-1) ?? ''),
  id: ({ segments }: Address) => SPEAKING.exec(segments.at(-1) ?? '')?.[1] ?? '',
};

/** Marks the address of a category's own shop. */
const categoryShopKeyword = '/shop-';

/** Meanings of addresses. The first rule that fits decides. */
const RULES = {
  phone: { test: either(hasScheme('tel'), has(/talk-to-us/)) },
  whatsApp: { test: either(hasScheme('whatsapp'), isAt(/(?:^|\.)(?:wa\.me|whatsapp\.com)$/)) },
  messenger: { test: isAt(/(?:^|\.)(?:m\.me|messenger\.com)$/) },
  receipt: {
    test: ({ parameter }: Address) => parameter('offlineOrderNo') !== '',
    id: ({ parameter }: Address) => parameter('offlineOrderNo'),
  },

  seoProduct: speaking,
  product: named('p'),
  giftCard: identified('gift-card'),
  giftCards: named('gift-cards'),
  category: identified('c'),
  brandListing: identified('b'),
  categoryShop: {
    test: ({ path }: Address) => path.includes(categoryShopKeyword),
    id: ({ segments }: Address) => segments.find((segment) => /^shop-/i.test(segment))?.slice(5) ?? '',
  },
  search: {
    test: either(has(/\/search/), ({ parameter }) => parameter('q').includes('allCategories')),
    id: ({ parameter }: Address) => /allCategories[^:]*:([^:]*)/.exec(parameter('q'))?.[1] ?? '',
  },

  // Static pages come before the rules that search for words, because a page may be called "offers".
  staticLanding: identified('s'),
  modularLanding: identified('modular'),
  department: named('department'),
  brands: { test: has(/\/shopbybrand/) },
  brand: { test: has(/\/brand/) },
  offers: { test: has(isHybris ? /\/offers/ : /\/offer/) },
  inHouseLanding: named('in-house'),

  partnerOffers: named('tier-offers'),
  coBrandCard: named('cobrand-card'),
  // The web page about the programme has the same address with a source.
  loyalty: { test: (address: Address) => named('ovanti').test(address) && !address.parameter('source') },
  sharedList: identified('mylist'),
  orderHistory: { test: either(named('order-history').test, has(/\/orders\/online/)) },
  orderTracking: named('order-tracking'),

  writeToUs: { test: either(hasScheme('mailto'), has(/write-?to-?us/)) },
  contactUs: { test: has(/\/contact-?us/) },
  helpShipping: { test: has(/\/help.*shipping|\/shipping.*help/) },
  storeLocator: { test: has(/storelocator/) },
  blog: { test: has(/blog/) },
  catalogue: { test: has(/\/catalogue/) },
  login: { test: has(/\/login$/) },
  webPage: { test: () => true },
} satisfies Record<string, { test: Test; id?: (address: Address) => string }>;

export type Kind = keyof typeof RULES;

/** Addresses that list products. */
export const LISTINGS: Kind[] = ['search', 'category', 'brandListing', 'categoryShop'];

export interface Meaning {
  kind: Kind;
  /** Id of the thing, if the address names it. */
  id: string;
}

const rules: Record<Kind, { test: Test; id?: (address: Address) => string }> = RULES;
const KINDS = Object.keys(RULES) as Kind[];
/** Kinds that an address outside the shop can have, whatever its path looks like. */
const KINDS_ELSEWHERE: Kind[] = ['phone', 'whatsApp', 'messenger', 'webPage'];

/** The kind of page that an address means. Kinds in `first` are tried first; the fallback is a web page. */
export function meaningOf(url = '', first: Kind[] = []): Meaning {
  const address = readAddress(url);
  const kinds = isOfShop(address) ? [...first, ...KINDS] : KINDS_ELSEWHERE;
  const kind = kinds.find((name) => rules[name].test(address))!;
  return { kind, id: rules[kind].id?.(address) ?? '' };
}
