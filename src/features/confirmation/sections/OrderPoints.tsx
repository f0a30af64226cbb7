import { useSelector } from 'react-redux';
import { OrderMembership } from '@/features/loyalty/order/OrderMembership';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import type { Confirmation } from '../Confirmation';

/** Points that the order earns. */
export const OrderPoints = ({ order }: Confirmation) => (
  <OrderMembership json={useSelector(OrderSelector.placedOrderJson)} order={order} />
);
