import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '@/features/session/broadleaf/customerId';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';
import type { ReceiptService as Service } from './ReceiptServiceTypes';
import { readReceipts } from './readReceipts';

export const ReceiptService: Service = {
  getPage: async (currentPage, brand) =>
    readReceipts(
      await BLCustomerRepository.getOfflineOrderList(customerId(), { currentPage, ...(brand && { brand }) }),
    ),
  getBrands: async () =>
    (await BLCustomerRepository.getOfflineConceptList(customerId())).offlineConceptsData ?? [],
  getReceipt: async (orderNumber) =>
    readModel(Receipt, await BLCustomerRepository.getInStorePurchaseDetailsData(customerId(), orderNumber)),
  getPrintedItems: async (orderNumber) =>
    (await BLCustomerRepository.getOfflineReceiptDetails(customerId(), orderNumber)).items,
};
