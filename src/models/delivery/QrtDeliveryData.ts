import { copyWith, flag, list, model, text, texts } from '../model';
import { addReservedTime } from './addReservedTime';
import type { DeliveryDay } from './DeliveryDay';
import { DeliveryDays } from './DeliveryDays';
import { DeliveryCost, ReservedSlot } from './deliveryCosts';

/** Days and cost of large items at one place, for delivery or pickup. */
export class QrtDeliveryData extends model('QrtDeliveryData', {
  deliverySlots: list(() => DeliveryDays),
  customerReservedSlot: list(() => ReservedSlot),
  expressDeliveryCost: list(() => DeliveryCost),
  conceptOfLargeItems: text().key('gdmsConcept'),
  /** A day is agreed on later. */
  isReschedule: flag(),
  courierDelivery: flag(),
  liteAssemblyRequired: flag(),
  /** Product codes that do not reach the place. */
  unserviceableProducts: texts(),
}) {
  get concept(): string {
    return this.deliverySlots[0]?.concept || this.conceptOfLargeItems;
  }
  /** Days with their charges. The price of express comes once for all days, or with each day. */
  get days(): DeliveryDay[] {
    const days = addReservedTime(
      this.deliverySlots[0]?.deliverySlots ?? [],
      this.customerReservedSlot[0]?.value,
    );
    const deliveryCharges = this.expressDeliveryCost[0]?.value;
    return deliveryCharges
      ? days.map((day) => (day.isExpress ? copyWith(day, { deliveryCharges }) : day))
      : days;
  }
  /** False for couriers, who have no fixed times, and where the day is agreed on later. */
  get needsSlot(): boolean {
    return !this.isReschedule && !this.courierDelivery;
  }
}
