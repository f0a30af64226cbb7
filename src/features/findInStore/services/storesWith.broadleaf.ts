import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { StorePage } from '../findInStoreCore';
import type { StoreQuestion } from './StoreQuestion';

/** Stock of an article in some stores. */
export async function storesWith(skuCode: string, question: StoreQuestion): Promise<StorePage> {
  const { storeDetails = [], indexToken = '' } = await BrowseRepository.getStoreStockForProduct({
    skuCode,
    ...question,
  });
  return {
    indexToken,
    stores: storeDetails.map((store) => ({
      code: String(store.rmsCode ?? store.locationNumber ?? ''),
      name: store.storeName ?? '',
      distance: store.storeDistance ?? '',
      status: store.stockStatus ?? store.stock ?? '',
      statusCode: store.stockCode ?? '',
      latitude: store.latitude ?? store.address?.latitude,
      longitude: store.longitude ?? store.address?.longitude,
      hours: store.workinghours ?? '',
    })),
  };
}
