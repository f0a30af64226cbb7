import type { Cart } from '../models/Cart';
import type { Tender } from '../models/Tender';
import { tendersOf } from '../models/tenders';

const ENTERED: Tender['kind'][] = ['voucher', 'creditVoucher', 'credit'];

/** An account with a number of this length belongs to whoever is signed in: nobody has entered it. */
const OWN_ACCOUNT_LENGTH = 26;

/** What lowers the cart because somebody entered its number, and goes with it again. */
export const codesInUse = (cart: Cart, isSignedIn: boolean): Tender[] =>
  tendersOf(cart).filter(
    ({ kind, id = '' }) =>
      ENTERED.includes(kind) && id !== '' && !(isSignedIn && id.length === OWN_ACCOUNT_LENGTH),
  );
