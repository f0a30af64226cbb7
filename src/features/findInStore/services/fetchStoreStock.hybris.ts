import type { StorePage } from '@/features/product/models/StoreStock';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { StoreFilters } from './StoreFilters';

/** Stock of an article in some stores. */
export const fetchStoreStock = (productCode: string, filters: StoreFilters): Promise<StorePage> =>
  ProductDetailService.getStoreStockForProduct({ productCode, ...filters });
