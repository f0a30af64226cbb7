import { ConfigHelper } from '@/config/ConfigHelper';
import type { ProductDetail } from '@/models/ProductDetail';
import type { Variant } from '@/models/Variant';

/** The article that goes into the basket: the chosen size, else the colour. */
export const articleOf = ({ sizeCode, code }: ProductDetail): string => sizeCode || code;

/** Its colour is a design, its size the amount on it. */
export const isGiftCard = ({ itemType }: ProductDetail): boolean => itemType === 'egiftcard';

export const COMPOSITE = 'composite';

/** Made of parts that go together, such as a sofa of modules. */
export const isModular = ({ itemType, keyBenefits }: ProductDetail): boolean =>
  [COMPOSITE, 'modular'].includes(itemType) ||
  keyBenefits.includes(String(ConfigHelper.getConfigValueForKey('modularLookOverview')));

/** The shop no longer sells it. What comes in parts only can't be bought as a whole either, but is for sale. */
export const isWithdrawn = ({ isPDPDataFetchComplete, purchasable, itemType }: ProductDetail): boolean =>
  isPDPDataFetchComplete && !purchasable && itemType !== COMPOSITE;

export const isSizeMissing = ({ hasSizeVariants, selectedSize }: ProductDetail): boolean =>
  hasSizeVariants && !selectedSize;

/** Large items come from the warehouse of the shopper's city, whatever lies elsewhere. */
export const stockLevelOf = (
  { currentStock, stockWarehouseDetails }: ProductDetail,
  warehouse?: string,
): number =>
  warehouse
    ? (stockWarehouseDetails.find(({ key }) => key === warehouse)?.value ?? 0)
    : (currentStock?.stockLevel ?? 0);

export const isInStock = (variant: ProductDetail, warehouse?: string): boolean =>
  stockLevelOf(variant, warehouse) > 0;

const isChosenSize = ({ isSelected, size }: Variant): boolean => isSelected && Boolean(size);

/** For analytics. */
export const chosenSizeCode = ({ variants }: ProductDetail): string =>
  variants.find(isChosenSize)?.code ?? 'NA';

/** How many are left at the price of a flash sale. Undefined where the sale has no limit, or there is none. */
export function flashSaleLimit({ potentialPromotions }: ProductDetail): number | undefined {
  const sale = potentialPromotions.find(({ flashSale }) => flashSale?.flashSale)?.flashSale;
  return sale?.flashSaleQty || undefined;
}

/**
 * Whether the page says that it can go back, or that it cannot. Of what another seller sends, only an experiment
 * tells that it can.
 */
export function returnFact(
  { isReturnable, isDropShip }: ProductDetail,
  isTold: boolean,
): boolean | undefined {
  const isSilent = isReturnable && isDropShip && !(isTold && ConfigHelper.isNonReturnableEnabled());
  return isSilent ? undefined : isReturnable;
}
