import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { StorePage } from '../findInStoreCore';
import { pageOf } from './pageOf';
import type { StoreQuestion } from './StoreQuestion';

/** Stock of an article in some stores. */
export const storesWith = async (skuCode: string, question: StoreQuestion): Promise<StorePage> =>
  pageOf(await BrowseRepository.getStoreStockForProduct({ skuCode, ...question }));
