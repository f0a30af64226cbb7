import { InventoryType } from '@/utils/constants/catalogue';
import type { BroadleafCart, FulfillmentGroup } from './BroadleafCart';

export const getNonVirtualFulfillmentGroup = ({
  fulfillmentGroups = [],
}: Pick<BroadleafCart, 'fulfillmentGroups'>): FulfillmentGroup | undefined =>
  fulfillmentGroups.find(({ type }) => type !== InventoryType.VIRTUAL);

/** The group with the order's recipient: that of the goods, else that of digital ones. */
export const getMainFulfillmentGroup = (cart: BroadleafCart): FulfillmentGroup | undefined =>
  getNonVirtualFulfillmentGroup(cart) ?? cart.fulfillmentGroups?.[0];

/** The groups with their prices. Where none has one, the first has the sum. */
export function readPricedGroups(
  cart: Pick<BroadleafCart, 'fulfillmentGroups' | 'cartPricing'>,
): FulfillmentGroup[] {
  const { fulfillmentGroups: groups = [], cartPricing } = cart;
  if (groups.some(({ totalFulfillmentPrice }) => totalFulfillmentPrice)) return groups;
  const mainGroup = getNonVirtualFulfillmentGroup(cart);
  return groups.map((group) =>
    group === mainGroup ? { ...group, totalFulfillmentPrice: cartPricing?.fulfillmentTotal } : group,
  );
}
