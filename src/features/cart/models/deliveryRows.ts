import { ObjectMapper } from '@/models/ObjectMapper';
import { Price } from '@/models/Price';
import type { ConceptDeliveryCost } from './CartBase';
import type { OrderSubTotalSummary } from './OrderSubTotalSummary';
import { chargeRow } from './summaryRows';

/** Stands for whatever travels by courier, whichever concept sells it. */
const ORDINARY = 'NON_RBD';

/** One row for each way in which the order comes: large items have a fleet, and a price, of their own. */
export const deliveryRows = (costs: readonly ConceptDeliveryCost[]): OrderSubTotalSummary[] =>
  costs
    .filter(({ chargedConcept }) => chargedConcept !== '')
    .map(({ chargedConcept, deliveryType, deliveryCost }) => {
      const isGdms = chargedConcept !== ORDINARY;
      const isExpress = deliveryType.includes('-express');
      const title = isExpress ? 'checkOut:expressFurnitureDelivery' : 'checkOut:Concept_Delivery_Standard_1';
      const price = ObjectMapper.deserialize(Price, deliveryCost);
      const row = chargeRow(isGdms ? title : 'checkOut:groundShipping', price);
      return Object.assign(row, { isGdms, costValue: price.value, concept: chargedConcept });
    });
