/*
 * Holds the partners, searches their outlets and redeems their offers. Outlets and offers are
 * derived from the partner at each call, with the same ids every time, which lets redeemOffer find
 * the partner again from the ids alone. Access depends on the account's membership and tier at
 * that moment. Redemptions are the one thing that changes here, and they are kept per world.
 */
import type { Account } from '../people/accounts';
import { type World, worldState } from '../world';
import { isMember } from './memberships';

type Text = { en: string; ar: string };
type Tier = 'MEMBER' | 'SILVER' | 'GOLD' | 'PLATINUM';

export const offerCategories: { code: string; name: Text }[] = [
  { code: 'dining', name: { en: 'Eating out', ar: 'مطاعم' } },
  { code: 'wellness', name: { en: 'Wellness', ar: 'عافية' } },
  { code: 'leisure', name: { en: 'Leisure', ar: 'ترفيه' } },
];

interface Merchant {
  id: string;
  name: string;
  category: string;
  /** The lowest tier with access to its offers. */
  tier: Tier;
  /** PIN of the partner's staff. */
  pin: string;
  outlets: Text[];
}

const place = (en: string, ar: string): Text => ({ en, ar });
const MARINA = place('Marina Walk', 'ممشى المارينا');
const CREEK = place('Creek Side', 'ضفة الخور');
const HILLS = place('Hills Mall', 'هيلز مول');
const DOWNTOWN = place('Downtown', 'وسط المدينة');

const row = (
  name: string,
  category: string,
  tier: Tier,
  pin: string,
  ...outlets: Text[]
): Omit<Merchant, 'id'> => ({ name, category, tier, pin, outlets });

/**
 * Ids follow the position, 4100 for the first. A row inserted in the middle therefore changes the
 * ids of all later partners, and with them their offers, outlets and coordinates.
 */
export const merchants: Merchant[] = [
  row('Saffron Table', 'dining', 'MEMBER', '2468', MARINA, CREEK, HILLS),
  row('Olive & Smoke', 'dining', 'MEMBER', '1357', DOWNTOWN, MARINA),
  row('Little Lantern', 'dining', 'MEMBER', '8642', CREEK, HILLS, DOWNTOWN),
  row('Bay Leaf Kitchen', 'dining', 'SILVER', '9751', MARINA, HILLS),
  row('Stillwater Spa', 'wellness', 'MEMBER', '1122', DOWNTOWN, CREEK),
  row('Cedar Bath House', 'wellness', 'GOLD', '3344', MARINA, DOWNTOWN, HILLS),
  row('Northlight Yoga', 'wellness', 'MEMBER', '5566', HILLS),
  row('Dune Riders', 'leisure', 'SILVER', '7788', CREEK, DOWNTOWN),
  row('Glass Bottom Boats', 'leisure', 'MEMBER', '9900', MARINA, CREEK),
  row('Skyline Climbing', 'leisure', 'PLATINUM', '1212', DOWNTOWN, HILLS),
  // A partner that has closed all branches.
  row('Paper Moon Cinema', 'leisure', 'MEMBER', '3434', MARINA),
].map((merchant, at) => ({ id: String(4100 + at), ...merchant }));

/**
 * Compared with the partner's name, so both spellings must stay the same.
 */
const CLOSED = 'Paper Moon Cinema';
/**
 * From lowest to highest: isLocked compares the positions.
 */
const TIERS: Tier[] = ['MEMBER', 'SILVER', 'GOLD', 'PLATINUM'];
const HERE = { latitude: 25.2048, longitude: 55.2708 };

export interface Outlet {
  id: string;
  merchant: Merchant;
  name: Text;
  latitude: number;
  longitude: number;
}

/**
 * The remainders spread the outlets over less than 0.04 degrees north and east of HERE, and repeat
 * at each call. The first outlet of partner 4100 has id 41001 and lies 0.020 degrees from it in
 * both directions.
 */
const outletsOf = (merchant: Merchant): Outlet[] =>
  merchant.outlets.map((name, at) => ({
    id: `${merchant.id}${at + 1}`,
    merchant,
    name,
    latitude: HERE.latitude + ((Number(merchant.id) * 7 + at * 13) % 40) / 1000,
    longitude: HERE.longitude + ((Number(merchant.id) * 11 + at * 17) % 40) / 1000,
  }));

/**
 * The closed partner has no outlets here, so its offers can't be redeemed, while findOutlets still
 * lists it.
 */
export const openOutletsOf = (merchant: Merchant): Outlet[] =>
  merchant.name === CLOSED ? [] : outletsOf(merchant);

/** Only members of the loyalty programme have offers, each tier its own. */
export const isLocked = (account: Account, { tier }: Merchant): boolean => {
  // CLASSIC isn't in TIERS, where its position would be -1 and lock everything, so it counts as
  // MEMBER.
  const accountTier = account.loyalty.tier === 'CLASSIC' ? 'MEMBER' : account.loyalty.tier;
  // Higher tiers include the lower ones: GOLD (2) opens a SILVER partner (1) but not a PLATINUM
  // one (3).
  return !isMember(account) || TIERS.indexOf(accountTier) < TIERS.indexOf(tier);
};

export interface OutletSearch {
  keyword: string;
  category: string;
  from?: { latitude: number; longitude: number };
}

const METRES = 111_200;

/**
 * Treats the earth as flat, which is enough within a city. A degree of longitude shrinks with the
 * cosine of the latitude. An outlet 0.01 degrees due north is 1112 metres away; without a position
 * the result is undefined.
 */
export const metresTo = ({ latitude, longitude }: Outlet, from: OutletSearch['from']): number | undefined =>
  from &&
  Math.round(
    METRES *
      Math.hypot(
        latitude - from.latitude,
        (longitude - from.longitude) * Math.cos((latitude * Math.PI) / 180),
      ),
  );

/** Finds outlets, the nearest first if the position is known. */
export function findOutlets({ keyword, category, from }: OutletSearch): Outlet[] {
  // An empty keyword is part of every text, so it finds all outlets of the category.
  const word = keyword.trim().toLowerCase();
  const outlets = merchants
    .filter((merchant) => !category || merchant.category === category)
    .flatMap(outletsOf)
    .filter(({ merchant, name }) =>
      [merchant.name, name.en, name.ar].some((text) => text.toLowerCase().includes(word)),
    );
  // The assertions hold because metresTo gives undefined only without a position. Sorting changes
  // just the new array, not the partners.
  return from ? outlets.sort((one, other) => metresTo(one, from)! - metresTo(other, from)!) : outlets;
}

/**
 * Ids start with the partner's id, so two partners never share an offer.
 */
export const offersOf = ({ id }: Merchant) => [
  { id: `${id}-2for1`, product: `${id}-P1`, name: place('Two for one', 'اثنان بسعر واحد') },
  { id: `${id}-25off`, product: `${id}-P2`, name: place('25% off the bill', 'خصم 25% على الفاتورة') },
];

/** Redeemed offers by shopper. Each can be redeemed once. */
const redeemedIn = worldState('redeemed offers', () => new Set<string>());

const keyOf = ({ id }: Account, offer: string): string => `${id} ${offer}`;
export const isRedeemed = (world: World, account: Account, offer: string): boolean =>
  redeemedIn(world).has(keyOf(account, offer));

export type Redemption = 'redeemed' | 'unknown' | 'locked' | 'wrong pin' | 'used';

/**
 * The checks run in a fixed order, and a refused attempt records nothing. A wrong PIN is reported
 * even if the offer is used already. The record doesn't name the outlet, so redeeming at one uses
 * up the offer at all of them.
 */
export function redeemOffer(
  world: World,
  account: Account,
  { offer, outlet, pin }: { offer: string; outlet: string; pin: string },
): Redemption {
  // Outlet and offer must belong to the same partner.
  const merchant = merchants.find(
    (one) =>
      openOutletsOf(one).some(({ id }) => id === outlet) && offersOf(one).some(({ id }) => id === offer),
  );
  if (!merchant) return 'unknown';
  if (isLocked(account, merchant)) return 'locked';
  if (merchant.pin !== pin) return 'wrong pin';
  if (isRedeemed(world, account, offer)) return 'used';
  redeemedIn(world).add(keyOf(account, offer));
  return 'redeemed';
}
