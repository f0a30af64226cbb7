/*
 * Keeps the table of discount codes and decides whether one may go on a cart. A typed code is put
 * in upper case and checked, and the first check that fails throws a Refusal before the cart is
 * changed. Uses are counted for each world, apart from the carts: checkUse compares the count with
 * the limit, and countUse raises it. Both expect the code in upper case, as the cart stores it,
 * because the counts are keyed by the exact text.
 */
import { type Found, find } from '../catalogue/catalogue';
import type { Text } from '../catalogue/types';
import { Refusal } from '../Refusal';
import { type World, worldState } from '../world';
import type { Cart } from './Cart';

export interface Voucher {
  name: Text;
  /** Reduction in per cent of the goods. */
  percent?: number;
  /** The delivery that the voucher makes free. */
  frees?: 'courier' | 'fleet';
  /** Only these goods get cheaper. */
  covers?: (article: Found) => boolean;
  until?: string;
  /**
   * `beforeToday` is where the count starts, so FIRST100, with 100 of 100, is used up even in a
   * new world.
   */
  uses?: { most: number; beforeToday: number };
  isForWebShop?: boolean;
  /** Printed by a kiosk in a store. Only Broadleaf marks it. */
  isFromKiosk?: boolean;
}

const percentOff = (percent: number): Voucher => ({
  name: { en: `${percent}% off your order`, ar: `خصم ${percent}% على طلبك` },
  percent,
});

/**
 * Keys have to be in upper case: findVoucher converts what it is given, so a key with a small
 * letter would not be found.
 */
const vouchers: Record<string, Voucher> = {
  WELCOME10: percentOff(10),
  ZENTO5: percentOff(5),
  FREESHIP: { name: { en: 'Free delivery', ar: 'توصيل مجاني' }, frees: 'courier' },
  FREEFURNITURE: {
    name: { en: 'Free delivery of large items', ar: 'توصيل مجاني للقطع الكبيرة' },
    frees: 'fleet',
  },
  SUMMER23: { ...percentOff(20), until: '2023-08-31' },
  FIRST100: { ...percentOff(50), uses: { most: 100, beforeToday: 100 } },
  KIOSK15: { ...percentOff(15), isFromKiosk: true },
  WEBONLY: { ...percentOff(15), isForWebShop: true },
  KIDSROOM: {
    ...percentOff(15),
    covers: ({ product }) => product.categories.some((code) => code.includes('kids')),
  },
};

export const MOST_VOUCHERS = 2;

export const findVoucher = (code: string): Voucher | undefined => vouchers[code.toUpperCase()];

/** Orders of this world that each code was used for. */
const usesIn = worldState('uses of codes', () => new Map<string, number>());

/**
 * Codes without a limit are never used up. With `most` 100 and `beforeToday` 98, two orders are
 * let through and the third is refused.
 */
const isUsedUp = (world: World, code: string): boolean => {
  const uses = findVoucher(code)?.uses;
  return uses !== undefined && uses.beforeToday + (usesIn(world).get(code) ?? 0) >= uses.most;
};

export function countUse(world: World, code: string): void {
  usesIn(world).set(code, (usesIn(world).get(code) ?? 0) + 1);
}

/** Checks a code again with the order: somebody may have used it since it was entered. */
export function checkUse(world: World, code: string): void {
  if (isUsedUp(world, code)) throw new Refusal('code used up');
}

function check(world: World, { lines }: Cart, code: string): void {
  const voucher = findVoucher(code);
  if (!voucher) throw new Refusal('unknown code');
  const { until, isForWebShop, covers = () => true } = voucher;
  if (until && Date.parse(until) < Date.now()) throw new Refusal('code expired');
  checkUse(world, code);
  if (isForWebShop) throw new Refusal('code for the web shop');
  // Articles that `find` does not return drop out here. With none left, `some` is false, so an
  // empty cart refuses even a code that covers everything.
  const articles = lines.flatMap(({ sku }) => find(sku) ?? []);
  if (!articles.some(covers)) throw new Refusal('code without effect');
}

export function applyVoucher(world: World, cart: Cart, typedCode: string): void {
  const code = typedCode.toUpperCase();
  check(world, cart, code);
  if (cart.vouchers.includes(code)) throw new Refusal('code on the basket');
  // Tested after the duplicate, so repeating a code on a full cart is refused as a repeat, not as
  // one too many.
  if (cart.vouchers.length >= MOST_VOUCHERS) throw new Refusal('too many codes');
  cart.vouchers.push(code);
  cart.version += 1;
}

export function removeVoucher(cart: Cart, typedCode: string): void {
  cart.vouchers = cart.vouchers.filter((code) => code !== typedCode.toUpperCase());
  cart.version += 1;
}
