import { ConfigHelper } from '@/config/ConfigHelper';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Price } from '@/models/Price';
import type { ConceptDeliveryCost } from './CartBase';
import type { OrderSubTotalSummary } from './OrderSubTotalSummary';
import { chargeRow } from './summaryRows';

/** Code for everything sent by courier, whichever concept sells it. */
const ORDINARY = 'NON_RBD';

/** The standard delivery that express delivery replaces. */
const FREE_STANDARD = 'varnel-ae-free-standard-shipping';

const isByExpress = (type = ''): boolean => type.includes('-express');
const isSameDay = (type = ''): boolean => type.includes('sameday-shipping');

export const courierTitles = {
  usual: 'checkOut:groundShipping',
  sameDay: 'checkOut:sameDayDelivery',
} as const;

/** One row for each way of delivery. Large items have their own fleet and price. */
export const deliveryRows = (
  costs: readonly ConceptDeliveryCost[],
  modeOfCart?: string,
): OrderSubTotalSummary[] => {
  const hasExpress =
    ConfigHelper.isEnabledExpressDeliveryCost() &&
    costs.some(({ deliveryType }) => isByExpress(deliveryType));
  return costs
    .filter(
      ({ chargedConcept, deliveryType }) => chargedConcept && !(hasExpress && deliveryType === FREE_STANDARD),
    )
    .map(({ chargedConcept, deliveryType = '', deliveryCost }) => {
      const isForLargeItems = chargedConcept !== ORDINARY;
      const title = isByExpress(deliveryType)
        ? 'checkOut:expressFurnitureDelivery'
        : 'checkOut:Concept_Delivery_Standard_1';
      const price = ObjectMapper.deserialize(Price, deliveryCost);
      const byCourier = isSameDay(modeOfCart) || isSameDay(deliveryType) ? 'sameDay' : 'usual';
      const row = chargeRow(isForLargeItems ? title : courierTitles[byCourier], price);
      return Object.assign(row, { isForLargeItems, concept: chargedConcept });
    });
};
