import { changed, flag, list, model, text, values } from '../model';
import { DeliveryMainSlot } from './DeliveryMainSlot';
import type { DeliverySlot } from './DeliverySlot';
import { DeliveryCost, ReservedSlot } from './deliveryCosts';

/** When the large items of a cart can come to one place, or be picked up there, and at what cost. */
export class QrtDeliveryData extends model('QrtDeliveryData', {
  deliverySlots: list(() => DeliveryMainSlot),
  customerReservedSlot: list(() => ReservedSlot).withSetter(),
  expressDeliveryCost: list(() => DeliveryCost),
  getGdmsConcept: text().key('gdmsConcept'),
  /** A day is agreed on later. */
  isReschedule: flag(),
  courierDelivery: flag(),
  liteAssemblyRequired: flag(),
  /** Product codes that do not reach the place. */
  unserviceableProducts: values(),
}) {
  get concept(): string {
    return this.deliverySlots[0]?.concept || this.getGdmsConcept;
  }
  /** What express costs is told once for all days, else with each of them. */
  get days(): DeliverySlot[] {
    const days = this.deliverySlots[0]?.deliverySlots ?? [];
    const deliveryCharges = this.expressDeliveryCost[0]?.value;
    return deliveryCharges
      ? days.map((day) => (day.isExpress ? changed(day, { deliveryCharges }) : day))
      : days;
  }
  /** Couriers come when they come, and a later date is agreed on later. */
  get needsSlot(): boolean {
    return !this.isReschedule && !this.courierDelivery;
  }
}
