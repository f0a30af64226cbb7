import { useEffect, useState } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';
import { sizePrice } from '../services/sizePrice';

type Prices = Pick<SearchProduct, 'price' | 'wasPrice' | 'employeePrice'>;

/** Sizes may differ in price: that of the chosen one, as soon as it is known. */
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
