import type { OrderSubTotalSummary } from '@/features/cart/models/OrderSubTotalSummary';
import { isPresent } from '@/features/cart/models/summaryRows';
import type { Order } from './Order';

/** What an order came to, row by row. Money that has paid it is none of it: that stands with the payments. */
export function costRows(order: Order): OrderSubTotalSummary[] {
  const payments = [order.myCreditSummary, ...order.giftCardSummary].map((row) => row?.title);
  return [
    ...order.orderSubTotalSummaryBasket.filter(({ title }) => !payments.includes(title)),
    ...[order.cardDiscountSummary, order.charityDonation].filter(isPresent),
  ];
}
