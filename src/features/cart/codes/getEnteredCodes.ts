import type { Cart } from '../models/Cart';
import { sumByKindAndId, type Tender } from '../models/Tender';
import { getTendersAndCodes } from '../models/tenders';

const ENTERED_KINDS: Tender['kind'][] = ['voucher', 'creditVoucher', 'credit'];

/** Length of account numbers that belong to signed-in shoppers, who haven't entered them. */
const OWN_ACCOUNT_LENGTH = 26;

/** Codes and cards that lower the price and can be removed again. */
export function getEnteredCodes(cart: Cart, isSignedIn: boolean): Tender[] {
  const enteredTenders = getTendersAndCodes(cart).filter(({ kind, id = '' }) => {
    const isOwn = isSignedIn && id.length === OWN_ACCOUNT_LENGTH;
    return ENTERED_KINDS.includes(kind) && id !== '' && !isOwn;
  });
  return sumByKindAndId(enteredTenders);
}
