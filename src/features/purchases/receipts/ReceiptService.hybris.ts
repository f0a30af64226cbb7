import { UserRepository } from '@/features/session/services/UserRepository';
import { shopper, withToken } from '@/features/session/state/userFields';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';
import type { ReceiptService as Service, StoreBrand } from './ReceiptServiceTypes';

const asked = async (fields: object = {}) => ({
  pathParams: await shopper(),
  params: await withToken({ fields: 'DEFAULT', ...fields }),
});

export const ReceiptService: Service = {
  async page(currentPage, brand) {
    const { orderHistoryDataList = [], totalOrderCount = 0 } = await UserRepository.offlineOrdersDetails<{
      orderHistoryDataList?: object[];
      totalOrderCount?: number;
    }>(await asked({ currentPage, ...(brand && { brand }) }));
    return {
      items: orderHistoryDataList.map((json) => readModel(Receipt, json)),
      totalHits: totalOrderCount,
    };
  },
  async brands() {
    const { offlineConceptsData = [] } = await UserRepository.OfflineOrdersConceptList<{
      offlineConceptsData?: StoreBrand[];
    }>(await asked());
    return offlineConceptsData;
  },
  printed: async () => undefined,
};
