import { createUserCall, userPath } from '@/features/session/services/userCalls';
import { baseFields, tokenFields } from '@/features/session/state/userFields';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';
import type { ReceiptService as Service, StoreBrand } from './ReceiptServiceTypes';
import { type ReceiptRecords, readReceipts } from './readReceipts';

const requestOptions = async (fields?: object) => ({
  params: await tokenFields({ fields: 'DEFAULT', ...fields }),
});

const getPage = createUserCall('get', 'offlineOrdersDetails', userPath('/storePurchases'));
const getBrands = createUserCall('get', 'OfflineOrdersConceptList', userPath('/storePurchases/concepts'));
const getReceipt = createUserCall('get', 'purchaseDetialsList', userPath('/storePurchases/{id}'));

export const ReceiptService: Service = {
  getPage: async (currentPage, brand) =>
    readReceipts(
      await getPage<ReceiptRecords>(await requestOptions({ currentPage, ...(brand && { brand }) })),
    ),
  async getBrands() {
    const { offlineConceptsData = [] } = await getBrands<{
      offlineConceptsData?: StoreBrand[];
    }>(await requestOptions());
    return offlineConceptsData;
  },
  getReceipt: async (orderNumber) =>
    readModel(
      Receipt,
      await getReceipt({
        id: orderNumber,
        params: baseFields(),
      }),
    ),
  getPrintedItems: async () => undefined,
};
