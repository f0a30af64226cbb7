import type { Text } from '../catalogue/types';
import type { Cart } from './Cart';

export interface Voucher {
  name: Text;
  /** Of the goods. */
  percent?: number;
  /** Which delivery it makes free. */
  frees?: 'courier' | 'fleet';
  /** Why it is not taken, by the message that both back ends send. */
  refusal?: string;
}

const percentOff = (percent: number): Voucher => ({
  name: { en: `${percent}% off your order`, ar: `خصم ${percent}% على طلبك` },
  percent,
});
const refused = (refusal: string): Voucher => ({ name: { en: '', ar: '' }, refusal });

const vouchers: Record<string, Voucher> = {
  WELCOME10: percentOff(10),
  ZENTO5: percentOff(5),
  FREESHIP: { name: { en: 'Free delivery', ar: 'توصيل مجاني' }, frees: 'courier' },
  FREEFURNITURE: { name: { en: 'Free furniture delivery', ar: 'توصيل مجاني للأثاث' }, frees: 'fleet' },
  SUMMER23: refused('cart.voucher.expired'),
  FIRST100: refused('voucher.apply.limit.exceeded'),
  WEBONLY: refused('QRTPlatformException'),
  KIDSROOM: refused('cart.addCode.noAdjustmentsApplied'),
};

export const MOST_VOUCHERS = 2;

export const findVoucher = (code: string): Voucher | undefined => vouchers[code.toUpperCase()];

/** Puts a code on the cart; otherwise says why not. */
export function applyVoucher(cart: Cart, given: string): string | undefined {
  const code = given.toUpperCase();
  const voucher = findVoucher(code);
  if (!voucher) return 'voucher.not.found';
  if (voucher.refusal) return voucher.refusal;
  if (cart.vouchers.includes(code)) return 'duplicate.voucher.code';
  if (cart.vouchers.length >= MOST_VOUCHERS) return 'qrt.voucher.limit.exceeded';
  cart.vouchers.push(code);
  cart.version += 1;
  return undefined;
}

export function removeVoucher(cart: Cart, given: string): void {
  cart.vouchers = cart.vouchers.filter((code) => code !== given.toUpperCase());
  cart.version += 1;
}
