import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import type { BroadleafCart, FulfillmentGroup } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository, type DeliveryAvailability } from '@/features/cart/broadleaf/CheckoutRepository';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { findLastSentFulfillment } from '@/features/cart/broadleaf/lastSentFulfillment';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { Address } from '@/models/Address';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { getState } from '@/store/getState';
import { InventoryType } from '@/utils/constants/catalogue';
import { buildStationPayload } from './buildStationPayload';
import { doLargeItemsNeedTime } from './doLargeItemsNeedTime';
import { readDeliveryMode } from './fulfillmentOptions';
import { readCollectionPoint, readDestinationId } from './readCartChoice';

interface DeliveryFields extends Record<string, unknown> {
  attributes?: Record<string, unknown>;
}

const findLargeItemGroup = ({ fulfillmentGroups }: BroadleafCart): FulfillmentGroup | undefined =>
  fulfillmentGroups?.find(({ type }) => type === InventoryType.CONCEPT_DELIVERY);

/** The time booked for large items; undefined unless the cart shows it whole. */
function readBookedTime(group: FulfillmentGroup) {
  const { gdmsDeliveryDate, gdmsSlotStartTime, gdmsSlotEndTime, gdmdSlotId } = group;
  const time = { gdmsDeliveryDate, gdmsSlotStartTime, gdmsSlotEndTime, gdmdSlotId };
  return Object.values(time).every(Boolean) ? time : undefined;
}

/** The cart's address as the shopper has saved it, because the cart doesn't name its delivery zone. */
async function loadCartAddress(cart: BroadleafCart, address: object): Promise<Address> {
  const id = readDestinationId(cart);
  const findSavedAddress = () => UserSelector.getUserAddresses(getState()).find((one) => one.id === id);
  if (id && !findSavedAddress()) {
    await dispatchAndWait((callback) => UserActions.fetchUserAddresses({ callback }));
  }
  return findSavedAddress() ?? readCustomerAddress({ ...address });
}

/** Asks how the cart's large items can come. Resolves with nothing if there are none, or if the cart shows their time. */
export async function loadLargeItemAvailability(
  cart: BroadleafCart,
): Promise<DeliveryAvailability | undefined> {
  const group = findLargeItemGroup(cart);
  if (!group?.address || readBookedTime(group)) return undefined;
  const { regionAreaCode: areaCode, deliveryZone: zone } = await loadCartAddress(cart, group.address);
  return areaCode
    ? CheckoutRepository.getDeliveryAvailability({ cartId: cart.id, areaCode, zone })
    : undefined;
}

/** True when large items need a time, and the delivery has none: the shopper has to choose it. */
export const isRequiredTimeMissing = (
  { type, gdmdSlotId }: DeliveryFields,
  availability?: DeliveryAvailability,
): boolean => type === InventoryType.CONCEPT_DELIVERY && !gdmdSlotId && doLargeItemsNeedTime(availability);

/** The delivery exactly as in the cart, so that the shopper's addresses aren't needed. */
function buildRequestFromCart(cart: BroadleafCart): DeliveryFields | undefined {
  const largeItemGroup = findLargeItemGroup(cart);
  const group = largeItemGroup ?? getNonVirtualFulfillmentGroup(cart);
  if (!group) return undefined;
  const { type, fulfillmentOption, address, attributes } = group;
  const bookedTime = largeItemGroup && readBookedTime(largeItemGroup);
  const mode = readDeliveryMode(fulfillmentOption?.name);
  const station = readCollectionPoint(cart);
  if (mode === 'point' && !station) return undefined;
  return {
    // Goods of vendors are requested like the rest.
    type: type.includes('DROPSHIP-') ? 'SHIP' : type,
    fulfillmentOption,
    address,
    attributes: { ...attributes, regionCode: address?.regionCode },
    ...(mode !== 'home' && { inventoryLocationReference: readDestinationId(cart) }),
    ...(station && { collectionPointDetails: buildStationPayload(station) }),
    ...(bookedTime && {
      ...bookedTime,
      deliveryPriority: group.gdmsDeliveryPriority,
      gdmsAreaName: address && readCustomerAddress(address).regionAreaName,
    }),
  };
}

/**
 * Request that sends the cart's present delivery again: the last one sent, or after a restart one built from the cart.
 * Undefined when the cart doesn't show its collection point, or the time that its large items need.
 */
export function getLastOrRebuiltRequest(
  cart: BroadleafCart,
  availability?: DeliveryAvailability,
): DeliveryFields | undefined {
  const lastRequest = findLastSentFulfillment(cart);
  if (lastRequest) return lastRequest as DeliveryFields;
  const request = buildRequestFromCart(cart);
  return request && isRequiredTimeMissing(request, availability) ? undefined : request;
}
