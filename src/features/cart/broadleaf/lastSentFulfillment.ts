import { wordsOf } from '@/utils/matchesSearch';
import type { BroadleafCart } from './BroadleafCart';

/** The request, with the cart that answered it. */
let lastSent: { cart: BroadleafCart; request: object } | undefined;

function describeDelivery({ attributes = {}, fulfillmentGroups = [] }: BroadleafCart): string {
  const place = attributes.addressRefId || attributes.location_id;
  const groups = fulfillmentGroups.map((group) => {
    const groupPlace = place || group.attributes?.addressRefId || group.inventoryLocationReference;
    return JSON.stringify([group.fulfillmentOption?.name, groupPlace, group.gdmdSlotId]);
  });
  return groups.sort().join();
}

/** Services tidy up an address, so only its words count. Empty when the cart names the place by its id alone. */
const describeAddresses = ({ fulfillmentGroups = [] }: BroadleafCart): string =>
  fulfillmentGroups
    .map(({ address: { fullName, addressLine1, addressLine2, regionAreaCode } = {} }) =>
      addressLine1 ? wordsOf([fullName, addressLine1, addressLine2, regionAreaCode].join(' ')).join() : '',
    )
    .sort()
    .join('');

export function rememberSentFulfillment(cart: BroadleafCart, request: object): void {
  lastSent = { cart, request };
}

/** The delivery that this phone last sent for the cart, as long as it still holds. */
export function findLastSentFulfillment(cart: BroadleafCart): object | undefined {
  if (lastSent?.cart.id !== cart.id || describeDelivery(lastSent.cart) !== describeDelivery(cart)) return;
  const [sentTo, goesTo] = [lastSent.cart, cart].map(describeAddresses);
  return !sentTo || !goesTo || sentTo === goesTo ? lastSent.request : undefined;
}
