import { InventoryType } from '@/utils/constants/catalogue';
import type { BroadleafCart, FulfillmentGroup } from './BroadleafCart';

export const getNonVirtualFulfillmentGroup = ({
  fulfillmentGroups = [],
}: Pick<BroadleafCart, 'fulfillmentGroups'>): FulfillmentGroup | undefined =>
  fulfillmentGroups.find(({ type }) => type !== InventoryType.VIRTUAL);
