import type { TextKey } from '@/i18n/TextKey';
import type { Cart } from './Cart';
import type { OrderSubTotalSummary } from './OrderSubTotalSummary';
import { deductionRow } from './summaryRows';
import { sumByKind } from './Tender';
import { getTendersAndCodes } from './tenders';

const TITLES: Partial<Record<string, TextKey>> = {
  giftCard: 'checkOut:giftCard',
  wallet: 'ovantiPayWallet:ovantiPay',
  credit: 'checkOut:checkoutCredit',
  points: 'checkOut:ovantisTitle',
  creditVoucher: 'checkOut:storeVoucher',
};

/**
 * The cart's rows, and those that come with the payment: donation, card discount, and what gift cards, wallet and points
 * pay. They add up to the amount left to pay.
 */
export const getRowsWithPayments = (
  cart: Cart,
  cartRows = cart.basketRows,
  tenders = getTendersAndCodes(cart),
): OrderSubTotalSummary[] => [
  ...cartRows,
  ...cart.donationAndDiscountRows,
  ...sumByKind(tenders).flatMap(({ kind, amount }) => {
    const title = TITLES[kind];
    return title && amount > 0 ? [deductionRow(title, amount)] : [];
  }),
];
