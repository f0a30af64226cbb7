import { ProductService } from '@/features/product/services/ProductService';

import type { SearchProduct } from '@/models/SearchProduct';

/** What a size costs, now and before. */
export async function sizePrice(
  code: string,
): Promise<Pick<SearchProduct, 'price' | 'wasPrice' | 'employeePrice'> | undefined> {
  const { price } = await ProductService.getPricePromotionData(code);
  const { value, wasPrice, employeePrice } = price;
  return value ? { price: value, wasPrice: wasPrice || value, employeePrice } : undefined;
}
