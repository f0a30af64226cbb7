/*
 * Keeps a list of credit vouchers for each world and puts them on carts as tenders. A typed code
 * is looked up first, and the voucher found is then applied or removed. Both raise the cart's
 * version, which marks the cart as changed.
 */
import type { Cart } from '../cart/Cart';
import { Refusal } from '../Refusal';
import { type World, worldState } from '../world';

interface CreditVoucher {
  code: string;
  /** Remaining amount in the country's currency. */
  left: number;
}

/** Printed credit for returned goods. It is entered like a code, and pays once. */
const creditVouchersOf = worldState('credit vouchers', (): CreditVoucher[] => [
  { code: 'CREDIT3', left: 3 },
  { code: 'CREDIT5', left: 5 },
  { code: 'CREDITGONE', left: 0 },
]);

/**
 * Typed codes match in either case: "credit3" finds CREDIT3.
 */
export const findCreditVoucher = (world: World, typedCode = ''): CreditVoucher | undefined =>
  creditVouchersOf(world).find(({ code }) => code === typedCode.toUpperCase());

export function applyCreditVoucher(cart: Cart, { code, left }: CreditVoucher): void {
  if (left <= 0) throw new Refusal('code used up');
  // One voucher can't count twice on the same cart.
  if (cart.tenders.some(({ voucher }) => voucher === code)) throw new Refusal('code on the basket');
  cart.tenders.push({ kind: 'creditVoucher', voucher: code });
  cart.version += 1;
}

export function removeCreditVoucher(cart: Cart, { code }: CreditVoucher): void {
  // Tenders without a voucher differ from the code as well, so they stay.
  cart.tenders = cart.tenders.filter(({ voucher }) => voucher !== code);
  cart.version += 1;
}
