import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { costOf } from '@/features/orders/models/paymentsOf';
import type { Confirmation } from '../Confirmation';

/** The order's full cost, however it was paid. */
export const OrderTotal = ({ order }: Pick<Confirmation, 'order'>) => (
  <OrderSummary
    rows={order.subTotal.value > 0 ? order.costRows : []}
    total={costOf(order)}
    isChanging={false}
  />
);
