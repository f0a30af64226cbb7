import { rewriteAddress } from '@/features/address/form/AddressValues';
import { getCurrentCart } from '@/features/cart/broadleaf/cartInStore';
import { sendAndStoreFulfillment } from '@/features/cart/broadleaf/sendAndStoreFulfillment';
import { isPaymentAwaited } from '@/features/cart/isPaymentAwaited';
import { UserSelector } from '@/features/session/state/UserSelector';
import { getState } from '@/store/getState';
import { wordsOf } from '@/utils/matchesSearch';
import { buildFulfillmentRequest } from '../broadleaf/buildFulfillmentRequest';
import { readCartChoice } from '../broadleaf/readCartChoice';
import type { FulfillmentInputs } from '../broadleaf/selectFulfillmentInputs';
import type { DeliveryChoice } from '../models/deliveryChoice';
import type { WriteChoice } from './createChoiceSync';

/** True for the delivery of a cart that is becoming an order. It would refuse even that one, but can still be paid. */
function isDeliveryOfAwaitedCart(choice: DeliveryChoice, inputs: FulfillmentInputs): boolean {
  const cart = getCurrentCart();
  if (!cart || !isPaymentAwaited(cart)) return false;
  // The service tidies up what was typed, so only the words count.
  const describe = ({ address, ...otherFields }: DeliveryChoice) =>
    wordsOf(
      JSON.stringify(
        buildFulfillmentRequest({ ...otherFields, address: address && rewriteAddress(address) }, inputs),
      ),
    ).join();
  return describe(choice) === describe(readCartChoice(cart, UserSelector.getUserAddresses(getState())));
}

/** Sends the whole choice to the cart service, which resets the way to pay. The payment step chooses it again. */
export const createChoiceWriter =
  (getInputs: () => FulfillmentInputs): WriteChoice =>
  async (choice, _cartChoice, markApplied) => {
    const inputs = getInputs();
    if (!isDeliveryOfAwaitedCart(choice, inputs))
      await sendAndStoreFulfillment(buildFulfillmentRequest(choice, inputs));
    markApplied(choice);
  };
