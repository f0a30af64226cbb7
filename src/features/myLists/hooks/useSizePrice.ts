import { useEffect, useState } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';
import { fetchSizePrice } from '../services/fetchSizePrice';

type Prices = Pick<SearchProduct, 'price' | 'wasPrice' | 'employeePrice'>;

/** The price of the chosen size, once it has loaded. */
export function useSizePrice({ price, wasPrice, employeePrice }: SearchProduct, size: string): Prices {
  const [sizePrices, setSizePrices] = useState<Prices & { size: string }>();
  useEffect(() => {
    if (!size) return undefined;
    let isCurrent = true;
    fetchSizePrice(size).then(
      (prices) => isCurrent && prices && setSizePrices({ ...prices, size }),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [size]);
  return sizePrices?.size === size ? sizePrices : { price, wasPrice, employeePrice };
}
