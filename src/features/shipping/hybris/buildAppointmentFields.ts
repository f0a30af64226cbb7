/*
 * Turns the chosen slot and the delivery data of the place into the request fields for large
 * items.
 */
import type { QrtDeliveryData } from '@/models/delivery/QrtDeliveryData';
import { type DeliveryChoice, getChosenSlot } from '../models/deliveryChoice';

/** The chosen time for large items, with the back end's terms for the place. */
export function buildAppointmentFields(choice: DeliveryChoice, deliveryData?: QrtDeliveryData): object {
  const slot = getChosenSlot(choice);
  // A concept alone is enough to go on: the terms are then sent with an empty list of slots.
  if (!deliveryData || (!slot && !deliveryData.concept)) return {};
  const { concept, liteAssemblyRequired, isReschedule, courierDelivery } = deliveryData;
  // The empty object keeps the destructuring from throwing when no slot is chosen.
  const { id, startTime, endTime, date, isExpress: expressSlot = false } = slot ?? {};
  return {
    slots: slot && deliveryData.needsSlot ? [{ id, startTime, endTime, date, expressSlot, concept }] : [],
    concept,
    assemblyRequired: liteAssemblyRequired,
    reschedulingRequired: isReschedule,
    courierDelivery,
    deliveryCharges: '',
  };
}
