import type { SearchProduct } from '@/models/SearchProduct';

/** The Broadleaf size sheet shows the prices itself. */
export const sizePrice = async (
  _code: string,
): Promise<Pick<SearchProduct, 'price' | 'wasPrice' | 'employeePrice'> | undefined> => undefined;
