import { InventoryType } from '@/utils/constants/catalogue';
import type { BroadleafCart, FulfillmentGroup } from './BroadleafCart';

export const getNonVirtualFulfillmentGroup = ({
  fulfillmentGroups = [],
}: BroadleafCart): FulfillmentGroup | undefined =>
  fulfillmentGroups.find(({ type }) => type !== InventoryType.VIRTUAL);

/** Tells whether vendors send some of the goods. */
export const hasDropship = ({ fulfillmentGroups = [] }: BroadleafCart): boolean =>
  fulfillmentGroups.some(
    ({ type, fulfillmentItems = [] }) => type.includes('DROPSHIP-') && fulfillmentItems.length > 0,
  );
