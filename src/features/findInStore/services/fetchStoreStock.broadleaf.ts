import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { StorePage } from '@/features/product/models/StoreStock';
import type { StoreFilters } from './StoreFilters';

/** Stock of an article in some stores. */
export const fetchStoreStock = (skuCode: string, filters: StoreFilters): Promise<StorePage> =>
  BrowseRepository.getStoreStockForProduct({ skuCode, ...filters });
