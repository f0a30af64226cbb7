import { isUnanswered } from '@/api/classifyFailure';
import { rewriteAddress } from '@/features/address/form/AddressValues';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { callAndStore } from '@/features/cart/broadleaf/callAndStore';
import { getCurrentCart } from '@/features/cart/broadleaf/cartInStore';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { sendAndStoreFulfillment } from '@/features/cart/broadleaf/sendAndStoreFulfillment';
import { isPaymentAwaited } from '@/features/cart/isPaymentAwaited';
import { reloadOrOpenBasket } from '@/features/cart/services/mergeOrOpenCart';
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

/** True while a cart with another way of delivery still has the price of the former one. */
function mayBeUnpriced(cart: BroadleafCart, previousCart: BroadleafCart | null): boolean {
  if (!previousCart) return false;
  const readOption = (one: BroadleafCart) => getNonVirtualFulfillmentGroup(one)?.fulfillmentOption?.name;
  const readCharge = ({ cartPricing }: BroadleafCart) => cartPricing?.fulfillmentTotal?.amount;
  return readOption(cart) !== readOption(previousCart) && readCharge(cart) === readCharge(previousCart);
}

/** Sends the whole choice to the cart service, which resets the way to pay. The payment step chooses it again. */
export const createChoiceWriter =
  (getInputs: () => FulfillmentInputs): WriteChoice =>
  async (choice, _cartChoice, markApplied) => {
    const inputs = getInputs();
    if (isDeliveryOfAwaitedCart(choice, inputs)) return markApplied(choice);
    const previousCart = getCurrentCart();
    const sentRequest = sendAndStoreFulfillment(buildFulfillmentRequest(choice, inputs));
    const cart = await sentRequest.catch(async (error) => {
      // Another phone may have put in goods that need another delivery, or ordered the cart.
      if (!isUnanswered(error)) await reloadOrOpenBasket().catch(() => {});
      throw error;
    });
    markApplied(choice);
    if (mayBeUnpriced(cart, previousCart)) await callAndStore.getCart(cart.id).catch(() => {});
  };
