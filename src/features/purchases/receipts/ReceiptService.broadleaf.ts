import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { UserSelector } from '@/features/session/state/UserSelector';
import { readModel } from '@/models/model';
import { StoreProviderService } from '@/store/StoreProviderService';
import { Receipt } from './Receipt';
import type { PrintedItem, ReceiptService as Service } from './ReceiptServiceTypes';

interface Page {
  orderHistoryDataList?: object[];
  totalOrderCount?: number;
}

const customerId = (): string =>
  UserSelector.getLoginResponse(StoreProviderService.getStore().getState())?.customer_id ?? '';

export const ReceiptService: Service = {
  async page(currentPage, brand) {
    const { orderHistoryDataList = [], totalOrderCount = 0 } =
      (await BLCustomerRepository.getOfflineOrderList({
        customerId: customerId(),
        currentPage,
        ...(brand && { brand }),
      })) as Page;
    return {
      items: orderHistoryDataList.map((json) => readModel(Receipt, json)),
      totalHits: totalOrderCount,
    };
  },
  brands: async () =>
    (await BLCustomerRepository.getOfflineConceptList({ customerId: customerId() })).offlineConceptsData ??
    [],
  async printed(orderNumber) {
    const { items } = (await BLCustomerRepository.getOfflineReceiptDeatils({
      customerId: customerId(),
      orderNumber,
    })) as { items?: PrintedItem[] };
    return items;
  },
};
