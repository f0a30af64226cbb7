import { ConfigHelper } from '@/config/ConfigHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { currentScreen } from '@/navigation/mover';
import { openProduct } from '@/navigation/openProduct';

/** Opens the page of an ordered article. The membership has its own page. */
export function openOrderedProduct(entry: CartLine, _site = ''): void {
  const { product, productId, sku, productName: name, thumbnailImage: picture } = entry;
  const code = productId || product?.code;
  if (!code) return;
  if (code === ConfigHelper.getCrestleProductId()) {
    currentScreen.push('crestleLanding');
    return;
  }
  openProduct({ code, sku, name, picture }, { from: 'OrderDetails' });
}
