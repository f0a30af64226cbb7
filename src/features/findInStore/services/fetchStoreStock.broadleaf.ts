import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { StorePage } from '../findInStoreCore';
import { pageOf } from './pageOf';
import type { StoreFilters } from './StoreFilters';

/** Stock of an article in some stores. */
export const fetchStoreStock = async (skuCode: string, filters: StoreFilters): Promise<StorePage> =>
  pageOf(await BrowseRepository.getStoreStockForProduct({ skuCode, ...filters }));
