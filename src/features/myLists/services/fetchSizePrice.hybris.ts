import { ProductDetailService } from '@/features/product/services/ProductDetailService';

import type { SearchProduct } from '@/models/SearchProduct';

/** The present and former price of a size. */
export async function fetchSizePrice(
  code: string,
): Promise<Pick<SearchProduct, 'price' | 'wasPrice' | 'employeePrice'> | undefined> {
  const { price, basePrice } = await ProductDetailService.getPricePromotionData(code);
  const { value, employeePrice } = price;
  return value ? { price: value, wasPrice: basePrice.value || value, employeePrice } : undefined;
}
