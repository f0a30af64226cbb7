import { flag, list, model, text, values } from '../model';
import { DeliveryMainSlot } from './DeliveryMainSlot';
import type { DeliverySlot } from './DeliverySlot';
import { DeliveryCost, DeliveryEnabled, ReservedSlot } from './deliveryCosts';

/** Days and cost of large items at one place, for delivery or pickup. */
export class QrtDeliveryData extends model('QrtDeliveryData', {
  deliverySlots: list(() => DeliveryMainSlot),
  customerReservedSlot: list(() => ReservedSlot).withSetter(),
  normalDeliveryCost: list(() => DeliveryCost),
  expressDeliveryCost: list(() => DeliveryCost),
  newExpressDeliveryCostFlag: list(() => DeliveryEnabled),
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
  get days(): DeliverySlot[] {
    return this.deliverySlots[0]?.deliverySlots ?? [];
  }
  /** Couriers come when they come, and a later date is agreed on later. */
  get needsSlot(): boolean {
    return !this.isReschedule && !this.courierDelivery;
  }
}
