import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import type { Cart } from './Cart';
import type { OrderSubTotalSummary } from './OrderSubTotalSummary';
import { deductionRow } from './summaryRows';
import { tendersOf } from './tenders';

const TITLES: Partial<Record<string, TextKey>> = {
  wallet: 'ovantiPayWallet:ovantiPay',
  // One root's carts have a row for it already.
  ...(!isHybris && { credit: 'checkOut:checkoutCredit' }),
  points: 'checkOut:ovantisTitle',
};

/** What the shopper's own money has paid already, where the cart's rows leave it out. */
export const tenderRows = (cart: Cart): OrderSubTotalSummary[] =>
  tendersOf(cart).flatMap(({ kind, amount }) => {
    const title = TITLES[kind];
    return title && amount > 0 ? [deductionRow(I18nService.t(title), amount)] : [];
  });
