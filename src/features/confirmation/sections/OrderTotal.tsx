import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { costOf } from '@/features/orders/models/paymentsOf';
import type { Confirmation } from '../Confirmation';

/** The order's cost, whoever paid which part of it. */
export const OrderTotal = ({ order }: Pick<Confirmation, 'order'>) => (
  <OrderSummary rows={order.costRows} total={costOf(order)} isChanging={false} />
);
