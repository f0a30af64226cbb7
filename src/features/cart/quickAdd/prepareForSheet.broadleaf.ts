import type { SearchProduct } from '@/models/SearchProduct';

/** The sheet reads each product from the catalogue itself. */
export const prepareForSheet = async (product: SearchProduct): Promise<SearchProduct> => product;
