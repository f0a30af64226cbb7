import type { CartItem } from '@/features/cart/broadleaf/BroadleafCart';
import { getCurrentCart } from '@/features/cart/broadleaf/cartInStore';
import { splitBundle } from '@/features/cart/broadleaf/itemDelivery';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';

/** The item, or the parts of a bundle, as far as their pieces are counted. Digital ones never run out. */
const listCountedArticles = (item: CartItem): CartItem[] =>
  splitBundle(item).filter(
    ({ internalAttributes }) => internalAttributes?.inventoryCheckStrategy !== 'NEVER',
  );

/** An item of the basket with too little stock. What the answer doesn't name may be there. */
export async function findShortItem(): Promise<CartItem | undefined> {
  const items = getCurrentCart()?.cartItems ?? [];
  const skus = new Set(items.flatMap(listCountedArticles).map(({ sku }) => sku));
  const records = skus.size > 0 ? await BrowseRepository.getStockQuantity([...skus].join(',')) : [];
  const isShort = ({ sku, quantity }: CartItem): boolean =>
    records.some((record) => record.sku === sku && record.stock < quantity);
  return items.find((item) => listCountedArticles(item).some(isShort));
}
