import { request } from '@/store/request';
import { UserRepository } from '../../services/UserRepository';
import type { Fields } from '../../services/userCalls';
import { type PayloadOf, UserActions } from '../UserActions';
import { defaults, shopper, withToken } from '../userFields';

export const fetchPurchases = request<PayloadOf<typeof UserActions.fetchOfflineOrders>, Fields>({
  name: 'Purchases in stores',
  call: async ({ currentPage, brand }) =>
    UserRepository.offlineOrdersDetails({
      pathParams: await shopper(),
      params: await withToken({ fields: 'DEFAULT', currentPage, brand }),
    }),
  answer: (found) => ({ found }),
});

export const fetchPurchaseConcepts = request<PayloadOf<typeof UserActions.fetchOfflineConceptList>, Fields>({
  name: 'Store brands of purchases',
  call: async () =>
    UserRepository.OfflineOrdersConceptList({
      pathParams: await shopper(),
      params: await withToken({ fields: 'DEFAULT' }),
    }),
  answer: (found) => ({ found }),
});

export const fetchPurchaseDetails = request<Fields, Fields>({
  name: 'Purchase in a store',
  call: async ({ orderNumber }) =>
    UserRepository.purchaseDetialsList({
      pathParams: await shopper({ orderNumber: String(orderNumber) }),
      params: defaults(),
    }),
  success: UserActions.invoiceDetailsSuccess,
  failure: UserActions.invoiceDetailsFailure,
});
