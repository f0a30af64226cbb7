import type { Cart } from '@/features/cart/models/Cart';
import type { OrderSubTotalSummary } from '@/features/cart/models/OrderSubTotalSummary';
import { deductionRow, isPresent } from '@/features/cart/models/summaryRows';
import { tendersOf } from '@/features/cart/models/tenders';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';

const TITLES: Partial<Record<string, TextKey>> = {
  wallet: 'ovantiPayWallet:ovantiPay',
  // One root's carts have a row for it already.
  ...(!isHybris && { credit: 'checkOut:checkoutCredit' }),
  points: 'checkOut:ovantis',
};

/** The cart's rows, and below them what only payment adds or takes off. Together they come to what is left to pay. */
export function paymentRows(cart: Cart): OrderSubTotalSummary[] {
  const off = (key: TextKey, amount: number) =>
    amount > 0 ? [deductionRow(I18nService.t(key), amount)] : [];
  return [
    ...cart.orderSubTotalSummaryBasket,
    ...[cart.cardDiscountSummary, cart.charityDonation].filter(isPresent),
    ...tendersOf(cart).flatMap(({ kind, amount }) => {
      const title = TITLES[kind];
      return title ? off(title, amount) : [];
    }),
  ];
}
