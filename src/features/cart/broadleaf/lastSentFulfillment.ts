import type { BroadleafCart } from './BroadleafCart';

let lastSent: { cartId: string; request: object; delivery: string } | undefined;

const fingerprintDelivery = ({ fulfillmentGroups = [] }: BroadleafCart): string =>
  JSON.stringify(
    fulfillmentGroups.map((group) => [
      group.fulfillmentOption?.name,
      group.address,
      group.inventoryLocationReference,
      group.gdmdSlotId,
    ]),
  );

export function rememberSentFulfillment(cart: BroadleafCart, request: object): void {
  lastSent = { cartId: cart.id, request, delivery: fingerprintDelivery(cart) };
}

/** The delivery that this phone last sent for the cart, as long as it still holds. */
export const findLastSentFulfillment = (cart: BroadleafCart): object | undefined =>
  lastSent?.cartId === cart.id && lastSent.delivery === fingerprintDelivery(cart)
    ? lastSent.request
    : undefined;
