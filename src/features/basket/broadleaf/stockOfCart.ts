import type { CartItem } from '@/features/cart/broadleaf/BroadleafCart';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { StockRecord } from '@/features/product/broadleaf/variants/stockMap';
import { getState } from '@/store/getState';
import { ProductType } from '@/utils/constants/catalogue';

/** The parts of a bundle whose pieces are counted. Digital ones never run out. */
const partsOf = ({ dependentCartItems = [], internalAttributes }: CartItem): CartItem[] =>
  internalAttributes?.productType === ProductType.BUNDLE
    ? dependentCartItems.filter((part) => part.internalAttributes?.inventoryCheckStrategy !== 'NEVER')
    : [];

/** A bundle's stock depends on the part that runs out first. */
export function calculateBundleStock(
  items: readonly CartItem[],
  records: readonly StockRecord[],
): StockRecord[] {
  const stockOf = (sku: string) => records.find((record) => record.sku === sku)?.stock ?? 0;
  const bundles = items.filter((item) => partsOf(item).length > 0);
  return [
    ...records.filter((record) => bundles.every(({ sku }) => sku !== record.sku)),
    ...bundles.map((bundle) => ({
      sku: bundle.sku,
      stock: Math.min(
        ...partsOf(bundle).map(({ sku, quantity }) =>
          Math.floor(stockOf(sku) / (quantity / bundle.quantity)),
        ),
      ),
    })),
  ];
}

export async function readStockOfCart(): Promise<StockRecord[]> {
  const items = CartSelector.getBlCart(getState())?.cartItems ?? [];
  const skus = items.flatMap((item) => [item, ...partsOf(item)]).map(({ sku }) => sku);
  const answer = await BrowseRepository.getStockQuantity([...new Set(skus)].join(','));
  return calculateBundleStock(items, answer);
}
