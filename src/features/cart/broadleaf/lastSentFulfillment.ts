import { wordsOf } from '@/utils/matchesSearch';
import type { BroadleafCart } from './BroadleafCart';

let lastSent: { cartId: string; request: object; delivery: string } | undefined;

/** A place is known by its id. Only a guest's address has none, and services tidy up its text. */
function fingerprintDelivery({ attributes = {}, fulfillmentGroups = [] }: BroadleafCart): string {
  const { addressRefId, location_id } = attributes;
  const groups = fulfillmentGroups.map(
    ({ fulfillmentOption, address = {}, inventoryLocationReference, gdmdSlotId }) => {
      const { fullName, addressLine1, addressLine2, regionAreaCode } = address;
      const place = [
        addressRefId || location_id || inventoryLocationReference,
        ...wordsOf([fullName, addressLine1, addressLine2, regionAreaCode].join(' ')),
      ];
      return JSON.stringify([fulfillmentOption?.name, place, gdmdSlotId]);
    },
  );
  return groups.sort().join();
}

export function rememberSentFulfillment(cart: BroadleafCart, request: object): void {
  lastSent = { cartId: cart.id, request, delivery: fingerprintDelivery(cart) };
}

/** The delivery that this phone last sent for the cart, as long as it still holds. */
export const findLastSentFulfillment = (cart: BroadleafCart): object | undefined =>
  lastSent?.cartId === cart.id && lastSent.delivery === fingerprintDelivery(cart)
    ? lastSent.request
    : undefined;
