import { ConfigHelper } from '@/config/ConfigHelper';
import { flagOf } from '@/utils/flagOf';
import { copyWith, flag, list, model, text, texts, values } from '../model';
import { addReservedTime } from './addReservedTime';
import type { DeliveryDay } from './DeliveryDay';
import { DeliveryDays } from './DeliveryDays';
import { DeliveryCost, ReservedSlot } from './deliveryCosts';

/** Days and cost of large items at one place, for delivery or pickup. */
export class QrtDeliveryData extends model('QrtDeliveryData', {
  deliverySlots: list(() => DeliveryDays),
  /** Missing in answers that don't say whether a time is booked. */
  customerReservedSlot: list(() => ReservedSlot).orNothing(),
  normalDeliveryCost: list(() => DeliveryCost),
  expressDeliveryCost: list(() => DeliveryCost),
  /** An express day costs the price of an ordinary one, too. */
  newExpressDeliveryCostFlag: values(),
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
  /** Days with their prices, which come with each day, or once for all of a kind. */
  get days(): DeliveryDay[] {
    const days = addReservedTime(
      this.deliverySlots[0]?.deliverySlots ?? [],
      this.customerReservedSlot?.[0]?.value,
    );
    const { normalDeliveryCost, expressDeliveryCost, newExpressDeliveryCostFlag } = this;
    const priceIn = (costs: DeliveryCost[]) => costs.find(({ key }) => key === this.concept)?.value;
    const isBothPaid = ConfigHelper.isEnabledExpressDeliveryCost() && flagOf(newExpressDeliveryCostFlag[0]);
    return days.map((day) => {
      const price = day.deliveryCharges ?? priceIn(day.isExpress ? expressDeliveryCost : normalDeliveryCost);
      const normalPrice = (day.isExpress && isBothPaid && normalDeliveryCost[0]?.value?.value) || 0;
      return price
        ? copyWith(day, { deliveryCharges: copyWith(price, { value: price.value + normalPrice }) })
        : day;
    });
  }
  /** False for couriers, who have no fixed times, and where the day is agreed on later. */
  get needsSlot(): boolean {
    return !this.isReschedule && !this.courierDelivery;
  }
}
