import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import type { Cart } from '@/features/cart/models/Cart.broadleaf';
import { OrderSubTotalSummary } from '@/features/cart/models/OrderSubTotalSummary';
import { deductionRow } from '@/features/cart/models/summaryRows';
import { isWalletAccount } from '@/features/cart/models/tenders.broadleaf';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';

const titleOf = ({ title }: OrderSubTotalSummary): string => title.trim().replace(/:$/, '');

const withDescription = ({ title, value }: OrderSubTotalSummary, description: string) =>
  new OrderSubTotalSummary(title, value, description);

const voucherSum = ({ dcnVoucherList = [] }: BroadleafCart): number =>
  (dcnVoucherList as { amountUsed?: { amount?: number } }[]).reduce(
    (sum, { amountUsed }) => sum + (amountUsed?.amount ?? 0),
    0,
  );

/** Some of it comes on a day of its own. */
const isMixed = ({ fulfillmentGroups = [] }: BroadleafCart): boolean =>
  fulfillmentGroups.length > 1 &&
  fulfillmentGroups.some(({ type }) => type === 'CONCEPT_DELIVERY' || type.includes('DROPSHIP-'));

/** The cart's rows, with the day beside the delivery, and what has been put towards the order already. */
export function summaryRows(cart: Cart, blCart: BroadleafCart, promise = ''): OrderSubTotalSummary[] {
  const delivery = I18nService.t('checkOut:standardDelivery');
  const off = (key: TextKey, amount = 0) => (amount > 0 ? [deductionRow(I18nService.t(key), amount)] : []);
  const rows = [
    ...cart.orderSubTotalSummaryBasket,
    ...off('checkOut:ovantis', blCart.loyaltyRedeemedPointsAmount?.amount),
    ...off(
      isWalletAccount(blCart.creditAccountNumber) ? 'ovantiPayWallet:ovantiPay' : 'checkOut:checkoutCredit',
      blCart.storeCreditAmount?.amount,
    ),
    ...off('checkOut:DiscountVoucher', voucherSum(blCart)),
  ];
  return rows
    .filter((row, at) => rows.findIndex((other) => titleOf(other) === titleOf(row)) === at)
    .map((row) =>
      promise && !isMixed(blCart) && titleOf(row) === delivery ? withDescription(row, promise) : row,
    );
}
