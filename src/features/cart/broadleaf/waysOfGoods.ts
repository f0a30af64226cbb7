import { InventoryType, ProductType } from '@/utils/constants/catalogue';
import type { Entries } from '../models/Entries';
import type { CartItem } from './BroadleafCart';

/** For each article of a line whether the furniture fleet brings it. A package may hold both kinds. */
const isLarge = ({ product, internalAttributes }: Entries): boolean[] => {
  const parts = (product?.dependentCartItems ?? []) as CartItem[];
  return internalAttributes.productType === ProductType.BUNDLE && parts.length > 0
    ? parts.map((part) => part.internalAttributes?.conceptDelivery === true)
    : [product?.conceptDelivery === true];
};

export const comesByFleet = (line: Entries): boolean => isLarge(line).includes(true);

/** Neither sent by mail nor by the furniture fleet, which has terms of its own. */
export const goesByCourier = (line: Entries): boolean =>
  line.internalAttributes.inventoryType !== InventoryType.VIRTUAL && isLarge(line).includes(false);
