import { useSelector } from 'react-redux';
import { OrderMembership } from '@/features/loyalty/order/OrderMembership';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import type { Confirmation } from '../Confirmation';
import { guestValuesOf } from '../services/guestValuesOf';

/** Points that the order earns. */
export const OrderPoints = (confirmation: Confirmation) => (
  <OrderMembership
    json={useSelector(OrderSelector.placedOrderJson)}
    order={confirmation.order}
    isGuestMember={confirmation.isGuestMember}
    guestValues={guestValuesOf(confirmation)}
  />
);
