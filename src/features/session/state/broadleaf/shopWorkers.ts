import { callRepository } from '@/api/broadleaf/BLRepositories';
import { BLService } from '@/api/broadleaf/BLService';
import type { RootState } from '@/app/store/createStore';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { request } from '@/store/request';
import { filled } from '../filled';
import { type PayloadOf, UserActions } from '../UserActions';
import { UserSelector } from '../UserSelector';

type Fields = Record<string, unknown>;

const service = () => BLService.getInstance();

/** Screens name a purchase, not who made it. */
const withCustomer = (payload: Fields, state: RootState) => ({
  customerId: UserSelector.getLoginResponse(state)?.customer_id ?? '',
  ...payload,
});

/** What the customer service answers as it stands. */
const fromCustomerService = (
  name: string,
  member: string,
  success: (answer: unknown) => { type: string },
  failure: (message: string) => { type: string },
) =>
  request<Fields, unknown>({
    name,
    call: (payload, state) => callRepository('customer', member, [withCustomer(payload, state)]),
    success,
    failure,
  });

export const fetchEstimate = request<PayloadOf<typeof UserActions.fetchEstimate>, unknown>({
  name: 'Delivery estimate',
  isPublic: true,
  call: ({ areaCode }) => service().getDeliveryEstimateForArea(areaCode),
  success: UserActions.fetchEstimateSuccess,
  failure: UserActions.fetchEstimateError,
  answer: () => ({ message: 'successfully fetched', isEmpty: false }),
});

export const fetchDeliveryPromise = request<Fields, unknown>({
  name: 'Delivery promise',
  isPublic: true,
  call: (payload) => service().getSLDPDeliveryPromiseAPI(payload),
  success: UserActions.fetchSLDPDeliveryPromiseSuccess,
  failure: UserActions.fetchSLDPDeliveryPromiseFailure,
});

/** Merged into the record that the service holds, so that no attribute is lost. */
export const updateCollectionStore = request<PayloadOf<typeof UserActions.updateCustomerCNCStore>, Fields>({
  name: 'Collection store',
  async call({ data }, state) {
    const customerId = UserSelector.getLoginResponse(state)?.customer_id ?? '';
    const held = await BLCustomerRepository.getCustomer({ customerId });
    const attributes = { ...(held.attributes as Fields), ...(data.attributes as Fields) };
    return BLCustomerRepository.updateCustomer({
      payload: { data: { ...held, ...data, id: customerId, attributes } },
    });
  },
});

export const fetchInvoice = request<Fields, Fields>({
  name: 'Invoice',
  call: (payload, state) =>
    filled(service().purchaseDetails(withCustomer(payload, state)) as Promise<Fields>),
  success: UserActions.invoiceDetailsSuccess,
  failure: UserActions.invoiceDetailsFailure,
});

export const fetchPurchaseDetails = request<Fields, Fields>({
  name: 'Purchase in a store',
  call: (payload, state) =>
    filled(service().inStorePurchaseDetails(withCustomer(payload, state)) as Promise<Fields>),
  success: UserActions.invoiceDetailsSuccess,
  failure: UserActions.invoiceDetailsFailure,
});

export const fetchPurchases = fromCustomerService(
  'Purchases in stores',
  'getOfflineOrderList',
  (answer) => UserActions.offlineOrderSuccess(answer as Fields),
  UserActions.offlineOrderFailure,
);

export const fetchNpsFeedback = fromCustomerService(
  'Feedback on stores',
  'getStoreNpsFeedback',
  UserActions.fetchNpsFeedbackSuccess,
  UserActions.fetchNpsFeedbackFailure,
);

export const fetchReviews = fromCustomerService(
  'Reviews of an order',
  'getReviewsForOrder',
  UserActions.fetchProductReviewsSuccess,
  UserActions.fetchProductReviewsFailure,
);

export const postReviews = fromCustomerService(
  'Reviewing products',
  'postProductReviews',
  UserActions.postProductReviewsSuccess,
  UserActions.postProductReviewsFailure,
);

export const fetchReceipt = fromCustomerService(
  'Receipt of a store',
  'getOfflineReceiptDeatils',
  UserActions.fetchOfflineReceiptSuccess,
  UserActions.fetchOfflineReceiptFailure,
);
