import type { Cart } from '@/features/cart/models/Cart';
import type { OrderSubTotalSummary } from '@/features/cart/models/OrderSubTotalSummary';
import { tenderRows } from '@/features/cart/models/tenderRows';

/** The cart's rows, followed by those that only the payment adds. They add up to the amount left to pay. */
export const paymentRows = (cart: Cart): OrderSubTotalSummary[] => [
  ...cart.orderSubTotalSummaryBasket,
  ...tenderRows(cart),
];
