import { InventoryType, ProductType } from '@/utils/constants/catalogue';
import { CartItemType } from '../cartConstants';
import type { CartLine } from '../models/CartLine';
import type { CartItem } from './BroadleafCart';

type Item = Pick<CartItem, 'attributes' | 'internalAttributes'>;

/** Digital goods come by e-mail and need no delivery. The fee for cash is a line, too. */
export const isToTravel = ({ internalAttributes }: Item): boolean =>
  internalAttributes?.inventoryType !== InventoryType.VIRTUAL &&
  internalAttributes?.ITEM_TYPE !== CartItemType.EXTRA_FEE;

const COMES_BY = {
  store: ({ attributes }: Item) => attributes?.eligibleForPickup === true,
  home: ({ attributes }: Item) => attributes?.eligibleForStandard !== false,
};

/** The lines that can't be collected in a store, or not be brought home. */
export const leftBehind = <Line extends Item>(lines: readonly Line[], way: keyof typeof COMES_BY): Line[] =>
  lines.filter((line) => isToTravel(line) && !COMES_BY[way](line));

/** Tells whether there are goods and all of them can be collected. */
export const canBeCollected = (lines: readonly Item[]): boolean =>
  lines.some(isToTravel) && leftBehind(lines, 'store').length === 0;

/** Tells for each article of a line whether the furniture fleet brings it. Sets may hold both kinds. */
const isLarge = ({ product, internalAttributes }: CartLine): boolean[] => {
  const parts = (product?.dependentCartItems ?? []) as CartItem[];
  return internalAttributes.productType === ProductType.BUNDLE && parts.length > 0
    ? parts.map((part) => part.internalAttributes?.conceptDelivery === true)
    : [product?.conceptDelivery === true];
};

export const comesByFleet = (line: CartLine): boolean => isLarge(line).includes(true);

/** Neither sent by mail nor by the furniture fleet, which has terms of its own. */
export const goesByCourier = (line: CartLine): boolean => isToTravel(line) && isLarge(line).includes(false);
