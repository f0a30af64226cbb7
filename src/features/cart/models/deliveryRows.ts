import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { Price } from '@/models/Price';
import { sumAmounts } from '@/utils/money';
import type { ConceptDeliveryCost } from './CartBase';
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

const amountOf = ({ deliveryCost }: ConceptDeliveryCost): number => readModel(Price, deliveryCost).value;

/** One row for each way of delivery, which add up to its whole cost. Large items have their own fleet and price. */
export const deliveryRows = (
  costs: readonly ConceptDeliveryCost[],
  wholeCost = 0,
  modeOfCart = '',
): OrderSubTotalSummary[] => {
  const hasExpress =
    ConfigHelper.isEnabledExpressDeliveryCost() && costs.some(({ deliveryType }) => isExpress(deliveryType));
  const dueCosts = costs.filter(
    ({ chargedConcept, deliveryType, deliveryCost }) =>
      chargedConcept && deliveryCost && !(hasExpress && deliveryType === FREE_STANDARD),
  );
  const largeItemCosts = dueCosts.filter(({ chargedConcept }) => chargedConcept !== PARCELS);
  return dueCosts.map((cost) => {
    const { chargedConcept, deliveryType = '' } = cost;
    const isForLargeItems = chargedConcept !== PARCELS;
    const isOnSameDay = isSameDay(modeOfCart) || isSameDay(deliveryType);
    const largeItemTitle = isExpress(deliveryType)
      ? 'checkOut:expressFurnitureDelivery'
      : 'checkOut:Concept_Delivery_Standard_1';
    // The list may still have the usual price of what comes today.
    const isListed = isForLargeItems || !isSameDay(modeOfCart);
    return {
      title: isForLargeItems ? I18nService.t(largeItemTitle) : courierTitle(isOnSameDay),
      amount: isListed ? amountOf(cost) : sumAmounts([wholeCost, -sumAmounts(largeItemCosts.map(amountOf))]),
      isForLargeItems,
    };
  });
};
