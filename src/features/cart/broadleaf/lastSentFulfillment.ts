import { wordsOf } from '@/utils/matchesSearch';
import type { BroadleafCart } from './BroadleafCart';

let lastSent: { cartId: string; request: object; delivery: string; addresses: string } | undefined;

function fingerprintDelivery({ attributes = {}, fulfillmentGroups = [] }: BroadleafCart): string {
  const { addressRefId, location_id } = attributes;
  const groups = fulfillmentGroups.map(({ fulfillmentOption, inventoryLocationReference, gdmdSlotId }) =>
    JSON.stringify([
      fulfillmentOption?.name,
      addressRefId || location_id || inventoryLocationReference,
      gdmdSlotId,
    ]),
  );
  return groups.sort().join();
}

/** Services tidy up an address, so only its words count. Empty when the cart names the place by its id alone. */
const fingerprintAddresses = ({ fulfillmentGroups = [] }: BroadleafCart): string =>
  fulfillmentGroups
    .map(({ address: { fullName, addressLine1, addressLine2, regionAreaCode } = {} }) =>
      addressLine1 ? wordsOf([fullName, addressLine1, addressLine2, regionAreaCode].join(' ')).join() : '',
    )
    .sort()
    .join('');

export function rememberSentFulfillment(cart: BroadleafCart, request: object): void {
  lastSent = {
    cartId: cart.id,
    request,
    delivery: fingerprintDelivery(cart),
    addresses: fingerprintAddresses(cart),
  };
}

/** The delivery that this phone last sent for the cart, as long as it still holds. */
export function findLastSentFulfillment(cart: BroadleafCart): object | undefined {
  if (lastSent?.cartId !== cart.id || lastSent.delivery !== fingerprintDelivery(cart)) return undefined;
  const addresses = fingerprintAddresses(cart);
  return !addresses || !lastSent.addresses || addresses === lastSent.addresses ? lastSent.request : undefined;
}
