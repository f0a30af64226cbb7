import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '@/features/session/broadleaf/customerId';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';
import type { PrintedItem, ReceiptService as Service } from './ReceiptServiceTypes';
import { readReceipts } from './readReceipts';

const params = <Fields extends object>(fields?: Fields) => ({
  customerId: customerId(),
  ...(fields as Fields),
});

export const ReceiptService: Service = {
  getPage: async (currentPage, brand) =>
    readReceipts(
      await BLCustomerRepository.getOfflineOrderList(params({ currentPage, ...(brand && { brand }) })),
    ),
  getBrands: async () =>
    (await BLCustomerRepository.getOfflineConceptList(params())).offlineConceptsData ?? [],
  getReceipt: async (orderNumber) =>
    readModel(Receipt, await BLCustomerRepository.getInStorePurchaseDetailsData(params({ orderNumber }))),
  getPrintedItems: async (orderNumber) =>
    (await BLCustomerRepository.getOfflineReceiptDetails(params({ orderNumber }))).items as
      | PrintedItem[]
      | undefined,
};
