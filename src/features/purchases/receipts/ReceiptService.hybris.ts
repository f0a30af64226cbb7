import { UserRepository } from '@/features/session/services/UserRepository';
import { baseFields, shopperIds, tokenFields } from '@/features/session/state/userFields';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';
import type { ReceiptService as Service, StoreBrand } from './ReceiptServiceTypes';
import { type ReceiptRecords, readReceipts } from './readReceipts';

const request = async (fields?: object) => ({
  pathParams: await shopperIds(),
  params: await tokenFields({ fields: 'DEFAULT', ...fields }),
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
        pathParams: await shopperIds({ orderNumber }),
        params: baseFields(),
      }),
    ),
  printed: async () => undefined,
};
