import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { lastFulfillment } from '@/features/cart/broadleaf/sendFulfillment';
import { InventoryType } from '@/utils/constants/catalogue';
import { buildCollectionPointDetails } from './buildCollectionPointDetails';
import { readDeliveryMode } from './fulfillmentOptions';
import { readCartStations, readPlaceId } from './readCartChoice';

interface DeliveryFields extends Record<string, unknown> {
  attributes?: Record<string, unknown>;
}

/** The delivery exactly as in the cart, so that the shopper's addresses aren't needed. */
function buildRequestFromCart(cart: BroadleafCart): DeliveryFields | undefined {
  const largeItemGroup = cart.fulfillmentGroups?.find(({ type }) => type === InventoryType.CONCEPT_DELIVERY);
  const group = largeItemGroup ?? getNonVirtualFulfillmentGroup(cart);
  if (!group) return undefined;
  const { type, fulfillmentOption, address, attributes } = group;
  const { gdmsDeliveryDate, gdmsSlotStartTime, gdmsSlotEndTime, gdmdSlotId } = group;
  const bookedTime = { gdmsDeliveryDate, gdmsSlotStartTime, gdmsSlotEndTime, gdmdSlotId };
  if (largeItemGroup && !Object.values(bookedTime).every(Boolean)) return undefined;
  const isBroughtHome = readDeliveryMode(fulfillmentOption?.name) === 'home';
  const [station] = readCartStations(cart).values();
  return {
    // Goods of vendors are requested like the rest.
    type: type.includes('DROPSHIP-') ? 'SHIP' : type,
    fulfillmentOption,
    address,
    attributes: { ...attributes, regionCode: address?.regionCode },
    ...(!isBroughtHome && { inventoryLocationReference: readPlaceId(cart) }),
    ...(station && { collectionPointDetails: buildCollectionPointDetails(station) }),
    ...(largeItemGroup && {
      ...bookedTime,
      deliveryPriority: group.gdmsDeliveryPriority,
      gdmsAreaName: address && readCustomerAddress(address).regionAreaName,
    }),
  };
}

/**
 * Request that sends the cart's present delivery again: the last one sent, or after a restart one built from the cart.
 * Undefined for large items whose booked time the cart doesn't show whole: the shopper has to choose it again.
 */
export const restoreFulfillmentRequest = (cart: BroadleafCart): DeliveryFields | undefined =>
  (lastFulfillment(cart) as DeliveryFields | undefined) ?? buildRequestFromCart(cart);
