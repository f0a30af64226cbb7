import { sendFulfillment } from '@/features/cart/broadleaf/sendFulfillment';
import { storeCartFrom } from '@/features/cart/broadleaf/storedCart';
import { buildFulfillmentRequest } from '../broadleaf/buildFulfillmentRequest';
import type { FulfillmentInputs } from '../broadleaf/selectFulfillmentInputs';
import type { WriteChoice } from '../createChoiceSync';

/** Sends everything about the delivery to the cart service in one call. */
export const createChoiceWriter =
  (getInputs: () => FulfillmentInputs): WriteChoice =>
  async (choice, _cartChoice, markApplied) => {
    await storeCartFrom(sendFulfillment(buildFulfillmentRequest(choice, getInputs())));
    markApplied(choice);
  };
