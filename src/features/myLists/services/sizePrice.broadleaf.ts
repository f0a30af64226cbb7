import type { SearchProduct } from '@/models/SearchProduct';

/** Sizes are chosen in a sheet of their own, which knows their prices. */
export const sizePrice = async (
  _code: string,
): Promise<Pick<SearchProduct, 'price' | 'wasPrice' | 'employeePrice'> | undefined> => undefined;
