import type { CartLine } from '@/features/cart/models/CartLine';
import { openProduct } from '@/navigation/openProduct';

/** Opens the page of an ordered article. */
export function openOrderedProduct(entry: CartLine, _site = ''): void {
  const { product, productId, sku, productName: name, thumbnailImage: picture } = entry;
  const code = productId || product?.code;
  if (code) openProduct({ code, sku, name, picture }, { from: 'OrderDetails' });
}
