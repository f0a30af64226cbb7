import { InventoryType } from '@/utils/constants/catalogue';
import type { BroadleafCart, FulfillmentGroup } from './BroadleafCart';

export const getNonVirtualFulfillmentGroup = ({
  fulfillmentGroups = [],
}: Pick<BroadleafCart, 'fulfillmentGroups'>): FulfillmentGroup | undefined =>
  fulfillmentGroups.find(({ type }) => type !== InventoryType.VIRTUAL);

/** The group with the order's recipient: that of the goods, else that of digital ones. */
export const getMainFulfillmentGroup = (cart: BroadleafCart): FulfillmentGroup | undefined =>
  getNonVirtualFulfillmentGroup(cart) ?? cart.fulfillmentGroups?.[0];
