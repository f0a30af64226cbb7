import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { Price } from '@/models/Price';
import type { ConceptDeliveryCost, DeliveryMode } from './CartBase';
import type { OrderSubTotalSummary } from './OrderSubTotalSummary';

/** Code for everything sent by courier, whichever concept sells it. */
export const PARCELS = 'NON_RBD';

/** The standard delivery that express delivery replaces. */
const FREE_STANDARD = 'varnel-ae-free-standard-shipping';

export const isExpress = (type = ''): boolean => type.includes('-express');
export const isSameDay = (type = ''): boolean => type.includes('sameday-shipping');

/** Same-day delivery may have the shop's own name. */
export const courierTitle = (isOnSameDay = false): string =>
  (isOnSameDay && ConfigHelper.getSDDTitle()) ||
  I18nService.t(isOnSameDay ? 'checkOut:sameDayDelivery' : 'checkOut:groundShipping');

/** One row for each way of delivery. Large items have their own fleet and price. */
export const deliveryRows = (
  costs: readonly ConceptDeliveryCost[],
  modeOfCart: DeliveryMode = {},
): OrderSubTotalSummary[] => {
  const hasExpress =
    ConfigHelper.isEnabledExpressDeliveryCost() && costs.some(({ deliveryType }) => isExpress(deliveryType));
  return costs
    .filter(
      ({ chargedConcept, deliveryType, deliveryCost }) =>
        chargedConcept && deliveryCost && !(hasExpress && deliveryType === FREE_STANDARD),
    )
    .map(({ chargedConcept, deliveryType = '', deliveryCost }) => {
      const isForLargeItems = chargedConcept !== PARCELS;
      const isOnSameDay = isSameDay(modeOfCart.code) || isSameDay(deliveryType);
      const largeItemTitle = isExpress(deliveryType)
        ? 'checkOut:expressFurnitureDelivery'
        : 'checkOut:Concept_Delivery_Standard_1';
      // The cart may still list the usual price.
      const sameDayCost = !isForLargeItems && isSameDay(modeOfCart.code) && modeOfCart.deliveryCost;
      return {
        title: isForLargeItems ? I18nService.t(largeItemTitle) : courierTitle(isOnSameDay),
        amount: readModel(Price, sameDayCost || deliveryCost).value,
        isForLargeItems,
      };
    });
};
