import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import type { Cart } from './Cart';
import type { OrderSubTotalSummary } from './OrderSubTotalSummary';
import { deductionRow, isPresent } from './summaryRows';
import { tendersOf } from './tenders';

const TITLES: Partial<Record<string, TextKey>> = {
  wallet: 'ovantiPayWallet:ovantiPay',
  // One root's carts have a row for it already.
  ...(!isHybris && { credit: 'checkOut:checkoutCredit' }),
  points: 'checkOut:ovantisTitle',
  creditVoucher: 'checkOut:storeVoucher',
};

/** What only payment adds or takes off, also on the way back from there: the cart's own rows leave it out. */
export const tenderRows = (cart: Cart): OrderSubTotalSummary[] => [
  ...[cart.cardDiscountSummary, cart.charityDonation].filter(isPresent),
  ...tendersOf(cart).flatMap(({ kind, amount }) => {
    const title = TITLES[kind];
    return title && amount > 0 ? [deductionRow(I18nService.t(title), amount)] : [];
  }),
];
