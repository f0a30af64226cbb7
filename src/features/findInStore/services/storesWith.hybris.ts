import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { StorePage } from '../findInStoreCore';
import { pageOf } from './pageOf';
import type { StoreQuestion } from './StoreQuestion';

/** Stock of an article in some stores. */
export const storesWith = async (productCode: string, question: StoreQuestion): Promise<StorePage> =>
  pageOf(
    await ProductDetailService.getStoreStockForProduct({
      pathParams: CommonService.getBasePathParams(),
      params: { productCode, ...question, appId: ConfigHelper.getAppId(), fields: 'DEFAULT' },
    }),
  );
