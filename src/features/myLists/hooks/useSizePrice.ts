import { useEffect, useState } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';
import { sizePrice } from '../services/sizePrice';

type Prices = Pick<SearchProduct, 'price' | 'wasPrice' | 'employeePrice'>;

/** The price of the chosen size, once it has loaded. */
export function useSizePrice({ price, wasPrice, employeePrice }: SearchProduct, size: string): Prices {
  const [own, setOwn] = useState<Prices & { size: string }>();
  useEffect(() => {
    if (!size) return undefined;
    let isCurrent = true;
    sizePrice(size).then(
      (prices) => isCurrent && prices && setOwn({ ...prices, size }),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [size]);
  return own?.size === size ? own : { price, wasPrice, employeePrice };
}
