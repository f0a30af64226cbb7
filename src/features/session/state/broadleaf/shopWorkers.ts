import type { RootState } from '@/app/store/createStore';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { request } from '@/store/request';
import { customerId } from '../../broadleaf/customerId';
import { type PayloadOf, UserActions } from '../UserActions';

type Fields = Record<string, unknown>;

/** Adds the customer, whom screens don't name. */
const withCustomer = (payload: Fields, state: RootState) => ({
  customerId: customerId(state),
  ...payload,
});

/** Answers of the customer service that are handed on unchanged. */
const fromCustomerService = (name: string, ask: (request: never) => Promise<unknown>) =>
  request<Fields, unknown>({
    name,
    call: (payload, state) => ask(withCustomer(payload, state) as never),
    answer: (found) => ({ found }),
  });

/** Merged into the service's record, so that no attribute is lost. */
export const updateCollectionStore = request<PayloadOf<typeof UserActions.updateCustomerCNCStore>, Fields>({
  name: 'Collection store',
  async call({ data }, state) {
    const id = customerId(state);
    const held = await BLCustomerRepository.getCustomer({ customerId: id });
    const attributes = { ...(held.attributes as Fields), ...(data.attributes as Fields) };
    return BLCustomerRepository.updateCustomer({
      payload: { data: { ...held, ...data, id, attributes } },
    });
  },
});

export const fetchPurchaseDetails = request<Fields, Fields>({
  name: 'Purchase in a store',
  call: (payload, state) => BLCustomerRepository.getInStorePurchaseDetailsData(withCustomer(payload, state)),
  success: UserActions.invoiceDetailsSuccess,
  failure: UserActions.invoiceDetailsFailure,
});

export const fetchPurchases = fromCustomerService(
  'Purchases in stores',
  BLCustomerRepository.getOfflineOrderList,
);

export const fetchReviews = fromCustomerService(
  'Reviews of an order',
  BLCustomerRepository.getReviewsForOrder,
);

export const postReviews = fromCustomerService('Reviewing products', BLCustomerRepository.postProductReviews);

export const fetchReceipt = fromCustomerService(
  'Receipt of a store',
  BLCustomerRepository.getOfflineReceiptDeatils,
);
