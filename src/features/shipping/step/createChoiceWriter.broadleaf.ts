import { sendFulfillment } from '@/features/cart/broadleaf/sendFulfillment';
import { storeCartFrom } from '@/features/cart/broadleaf/storedCart';
import { buildFulfillmentRequest } from '../broadleaf/buildFulfillmentRequest';
import type { FulfillmentData } from '../broadleaf/selectFulfillmentData';
import type { WriteChoice } from '../createChoiceSync';

/** Sends everything about the delivery to the cart service in one call. */
export const createChoiceWriter =
  (getData: () => FulfillmentData): WriteChoice =>
  async (choice, _cartChoice, markApplied) => {
    await storeCartFrom(sendFulfillment(buildFulfillmentRequest(choice, getData())));
    markApplied(choice);
  };
