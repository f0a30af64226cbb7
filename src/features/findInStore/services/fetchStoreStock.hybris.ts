import { CommonService } from '@/api/CommonService';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { StorePage } from '../findInStoreCore';
import { pageOf } from './pageOf';
import type { StoreFilters } from './StoreFilters';

/** Stock of an article in some stores. */
export const fetchStoreStock = async (productCode: string, filters: StoreFilters): Promise<StorePage> =>
  pageOf(
    await ProductDetailService.getStoreStockForProduct({
      pathParams: CommonService.getBasePathParams(),
      params: { productCode, ...filters, fields: 'DEFAULT' },
    }),
  );
