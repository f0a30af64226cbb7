import type { Entries } from '@/features/cart/models/Entries';
import { openProduct } from '@/navigation/openProduct';
import { RouteNames } from '@/navigation/RouteNames';
import { isHybris } from '@/root';

/** The page of an article that was ordered. */
export function openArticle({
  product,
  productId,
  sku,
  productName: name,
  thumbnailImage: picture,
}: Entries) {
  const code = isHybris ? product?.code : productId || product?.code;
  if (code) openProduct({ code, sku, name, picture }, { from: RouteNames.orderDetails });
}
