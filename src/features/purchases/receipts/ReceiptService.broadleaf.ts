import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '@/features/session/broadleaf/customerId';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';
import type { PrintedItem, ReceiptService as Service } from './ReceiptServiceTypes';
import { readReceipts } from './readReceipts';

const shopper = () => ({ customerId: customerId() });

export const ReceiptService: Service = {
  getPage: async (currentPage, brand) =>
    readReceipts(
      await BLCustomerRepository.getOfflineOrderList({
        ...shopper(),
        params: { currentPage, ...(brand && { brand }) },
      }),
    ),
  getBrands: async () =>
    (await BLCustomerRepository.getOfflineConceptList(shopper())).offlineConceptsData ?? [],
  getReceipt: async (orderNumber) =>
    readModel(
      Receipt,
      await BLCustomerRepository.getInStorePurchaseDetailsData({ ...shopper(), orderNumber }),
    ),
  getPrintedItems: async (orderNumber) =>
    (await BLCustomerRepository.getOfflineReceiptDetails({ ...shopper(), orderNumber })).items as
      | PrintedItem[]
      | undefined,
};
