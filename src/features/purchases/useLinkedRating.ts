import { useEffect, useRef } from 'react';
import type { Order } from '@/features/orders/models/Order';
import { shipmentsOfOrder } from '@/features/orders/models/shipmentsOfOrder';
import { hasArrived, statusGroups } from '@/features/orders/models/statusGroups';
import type { ToRate } from '@/features/orders/ratings/RateExperienceModal';
import { useParams } from '@/navigation/useAppNavigation';

/** The parcel that a message asks about, as long as it can still be judged. */
export function linkedRating(
  orders: readonly Order[],
  orderId: string,
  fulfillmentId: string,
): ToRate | undefined {
  const order = orders.find(({ code, orderSourceType }) => code === orderId && !orderSourceType);
  const group =
    order &&
    statusGroups(shipmentsOfOrder(order)).find(
      (one) => one.shipment.consignment?.code === fulfillmentId && hasArrived(one),
    );
  if (!group || group.shipment.consignment?.isNpsRatingCompleted) return undefined;
  const pictures = group.entries.map(({ thumbnailImage }) => thumbnailImage);
  return { order: orderId, parcel: fulfillmentId, pictures };
}

/** A message can lead straight to the rating of a delivery: it opens once, when its order is there. Says if one did. */
export function useLinkedRating(orders: readonly Order[], open: (part: ToRate) => void): boolean {
  const { orderId = '', fulfillmentId = '' } = useParams<{ orderId: string; fulfillmentId: string }>();
  const opened = useRef('');
  useEffect(() => {
    const part =
      fulfillmentId && opened.current !== fulfillmentId
        ? linkedRating(orders, orderId, fulfillmentId)
        : undefined;
    if (!part) return;
    opened.current = fulfillmentId;
    open(part);
  }, [orders, orderId, fulfillmentId, open]);
  return fulfillmentId !== '';
}
