import { sendFulfillment } from '@/features/cart/broadleaf/sendFulfillment';
import { type DeliveryFacts, getFulfillmentGroupRequest } from '../broadleaf/fulfillmentRequest';
import type { WriteChoice } from '../createChoiceKeeper';

/** Sends everything about the delivery to the cart service in one call. */
export const createChoiceWriter =
  (facts: () => DeliveryFacts): WriteChoice =>
  async (choice, _cartChoice, markApplied) => {
    await sendFulfillment(getFulfillmentGroupRequest(choice, facts()));
    markApplied(choice);
  };
