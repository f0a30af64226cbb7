import type { SearchProduct } from '@/models/SearchProduct';
import { useOptionalData } from '@/store/useOptionalData';
import { fetchSizePrice } from '../services/fetchSizePrice';

type Prices = Pick<SearchProduct, 'price' | 'wasPrice' | 'employeePrice'>;

/** The price of the chosen size, once it has loaded. */
export function useSizePrice({ price, wasPrice, employeePrice }: SearchProduct, size: string): Prices {
  return useOptionalData(fetchSizePrice, size) ?? { price, wasPrice, employeePrice };
}
