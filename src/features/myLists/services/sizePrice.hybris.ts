import { ProductService } from '@/features/product/services/ProductService';

import type { SearchProduct } from '@/models/SearchProduct';

/** What a size costs, now and before. */
export async function sizePrice(
  code: string,
): Promise<Pick<SearchProduct, 'price' | 'wasPrice'> | undefined> {
  const { price } = await ProductService.getPricePromotionData(code);
  return price.value ? { price: price.value, wasPrice: price.wasPrice || price.value } : undefined;
}
