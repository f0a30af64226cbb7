import { sendAndStoreFulfillment } from '@/features/cart/broadleaf/sendAndStoreFulfillment';
import { buildFulfillmentRequest } from '../broadleaf/buildFulfillmentRequest';
import type { FulfillmentInputs } from '../broadleaf/selectFulfillmentInputs';
import type { WriteChoice } from '../createChoiceSync';

/** Sends everything about the delivery to the cart service in one call, which also resets the way to pay. */
export const createChoiceWriter =
  (getInputs: () => FulfillmentInputs): WriteChoice =>
  async (choice, _cartChoice, markApplied) => {
    await sendAndStoreFulfillment(buildFulfillmentRequest(choice, getInputs()));
    markApplied(choice);
  };
