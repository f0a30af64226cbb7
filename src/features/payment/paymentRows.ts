import type { Cart } from '@/features/cart/models/Cart';
import type { OrderSubTotalSummary } from '@/features/cart/models/OrderSubTotalSummary';
import { tenderRows } from '@/features/cart/models/tenderRows';

/** The cart's rows, and below them what only payment adds or takes off. Together they come to what is left to pay. */
export const paymentRows = (cart: Cart): OrderSubTotalSummary[] => [
  ...cart.orderSubTotalSummaryBasket,
  ...tenderRows(cart),
];
