import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '@/features/session/broadleaf/customerId';
import { readModel } from '@/models/model';
import { Receipt } from './Receipt';
import type { PrintedItem, ReceiptService as Service } from './ReceiptServiceTypes';
import { readReceipts } from './readReceipts';

const own = <Fields extends object>(fields?: Fields) => ({ customerId: customerId(), ...(fields as Fields) });

export const ReceiptService: Service = {
  page: async (currentPage, brand) =>
    readReceipts(
      await BLCustomerRepository.getOfflineOrderList(own({ currentPage, ...(brand && { brand }) })),
    ),
  brands: async () => (await BLCustomerRepository.getOfflineConceptList(own())).offlineConceptsData ?? [],
  receipt: async (orderNumber) =>
    readModel(Receipt, await BLCustomerRepository.getInStorePurchaseDetailsData(own({ orderNumber }))),
  printed: async (orderNumber) =>
    (await BLCustomerRepository.getOfflineReceiptDetails(own({ orderNumber }))).items as
      | PrintedItem[]
      | undefined,
};
