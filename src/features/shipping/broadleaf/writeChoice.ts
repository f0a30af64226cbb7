import { sendFulfillment } from '@/features/cart/broadleaf/sendFulfillment';
import type { WriteChoice } from '../choiceKeeper';
import {
  type DeliveryFacts,
  type FulfillmentGroupRequest,
  getFulfillmentGroupRequest,
} from './fulfillmentRequest';

interface Context {
  facts: () => DeliveryFacts;
  /** Hears what the cart was last told: the payment step tells it again with each way to pay. */
  onSent: (request: FulfillmentGroupRequest) => void;
}

/** One call tells the cart service everything that it is to know of the delivery. */
export const writeChoice =
  ({ facts, onSent }: Context): WriteChoice =>
  async (wanted, _had, agree) => {
    const request = getFulfillmentGroupRequest(wanted, facts());
    await sendFulfillment(request);
    onSent(request);
    agree(wanted);
  };
