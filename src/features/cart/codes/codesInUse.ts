import { roundAmount } from '@/utils/money';
import type { Cart } from '../models/Cart';
import type { Tender } from '../models/Tender';
import { tendersOf } from '../models/tenders';

const ENTERED: Tender['kind'][] = ['voucher', 'creditVoucher', 'credit'];

/** An account with a number of this length belongs to whoever is signed in: nobody has entered it. */
const OWN_ACCOUNT_LENGTH = 26;

/** What lowers the cart because somebody entered its number, and goes with it again. */
export function codesInUse(cart: Cart, isSignedIn: boolean): Tender[] {
  const codes = new Map<string, Tender>();
  for (const tender of tendersOf(cart)) {
    const { kind, id = '', amount } = tender;
    const isOwn = isSignedIn && id.length === OWN_ACCOUNT_LENGTH;
    if (!ENTERED.includes(kind) || id === '' || isOwn) continue;
    // What a code takes off the goods and off their delivery is told apart; it was entered once.
    const former = codes.get(id);
    codes.set(id, former ? { ...former, amount: roundAmount(former.amount + amount) } : tender);
  }
  return [...codes.values()];
}
