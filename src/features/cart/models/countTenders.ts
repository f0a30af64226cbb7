import type { Cart } from './Cart';
import { getTendersAndCodes } from './tenders';

/** Number of gift cards, and of other money that pays a part of the cart. Promo codes lower its price instead. */
export const countTenders = (cart?: Cart): number =>
  cart ? getTendersAndCodes(cart).filter(({ kind }) => kind !== 'voucher').length : 0;
