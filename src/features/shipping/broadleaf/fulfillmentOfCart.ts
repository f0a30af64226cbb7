import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { lastFulfillment } from '@/features/cart/broadleaf/sendFulfillment';
import { InventoryType } from '@/utils/constants/catalogue';
import { placeRefOf, stationsIn } from './choiceOfCart';
import { modeOf } from './fulfillmentOptions';
import { getCollectionPointDetails } from './getCollectionPointDetails';

interface DeliveryFields extends Record<string, unknown> {
  attributes?: Partial<Record<string, unknown>>;
}

/** The delivery exactly as in the cart, so that the shopper's addresses aren't needed. */
function rebuildFulfillment(cart: BroadleafCart): DeliveryFields {
  const largeItemGroup = cart.fulfillmentGroups?.find(({ type }) => type === InventoryType.CONCEPT_DELIVERY);
  const group = largeItemGroup ?? getNonVirtualFulfillmentGroup(cart);
  if (!group) return {};
  const { type, fulfillmentOption, address, attributes } = group;
  const isBroughtHome = modeOf(fulfillmentOption?.name) === 'home';
  const [station] = stationsIn(cart).values();
  return {
    // Goods of vendors are requested like the rest.
    type: type.includes('DROPSHIP-') ? 'SHIP' : type,
    fulfillmentOption,
    address,
    attributes: { ...attributes, regionCode: address?.regionCode },
    ...(!isBroughtHome && { inventoryLocationReference: placeRefOf(cart) }),
    ...(station && { collectionPointDetails: getCollectionPointDetails(station) }),
    ...(group.gdmdSlotId && {
      gdmsDeliveryDate: group.gdmsDeliveryDate,
      gdmsSlotStartTime: group.gdmsSlotStartTime,
      gdmsSlotEndTime: group.gdmsSlotEndTime,
      gdmdSlotId: group.gdmdSlotId,
      deliveryPriority: group.gdmsDeliveryPriority,
      gdmsAreaName: address && readCustomerAddress(address).regionAreaName,
    }),
  };
}

/** Repeats the cart's present delivery to the service: as it was last sent, or after a restart as the cart shows it. */
export const fulfillmentOfCart = (cart: BroadleafCart): DeliveryFields =>
  (lastFulfillment(cart) as DeliveryFields | undefined) ?? rebuildFulfillment(cart);
