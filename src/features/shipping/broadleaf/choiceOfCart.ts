import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { isPlaceholder } from '@/features/address/book/broadleaf/placeholderAddress';
import type { BroadleafCart, FulfillmentGroup } from '@/features/cart/broadleaf/BroadleafCart';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import type { Collector } from '@/features/storeLocator/models/Collector';
import { FodelStation } from '@/features/storeLocator/models/FodelStation';
import type { Address } from '@/models/Address';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { ChosenSlot, DeliveryChoice } from '../models/deliveryChoice';
import { modeOf } from './fulfillmentOptions';
import type { Station } from './getCollectionPointDetails';

const text = (value: unknown): string => (typeof value === 'string' ? value : '');

function collectorOf({ address }: FulfillmentGroup): Collector | undefined {
  if (!address || isPlaceholder(address)) return undefined;
  return {
    customerName: text(address.fullName),
    email: text(address.emailAddress),
    mobileNumber: text((address.phonePrimary as { phoneNumber?: string } | undefined)?.phoneNumber),
  };
}

const slotIn = ({ fulfillmentGroups = [] }: BroadleafCart): ChosenSlot | undefined => {
  const group = fulfillmentGroups.find(({ gdmsDeliveryDate }) => gdmsDeliveryDate);
  return (
    group && {
      date: group.gdmsDeliveryDate!,
      id: group.gdmdSlotId,
      startTime: group.gdmsSlotStartTime,
      endTime: group.gdmsSlotEndTime,
      isExpress: group.gdmsDeliveryPriority === 'E',
    }
  );
};

/** The cart's reference to its destination: a saved address, a store or a collection point. */
export function placeRefOf(cart: BroadleafCart): string {
  const group = getNonVirtualFulfillmentGroup(cart);
  const { addressRefId, location_id } = cart.attributes ?? {};
  const { inventoryLocationReference, attributes } = group ?? {};
  const places = {
    home: [addressRefId, attributes?.addressRefId],
    store: [inventoryLocationReference, location_id],
    point: [addressRefId, inventoryLocationReference],
  };
  return text(places[modeOf(group?.fulfillmentOption?.name)].find(Boolean));
}

/** The saved address, or a guest's, which only the cart has. */
function addressIn(group: FulfillmentGroup, id: string, addresses: readonly Address[]): Address | undefined {
  return (
    addresses.find((address) => address.id === id) ?? (id ? undefined : readCustomerAddress(group.address!))
  );
}

/** The shopper's earlier choice for the cart. `optionName` replaces only its way of delivery. */
export function choiceOfCart(
  cart: BroadleafCart,
  addresses: readonly Address[],
  optionName?: string,
): DeliveryChoice {
  const group = getNonVirtualFulfillmentGroup(cart);
  const cartMode = modeOf(group?.fulfillmentOption?.name);
  const mode = optionName ? modeOf(optionName) : cartMode;
  const slot = slotIn(cart);
  const choice: DeliveryChoice = { mode, slots: slot ? { home: slot } : {} };
  if (!group) {
    const [virtualGroup] = cart.fulfillmentGroups ?? [];
    return { ...choice, collector: virtualGroup && collectorOf(virtualGroup) };
  }
  if (!group.address || isPlaceholder(group.address)) return choice;
  const place = placeRefOf(cart);
  if (cartMode === 'home') return { ...choice, address: addressIn(group, place, addresses) };
  const collector = collectorOf(group);
  return { ...choice, collector, ...(cartMode === 'store' ? { storeCode: place } : { pointId: place }) };
}

/** The cart's collection point, which it only has as an address. */
export function stationsIn(cart: BroadleafCart | null): Map<string, Station> {
  const group = cart && getNonVirtualFulfillmentGroup(cart);
  const collectionPointId = cart ? placeRefOf(cart) : '';
  if (!group?.address || !collectionPointId || modeOf(group.fulfillmentOption?.name) !== 'point') {
    return new Map();
  }
  const { address } = group;
  const station = ObjectMapper.deserialize(FodelStation, {
    collectionPointId,
    stationName: address.name,
    addressInfo: address.addressLine1,
    extraInfo: address.timing,
    city: address.city,
    zipCode: address.postalCode,
    lat: address.lat,
    lng: address.lng,
  });
  return new Map([[collectionPointId, station]]);
}
