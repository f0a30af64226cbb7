import type { SearchProduct } from '@/models/SearchProduct';

/** The Broadleaf size sheet shows the prices itself. */
export const fetchSizePrice = async (
  _code: string,
): Promise<Pick<SearchProduct, 'price' | 'wasPrice' | 'employeePrice'> | undefined> => undefined;
