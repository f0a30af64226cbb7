import type { Order } from '../models/Order';
import { hasArrived, type StatusGroup } from '../models/statusGroups';
import { isRatingOpen } from './isRatingOpen';
import type { ToRate } from './RatingTypes';

/** The delivery of a part of an order, if it can be judged: it has come, was not judged before, and this shop sent it. */
export function deliveryToRate(order: Order, group: StatusGroup): ToRate | undefined {
  const { consignment, kind } = group.shipment;
  const { code: parcel = '', isNpsRatingCompleted } = consignment ?? {};
  const isOpen = parcel !== '' && !isNpsRatingCompleted && kind !== 'virtual' && !order.source;
  if (!isOpen || !hasArrived(group) || !isRatingOpen(order)) return undefined;
  return {
    order: order.code,
    parcel,
    pictures: group.entries.map(({ thumbnailImage }) => thumbnailImage),
  };
}
