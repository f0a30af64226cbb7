import { InventoryType, ProductType } from '@/utils/constants/catalogue';
import { flagOf } from '@/utils/flagOf';

type Attributes = Partial<Record<string, unknown>>;

/** An article of the catalogue, an item of the cart service, or a line of the basket. */
interface Item {
  attributes?: Attributes;
  internalAttributes?: Attributes;
  dependentCartItems?: readonly Item[];
  product?: { dependentCartItems?: unknown };
}

/** The fee for paying in cash is a line of the cart, too. */
export const isCashFee = ({ internalAttributes }: Item): boolean =>
  internalAttributes?.ITEM_TYPE === 'EXTRA_FEE';

/** False for digital goods, which come by e-mail, and for the cash fee. */
export const needsDelivery = (item: Item): boolean =>
  item.internalAttributes?.inventoryType !== InventoryType.VIRTUAL && !isCashFee(item);

/** The item, or the parts of a set: each may be delivered differently. */
export function splitBundle<Whole extends Item>(item: Whole): readonly Whole[] {
  const parts = (item.dependentCartItems ?? item.product?.dependentCartItems ?? []) as readonly Whole[];
  return item.internalAttributes?.productType === ProductType.BUNDLE && parts.length > 0 ? parts : [item];
}

export const isLargeItem = ({ internalAttributes }: Item): boolean =>
  internalAttributes?.inventoryType === InventoryType.CONCEPT_DELIVERY ||
  flagOf(internalAttributes?.conceptDelivery) === true;

/** Large items and vendors' goods don't come by courier. */
export const hasLargeOrVendorItem = (item: Item): boolean =>
  splitBundle(item).some((one) => isLargeItem(one) || one.internalAttributes?.vendorType === 'DROPSHIP');

/**
 * Tells how an item can be delivered; the same on the product's page, in the basket and at the checkout. Not every shop says
 * it of every item, and the stores are asked anyway whether they have it.
 */
export const isDeliverableTo = {
  home: ({ attributes }: Item): boolean => flagOf(attributes?.eligibleForStandard) !== false,
  store: (item: Item): boolean =>
    flagOf(item.attributes?.eligibleForPickup) !== false &&
    !(isDeliverableTo.home(item) && hasLargeOrVendorItem(item)),
};

export const undeliverableLines = <Line extends Item>(
  lines: readonly Line[],
  way: keyof typeof isDeliverableTo,
): Line[] => lines.filter((line) => needsDelivery(line) && !isDeliverableTo[way](line));

/** Tells whether there are goods and all of them can be collected. */
export const canBeCollected = (lines: readonly Item[]): boolean =>
  lines.some(needsDelivery) && undeliverableLines(lines, 'store').length === 0;

export const hasLargeItem = (line: Item): boolean => splitBundle(line).some(isLargeItem);

/** True unless the whole item is digital or large. */
export const hasParcel = (line: Item): boolean =>
  needsDelivery(line) && !splitBundle(line).every(isLargeItem);
