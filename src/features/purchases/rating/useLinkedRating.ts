import { useEffect } from 'react';
import { shipmentsOfOrder } from '@/features/orders/models/shipmentsOfOrder';
import { statusGroups } from '@/features/orders/models/statusGroups';
import { findDeliveryToRate } from '@/features/orders/ratings/findDeliveryToRate';
import type { DeliveryToRate } from '@/features/orders/ratings/RatingTypes';
import { OrderService } from '@/features/orders/services/OrderService';
import { readOrder } from '@/features/orders/services/readOrder';
import { useParams } from '@/navigation/useAppNavigation';
import { useRequest } from '@/store/useRequest';

/** The parcel that a message asks about, as long as it can still be rated. */
export async function loadDeliveryToRate(code: string, parcel: string): Promise<DeliveryToRate | undefined> {
  const order = readOrder(await OrderService.getOrderDetails(code));
  return statusGroups(shipmentsOfOrder(order))
    .map((group) => findDeliveryToRate(order, group))
    .find((part) => part?.parcel === parcel);
}

/**
 * Opens the rating of a delivery that a message links to, however old its order is. Returns whether there was such a
 * link.
 */
export function useLinkedRating(open: (part: DeliveryToRate) => void): boolean {
  const { orderId = '', fulfillmentId = '' } = useParams<'purchaseHistory'>();
  // Never repeated by itself: a sheet that opens minutes later would cover another page.
  const { data: part, reload } = useRequest(
    () => loadDeliveryToRate(orderId, fulfillmentId),
    `${orderId} ${fulfillmentId}`,
  );
  useEffect(() => {
    if (orderId && fulfillmentId) reload();
  }, [orderId, fulfillmentId, reload]);
  useEffect(() => {
    if (part) open(part);
  }, [part, open]);
  return fulfillmentId !== '';
}
