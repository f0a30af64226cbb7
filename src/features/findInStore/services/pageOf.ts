import type { StoreStockDetails } from '@/features/product/models/StoreStock';
import type { StorePage } from '../findInStoreCore';

export const pageOf = ({ stockData, indexToken }: StoreStockDetails): StorePage => ({
  indexToken,
  stores: stockData.map((store) => ({
    code: store.rmsCode,
    name: store.storeName,
    distance: store.storeDistance,
    status: store.stockStatus,
    statusCode: store.stockCode,
    latitude: store.latitude ?? store.address?.latitude,
    longitude: store.longitude ?? store.address?.longitude,
    hours: store.workinghours,
  })),
});
