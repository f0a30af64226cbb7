import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ProductDetailRepository } from '@/features/product/services/ProductDetailRepository';
import type { StorePage } from '../findInStoreCore';
import type { StoreQuestion } from './StoreQuestion';

/** Stock of an article in some stores. */
export async function storesWith(productCode: string, question: StoreQuestion): Promise<StorePage> {
  const { stockData, indexToken } = await ProductDetailRepository.getStoreStockForProduct({
    pathParams: CommonService.getBasePathParams(),
    params: { productCode, ...question, appId: ConfigHelper.getAppId(), fields: 'DEFAULT' },
  });
  return {
    indexToken,
    stores: stockData.map((store) => ({
      code: store.rmsCode,
      name: store.storeName,
      distance: store.storeDistance,
      status: store.stockStatus,
      statusCode: store.stockCode,
      latitude: store.latitude,
      longitude: store.longitude,
      hours: store.workinghours,
    })),
  };
}
