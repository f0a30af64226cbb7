import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { costOf, isCostExplained } from '@/features/orders/models/paymentsOf';
import type { Confirmation } from '../Confirmation';

/** The order's full cost, however it was paid. */
export const OrderTotal = ({ order }: Pick<Confirmation, 'order'>) => (
  <OrderSummary
    rows={isCostExplained(order) ? order.costRows : []}
    total={costOf(order)}
    isChanging={false}
  />
);
