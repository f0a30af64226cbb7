import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { findLastSentFulfillment } from '@/features/cart/broadleaf/sendAndStoreFulfillment';
import type { Address } from '@/models/Address';
import { InventoryType } from '@/utils/constants/catalogue';
import { buildCollectionPointDetails } from './buildCollectionPointDetails';
import { readDeliveryMode } from './fulfillmentOptions';
import { isTimeNeeded } from './isTimeNeeded';
import { readCartStations, readPlaceId } from './readCartChoice';

interface DeliveryFields extends Record<string, unknown> {
  attributes?: Record<string, unknown>;
}

async function checkIfTimeNeeded({ id: cartId }: BroadleafCart, place?: Address): Promise<boolean> {
  const { regionAreaCode: areaCode = '', deliveryZone: zone = '' } = place ?? {};
  if (!areaCode) return true;
  return isTimeNeeded(await CheckoutRepository.getDeliveryAvailability({ cartId, areaCode, zone }));
}

/** The delivery exactly as in the cart, so that the shopper's addresses aren't needed. */
async function buildRequestFromCart(cart: BroadleafCart): Promise<DeliveryFields | undefined> {
  const largeItemGroup = cart.fulfillmentGroups?.find(({ type }) => type === InventoryType.CONCEPT_DELIVERY);
  const group = largeItemGroup ?? getNonVirtualFulfillmentGroup(cart);
  if (!group) return undefined;
  const { type, fulfillmentOption, address, attributes } = group;
  const { gdmsDeliveryDate, gdmsSlotStartTime, gdmsSlotEndTime, gdmdSlotId } = group;
  const bookedTime = { gdmsDeliveryDate, gdmsSlotStartTime, gdmsSlotEndTime, gdmdSlotId };
  const isTimeKnown = Object.values(bookedTime).every(Boolean);
  const place = address && readCustomerAddress(address);
  if (largeItemGroup && !isTimeKnown && (await checkIfTimeNeeded(cart, place))) return undefined;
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
    ...(isTimeKnown && {
      ...bookedTime,
      deliveryPriority: group.gdmsDeliveryPriority,
      gdmsAreaName: place?.regionAreaName,
    }),
  };
}

/**
 * Request that sends the cart's present delivery again: the last one sent, or after a restart one built from the cart.
 * Undefined for large items that need a time which the cart doesn't show whole: the shopper has to choose it again.
 */
export const rebuildFulfillmentRequest = async (cart: BroadleafCart): Promise<DeliveryFields | undefined> =>
  (findLastSentFulfillment(cart) as DeliveryFields | undefined) ?? buildRequestFromCart(cart);
