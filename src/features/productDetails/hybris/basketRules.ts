import { ConfigHelper } from '@/config/ConfigHelper';
import type { ProductDetail } from '@/models/ProductDetail';
import { piecesLeft } from '@/models/StockModel';
import { stockIn } from '../facts/stockIn';

/** The article that goes into the basket: the chosen size, else the colour. */
export const getArticleCode = ({ sizeCode, code }: ProductDetail): string => sizeCode || code;

export const COMPOSITE = 'composite';

/** Products made of parts that go together, such as a sofa of modules. */
export const isModular = ({ itemType, keyBenefits }: ProductDetail): boolean =>
  [COMPOSITE, 'modular'].includes(itemType) ||
  keyBenefits.includes(String(ConfigHelper.getConfigValueForKey('modularLookOverview')));

/**
 * True when the shop no longer sells it. Packages sold in parts can't be bought as a whole either, but are for sale.
 */
export const isWithdrawn = ({ isPDPDataFetchComplete, purchasable, itemType }: ProductDetail): boolean =>
  isPDPDataFetchComplete && !purchasable && itemType !== COMPOSITE;

/** Price and selling points of a withdrawn product can be hidden by a setting. */
export const isOfferHidden = (product: ProductDetail): boolean =>
  isWithdrawn(product) && ConfigHelper.isNonSellableProductHideComponents();

export const isSizeMissing = ({ hasSizeVariants, selectedSize }: ProductDetail): boolean =>
  hasSizeVariants && !selectedSize;

/** Pieces left of a colour. While no size is chosen, any of them counts. */
export const piecesOfColour = ({ stock, variants }: Pick<ProductDetail, 'stock' | 'variants'>): number =>
  Math.max(...[stock, ...variants.flatMap((size) => size.stock ?? [])].map(piecesLeft));

/** Large items come from the warehouse of the shopper's city, which does not tell its stock by size. */
export function stockLevelOf(
  { currentStock: stock, sizeCode, variants, stockWarehouseDetails }: ProductDetail,
  warehouse?: string,
): number {
  const totalStock = sizeCode ? piecesLeft(stock) : piecesOfColour({ stock, variants });
  if (!warehouse || stockWarehouseDetails.length === 0) return totalStock;
  const warehouseStock = stockIn(stockWarehouseDetails, warehouse);
  return sizeCode ? Math.min(totalStock, warehouseStock) : warehouseStock;
}

export const isInStock = (variant: ProductDetail, warehouse?: string): boolean =>
  stockLevelOf(variant, warehouse) > 0;

/** Code of the chosen size, for analytics. */
export const chosenSizeCode = ({ variants }: ProductDetail): string =>
  variants.find(({ isSelected, size }) => isSelected && size)?.code ?? 'NA';

/** Pieces left at the price of a flash sale. Undefined without a sale, or when it has no limit. */
export function flashSaleLimit({ potentialPromotions }: ProductDetail): number | undefined {
  const sale = potentialPromotions.find(({ flashSale }) => flashSale?.flashSale)?.flashSale;
  return sale?.flashSaleQty || undefined;
}

/**
 * Tells whether the page calls the product returnable, not returnable, or neither. For goods of other sellers an
 * experiment decides.
 */
export function shownReturnability(
  { returnable, isDropShip }: ProductDetail,
  isShown: boolean,
): boolean | undefined {
  const isSilent = returnable && isDropShip && !(isShown && ConfigHelper.isNonReturnableEnabled());
  return isSilent ? undefined : returnable;
}
