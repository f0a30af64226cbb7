import { UserRepository } from '@/features/session/services/UserRepository';
import { defaults, shopper, withToken } from '@/features/session/state/userFields';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';
import type { ReceiptService as Service, StoreBrand } from './ReceiptServiceTypes';
import { type ReceiptRecords, readReceipts } from './readReceipts';

const request = async (fields?: object) => ({
  pathParams: await shopper(),
  params: await withToken({ fields: 'DEFAULT', ...fields }),
});

export const ReceiptService: Service = {
  page: async (currentPage, brand) =>
    readReceipts(
      await UserRepository.offlineOrdersDetails<ReceiptRecords>(
        await request({ currentPage, ...(brand && { brand }) }),
      ),
    ),
  async brands() {
    const { offlineConceptsData = [] } = await UserRepository.OfflineOrdersConceptList<{
      offlineConceptsData?: StoreBrand[];
    }>(await request());
    return offlineConceptsData;
  },
  receipt: async (orderNumber) =>
    readModel(
      Receipt,
      await UserRepository.purchaseDetialsList({
        pathParams: await shopper({ orderNumber }),
        params: defaults(),
      }),
    ),
  printed: async () => undefined,
};
