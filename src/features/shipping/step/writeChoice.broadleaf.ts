import { sendFulfillment } from '@/features/cart/broadleaf/sendFulfillment';
import { type DeliveryFacts, getFulfillmentGroupRequest } from '../broadleaf/fulfillmentRequest';
import type { WriteChoice } from '../choiceKeeper';

/** Sends everything about the delivery to the cart service in one call. */
export const writeChoice =
  (facts: () => DeliveryFacts): WriteChoice =>
  async (wanted, _had, agree) => {
    await sendFulfillment(getFulfillmentGroupRequest(wanted, facts()));
    agree(wanted);
  };
