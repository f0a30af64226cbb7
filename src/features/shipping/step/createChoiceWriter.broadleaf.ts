import { sendAndStoreFulfillment } from '@/features/cart/broadleaf/sendAndStoreFulfillment';
import { buildFulfillmentRequest } from '../broadleaf/buildFulfillmentRequest';
import type { FulfillmentInputs } from '../broadleaf/selectFulfillmentInputs';
import type { WriteChoice } from './createChoiceSync';

/** Sends the whole choice to the cart service, which resets the way to pay. The payment step chooses it again. */
export const createChoiceWriter =
  (getInputs: () => FulfillmentInputs): WriteChoice =>
  async (choice, _cartChoice, markApplied) => {
    await sendAndStoreFulfillment(buildFulfillmentRequest(choice, getInputs()));
    markApplied(choice);
  };
