import { ConfigHelper } from '@/config/ConfigHelper';
import { callCustomerService, customerPath } from '@/features/account/broadleaf/callCustomerService';
import { customerId } from '@/features/session/broadleaf/customerId';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';
import type { PrintedItem, ReceiptService as Service, StoreBrand } from './ReceiptServiceTypes';
import { type ReceiptRecords, readReceipts } from './readReceipts';

const read = <Answer>(tail = '', params = {}): Promise<Answer> =>
  callCustomerService('get', customerPath(customerId(), `/store-purchases${tail}`), {
    params: { ...params, lang: ConfigHelper.getLanguage() },
  });

export const ReceiptService: Service = {
  getPage: async (currentPage, brand) =>
    readReceipts(await read<ReceiptRecords>('', { currentPage, ...(brand && { brand }) })),
  getBrands: async () =>
    (await read<{ offlineConceptsData?: StoreBrand[] }>('/brands')).offlineConceptsData ?? [],
  getReceipt: async (orderNumber) => readModel(Receipt, await read(`/${encodeURIComponent(orderNumber)}`)),
  getPrintedItems: async (orderNumber) =>
    (await read<{ items?: PrintedItem[] }>(`/${encodeURIComponent(orderNumber)}/receipt`)).items,
};
