import { UserRepository } from '@/features/session/services/UserRepository';
import { baseFields, tokenFields } from '@/features/session/state/userFields';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';
import type { ReceiptService as Service, StoreBrand } from './ReceiptServiceTypes';
import { type ReceiptRecords, readReceipts } from './readReceipts';

const requestOptions = async (fields?: object) => ({
  params: await tokenFields({ fields: 'DEFAULT', ...fields }),
});

export const ReceiptService: Service = {
  getPage: async (currentPage, brand) =>
    readReceipts(
      await UserRepository.getStorePurchases<ReceiptRecords>(
        await requestOptions({ currentPage, ...(brand && { brand }) }),
      ),
    ),
  async getBrands() {
    const { offlineConceptsData = [] } = await UserRepository.getPurchaseConcepts<{
      offlineConceptsData?: StoreBrand[];
    }>(await requestOptions());
    return offlineConceptsData;
  },
  getReceipt: async (orderNumber) =>
    readModel(
      Receipt,
      await UserRepository.getStorePurchase({
        id: orderNumber,
        params: baseFields(),
      }),
    ),
  getPrintedItems: async () => undefined,
};
