import { sendFulfillment } from '@/features/cart/broadleaf/sendFulfillment';
import type { WriteChoice } from '../choiceKeeper';
import { type DeliveryFacts, getFulfillmentGroupRequest } from './fulfillmentRequest';

/** One call tells the cart service everything that it is to know of the delivery. */
export const writeChoice =
  (facts: () => DeliveryFacts): WriteChoice =>
  async (wanted, _had, agree) => {
    await sendFulfillment(getFulfillmentGroupRequest(wanted, facts()));
    agree(wanted);
  };
