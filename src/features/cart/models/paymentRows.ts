import type { Cart } from './Cart';
import type { OrderSubTotalSummary } from './OrderSubTotalSummary';
import { tenderRows } from './tenderRows';

/** The cart's rows, followed by those that only the payment adds. They add up to the amount left to pay. */
export const paymentRows = (cart: Cart): OrderSubTotalSummary[] => [
  ...cart.orderSubTotalSummaryBasket,
  ...tenderRows(cart),
];
