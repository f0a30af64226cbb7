import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { isPlaceholder } from '@/features/address/book/broadleaf/placeholderAddress';
import type { BroadleafCart, FulfillmentGroup } from '@/features/cart/broadleaf/BroadleafCart';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { findLastSentFulfillment } from '@/features/cart/broadleaf/lastSentFulfillment';
import { isoDay } from '@/features/orders/models/arrivalText';
import type { Collector } from '@/features/storeLocator/models/Collector';
import { FodelStation } from '@/features/storeLocator/models/FodelStation';
import type { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import type { ChosenSlot, DeliveryChoice } from '../models/deliveryChoice';
import { readStationPayload } from './buildStationPayload';
import { readDeliveryMode } from './fulfillmentOptions';

type Fields = Partial<Record<string, unknown>>;

interface SentPoint {
  collectionPointDetails?: Fields;
}

/** Texts of digits may come as numbers. */
const textOrEmpty = (value: unknown): string => String(value ?? '');

function readCollector({ address }: FulfillmentGroup): Collector | undefined {
  if (!address || isPlaceholder(address)) return undefined;
  const {
    firstName: customerName,
    emailAddress: email,
    phoneNumber: mobileNumber,
  } = readCustomerAddress(address);
  return { customerName, email, mobileNumber };
}

export const readBookedSlot = ({ fulfillmentGroups = [] }: BroadleafCart): ChosenSlot | undefined => {
  const group = fulfillmentGroups.find(({ gdmsDeliveryDate }) => gdmsDeliveryDate);
  return (
    group && {
      date: isoDay(group.gdmsDeliveryDate!),
      id: textOrEmpty(group.gdmdSlotId) || undefined,
      startTime: group.gdmsSlotStartTime,
      endTime: group.gdmsSlotEndTime,
      isExpress: group.gdmsDeliveryPriority === 'E',
    }
  );
};

/** The goods' delivery. A cart may name its place by the id alone: then it still has the address that was sent. */
export function readDelivery(cart: BroadleafCart): FulfillmentGroup | undefined {
  const group = getNonVirtualFulfillmentGroup(cart);
  if (!group || group.address?.addressLine1) return group;
  const { address } = (findLastSentFulfillment(cart) as FulfillmentGroup | undefined) ?? group;
  return { ...group, address };
}

/** The cart's reference to its destination: a saved address, a store or a collection point. */
export function readDestinationId(cart: BroadleafCart): string {
  const group = getNonVirtualFulfillmentGroup(cart);
  const { addressRefId, location_id } = cart.attributes ?? {};
  const { inventoryLocationReference, attributes, address } = group ?? {};
  const { collection_point_id } = (address?.additionalAttributes ?? {}) as Fields;
  const places = {
    home: [addressRefId, attributes?.addressRefId],
    store: [inventoryLocationReference, location_id],
    point: [addressRefId, inventoryLocationReference, collection_point_id],
  };
  return textOrEmpty(places[readDeliveryMode(group?.fulfillmentOption?.name)].find(Boolean));
}

/** The saved address, or a guest's, which only the cart has. */
function findSavedOrGuestAddress(
  group: FulfillmentGroup,
  id: string,
  addresses: readonly Address[],
): Address | undefined {
  return (
    addresses.find((address) => address.id === id) ?? (id ? undefined : readCustomerAddress(group.address!))
  );
}

/** The shopper's earlier choice for the cart. */
export function readCartChoice(cart: BroadleafCart, addresses: readonly Address[]): DeliveryChoice {
  const group = readDelivery(cart);
  const mode = readDeliveryMode(group?.fulfillmentOption?.name);
  const slot = readBookedSlot(cart);
  const choice: DeliveryChoice = { mode, slots: slot ? { home: slot } : {} };
  if (!group) {
    const [virtualGroup] = cart.fulfillmentGroups ?? [];
    return { ...choice, collector: virtualGroup && readCollector(virtualGroup) };
  }
  if (!group.address || isPlaceholder(group.address)) return choice;
  const place = readDestinationId(cart);
  if (mode === 'home') return { ...choice, address: findSavedOrGuestAddress(group, place, addresses) };
  const collector = readCollector(group);
  if (mode === 'store') return { ...choice, collector, storeCode: place };
  // A point without its details can't be sent: the shopper chooses it again.
  return { ...choice, collector, pointId: readCollectionPoint(cart) && place };
}

/** The cart's collection point as it was sent, or after a restart as the cart has it: with its address alone. */
export function readCollectionPoint(cart: BroadleafCart | null): FodelStation | undefined {
  if (!cart) return undefined;
  const { collectionPointDetails }: SentPoint = findLastSentFulfillment(cart) ?? {};
  if (collectionPointDetails?.station_name) return readStationPayload(collectionPointDetails);
  const { address, fulfillmentOption } = getNonVirtualFulfillmentGroup(cart) ?? {};
  const collectionPointId = readDestinationId(cart);
  if (!address?.name || !collectionPointId || readDeliveryMode(fulfillmentOption?.name) !== 'point') {
    return undefined;
  }
  return readModel(FodelStation, {
    collectionPointId,
    stationName: address.name,
    addressInfo: address.addressLine1,
    extraInfo: address.timing,
    areaName: address.city,
    city: address.city,
    zipCode: address.postalCode,
    lat: address.lat,
    lng: address.lng,
  });
}
