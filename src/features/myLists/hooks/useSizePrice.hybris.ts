/*
 * Gives the prices of one size from the product service, and the product's own prices until they
 * arrive.
 */
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { SearchProduct } from '@/models/SearchProduct';
import { useOptionalData } from '@/store/useOptionalData';

type Prices = Pick<SearchProduct, 'price' | 'wasPrice' | 'employeePrice'>;

async function fetchSizePrice(code: string): Promise<Prices | undefined> {
  const { price, basePrice } = await ProductDetailService.getPricePromotionData(code);
  const { value, employeePrice } = price;
  // A price of 80 without a base price gives a `wasPrice` of 80 too; without a price, the
  // product's own stay.
  return value ? { price: value, wasPrice: basePrice.value || value, employeePrice } : undefined;
}

/** The price of the chosen size, once it has loaded. */
export const useSizePrice = (product: SearchProduct, size: string): Prices =>
  useOptionalData(fetchSizePrice, size) ?? product;
