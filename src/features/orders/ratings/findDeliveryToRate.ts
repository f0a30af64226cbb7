/*
 * Decides whether the parcel of a status group can be rated now, and gathers what the rating
 * needs. It weighs what the order says against the ratings already sent from here.
 */
import type { Order } from '../models/Order';
import { isBrought } from '../models/shipmentPlan';
import { hasArrived, type StatusGroup } from '../models/statusGroups';
import { isRatingOpen } from './isRatingOpen';
import type { DeliveryToRate } from './RatingTypes';
import { deliveriesToRate, deliveryIdOf } from './sendRating';

/** The delivery to rate, if it has arrived, wasn't rated before, and was sent by this shop. */
export function findDeliveryToRate(order: Order, group: StatusGroup): DeliveryToRate | undefined {
  const { consignment, kind } = group.shipment;
  const { code: parcel, isNpsRatingCompleted } = consignment;
  const isOpen = parcel !== '' && !isNpsRatingCompleted && isBrought(kind) && !order.source;
  const id = deliveryIdOf({ order: order.code, parcel });
  // The list goes in with one id, so an empty result means that this delivery was taken out after
  // a rating.
  const isRatedHere = deliveriesToRate.applyTo([{ id }]).length === 0;
  if (!isOpen || isRatedHere || !hasArrived(group) || !isRatingOpen(order)) return undefined;
  return {
    order: order.code,
    parcel,
    pictures: group.entries.map(({ thumbnailImage }) => thumbnailImage),
  };
}
