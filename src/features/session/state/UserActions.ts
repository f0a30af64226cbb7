import type { Profile } from '@/features/account/models/Profile';
import type { Address } from '@/models/Address';
import type { PromiseRequest } from '@/models/DeliveryPromise';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { PaymentCard } from '@/models/PaymentCard';
import type { TokenRecord } from '@/storage/tokenStorage';
import type { RequestCallback, RequestResult } from '@/store/request';
import type { LoginResponse } from '../models/LoginResponse';
import { UserActionTypes as Types } from './UserActionTypes';

type Fields = Record<string, unknown>;
type Callback = (result: RequestResult & { profile?: Profile; loginResponse?: LoginResponse }) => void;
interface Answered {
  onCallback?: RequestCallback;
}

export interface SaveUserToken {
  token: TokenRecord;
  /** True when the launch doesn't wait for the profile. */
  initialLaunch?: boolean;
  callback?: Callback;
  /** Called once the shopper is signed in and the profile has loaded or failed. */
  authCallback?: Callback;
  onCartCallback?: RequestCallback;
  basketLogin?: boolean;
  isFromSignIn?: boolean;
}

export interface Segmentation {
  /** Page id to value. */
  segmentation: Record<string, string>;
}

/** For workers that have to release a waiting caller. */
interface Waiting<Value> {
  meta: { resolve: (value: Value) => void };
}

const bare = (type: string) => () => ({ type });
const carry =
  <Payload>(type: string) =>
  (payload: Payload) => ({ type, payload });
const failed = (type: string) => (error: string) => ({ type, error });
/** The store only knows whose session it is. Tokens stay with the session service. */
const session =
  (type: string) =>
  ({ user_type, username }: TokenRecord) => ({ type, payload: { user_type, username } });
/** The store holds plain JSON. */
const models =
  <Model extends object>(type: string) =>
  (list: Model[]) => ({ type, payload: list.map((item) => ObjectMapper.serialize(item)) });

const { AUTH, USER, WALLET, PAYMENT, ADDRESSES, REFERRAL, SEGMENT_AMPLIANCE_VOCHER: VOUCHER } = Types;
const { PURCHASE, CONCEPTSLIST, INVOICEDETAILS, REVIEW, OFFLINERECEIPT } = Types;

const authentication = {
  loginGuest: carry<{ callback?: Callback } | undefined>(AUTH.LOGIN_GUEST),
  loginGuestSuccess: session(AUTH.LOGIN_GUEST_SUCCESS),
  saveUserToken: carry<SaveUserToken>(AUTH.SAVE_USER_TOKEN),
  loginUserSuccess: session(AUTH.LOGIN_USER_SUCCESS),
  /** `isRefused`: the back end has ended the session already. */
  logoutUser: carry<{ callback: Callback; isRefused?: boolean }>(AUTH.LOGOUT_USER),
  /** Nobody is signed in any more. `RESET_USER_STATE` clears the shopper's data in the store. */
  closeSession: bare(AUTH.CLOSED),
  // The Broadleaf root's own session record
  loginSuccessResponse: carry<Fields>(AUTH.LOGIN_RESPONSE),
};

const profile = {
  fetchUserProfile: (callback?: Callback, isFromSignIn = false) => ({
    type: USER.FETCH_USER_PROFILE,
    payload: { callback, isFromSignIn },
  }),
  fetchUserProfileSuccess: (loaded: Profile) => ({
    type: USER.FETCH_USER_PROFILE_SUCCESS,
    payload: ObjectMapper.serialize(loaded),
  }),
  fetchUserProfileFailure: failed(USER.FETCH_USER_PROFILE_FAILURE),
  updateCbccApprovalOnboardStatus: bare(USER.UPDATE_CBCC_APPROVAL_ONBOARD_STATUS),
};

const personalisation = {
  fetchUserSegmentation: bare(USER.FETCH_USER_SEGMENTATION),
  fetchUserSegmentationDone: carry<Segmentation | null>(USER.FETCH_USER_SEGMENTATION_DONE),
  watchUserSegmentation: carry<Waiting<true>>(USER.WATCH_USER_SEGMENTATION),
  fetchBuyAgainProducts: bare(USER.FETCH_BUYAGAIN_PRODUCTS),
  fetchBuyAgainProductsDone: carry<Fields[] | null>(USER.FETCH_BUYAGAIN_PRODUCTS_DONE),
  getSegmentAmplianceVoucher: bare(VOUCHER.FETCH),
  getSegmentAmplianceVoucherSuccess: carry<unknown>(VOUCHER.FETCH_SUCCESS),
  getSegmentAmplianceVoucherFailure: failed(VOUCHER.FETCH_FAILURE),
};

const money = {
  fetchWallet: carry<(Answered & { requireSiteData?: boolean }) | undefined>(WALLET.FETCH_WALLET),
  fetchWalletSuccess: carry<Fields | null>(WALLET.FETCH_WALLET_SUCCESS),
  fetchWalletFailure: failed(WALLET.FETCH_WALLET_FAILURE),
  fetchUserReferral: carry<{ pageId: string; onCallback?: RequestCallback }>(REFERRAL.FETCH_USER_REFERRAL),
  fetchUserReferralSuccess: carry<Fields>(REFERRAL.FETCH_USER_REFERRAL_SUCCESS),
  fetchUserReferralFailure: failed(REFERRAL.FETCH_USER_REFERRAL_FAILURE),
};

const cards = {
  fetchUserPayment: carry<Answered | undefined>(PAYMENT.FETCH_USER_PAYMENT),
  fetchUserPaymentSuccess: models<PaymentCard>(PAYMENT.FETCH_USER_PAYMENT_SUCCESS),
  fetchUserPaymentFailure: failed(PAYMENT.FETCH_USER_PAYMENT_FAILURE),
  updateUserPaymentSuccess: models<PaymentCard>(PAYMENT.UPDATE_USER_PAYMENT),
  /** The card's id; at Broadleaf the fields that its service wants. */
  setDefaultPaymentCard: carry<string | (Answered & Fields)>(PAYMENT.FETCH_USER_SET_DEFAULT),
  updatePaymentCardStatusSuccess: carry<unknown>(PAYMENT.FETCH_USER_SET_DEFAULT_SUCCESS),
  updatePaymentCardStatusFailure: failed(PAYMENT.FETCH_USER_SET_DEFAULT_FAILURE),
  deletePaymentCard: carry<Answered & Fields>(PAYMENT.FETCH_USER_DELETE_CARD),
  deletePaymentCardSuccess: bare(PAYMENT.FETCH_USER_DELETE_CARD_SUCCESS),
  deletePaymentCardFailure: failed(PAYMENT.FETCH_USER_DELETE_CARD_FAILURE),
  fetchCustomerSavedCard: carry<Answered & { customerId: string; params: Fields }>(
    PAYMENT.FETCH_CUSTOMER_SAVED_CARD,
  ),
  fetchCustomerSavedCardSuccess: carry<object[]>(PAYMENT.FETCH_CUSTOMER_SAVED_CARD_SUCCESS),
  fetchCustomerSavedCardFailure: failed(PAYMENT.FETCH_CUSTOMER_SAVED_CARD_FAILURE),
};

const addresses = {
  fetchUserAddresses: carry<Answered | undefined>(ADDRESSES.FETCH_USER_ADDRESSES),
  fetchUserAddressesSuccess: models<Address>(ADDRESSES.FETCH_USER_ADDRESSES_SUCCESS),
  fetchUserAddressesFailure: failed(ADDRESSES.FETCH_USER_ADDRESSES_FAILURE),
  fetchUserUpdatedAddresses: carry<Answered & { id: string }>(ADDRESSES.FETCH_USER_UPDATED_ADDRESSES),
  updateAddressStatus: carry<Answered & { id: string; actionStatus: string }>(
    ADDRESSES.UPDATED_ADDRESSES_STATUS,
  ),
  getBillingAddresses: carry<Answered & { addressType: string }>(ADDRESSES.FETCH_USER_BILLING_ADDRESSES),
  getBillingAddressesSuccess: models<Address>(ADDRESSES.FETCH_USER_BILLING_ADDRESSES_SUCCESS),
  getBillingAddressesFailure: failed(ADDRESSES.FETCH_USER_BILLING_ADDRESSES_FAILURE),
  /** The address's id; in the Broadleaf root the address itself. */
  setDefaultAddress: carry<string | Address>(ADDRESSES.SET_ADDRESS_DEFAULT),
  setDefaultAddressSuccess: carry<unknown>(ADDRESSES.SET_ADDRESS_DEFAULT_SUCCESS),
  setDefaultAddressFailure: failed(ADDRESSES.SET_ADDRESS_DEFAULT_FAILURE),
  deleteAddress: carry<Answered & { id: string }>(ADDRESSES.DELETE_USER_ADDRESS),
  deleteAddressSuccess: bare(ADDRESSES.DELETE_USER_ADDRESS_SUCCESS),
  deleteAddressFailure: failed(ADDRESSES.DELETE_USER_ADDRESS_FAILURE),
  addUserAddress: carry<Answered & { data: Fields }>(ADDRESSES.ADD_USER_ADDRESS),
  updateAddress: carry<{ id?: string; data: Answered & { data: Fields } }>(ADDRESSES.UPDATE_USER_ADDRESS),
};

const purchases = {
  fetchOfflineOrders: carry<Answered & { currentPage: number; brand?: string }>(PURCHASE.FETCH),
  fetchOfflineConceptList: carry<Answered | undefined>(CONCEPTSLIST.FETCH),
  fetchPurchaseDetails: carry<Fields>(INVOICEDETAILS.FETCH),
  invoiceDetailsSuccess: carry<Fields>(INVOICEDETAILS.FETCH_SUCCESS),
  invoiceDetailsFailure: failed(INVOICEDETAILS.FETCH_FAILURE),
  fetchProductReviews: carry<Answered & Fields>(REVIEW.FETCH),
  postProductReviews: carry<Answered & Fields>(REVIEW.POST),
  fetchOfflineReceipt: carry<Answered & Fields>(OFFLINERECEIPT.FETCH),
};

const delivery = {
  fetchEstimate: carry<Answered & { areaCode: string }>(USER.FETCH_ESTIMATE),
  fetchEstimateSuccess: carry<unknown>(USER.FETCH_ESTIMATE_SUCCESS),
  fetchEstimateError: failed(USER.FETCH_ESTIMATE_FAILURE),
  fetchSLDPDeliveryPromise: carry<Answered & { data: PromiseRequest }>(USER.FETCH_SLDP_ESTIMATE),
  fetchSLDPDeliveryPromiseSuccess: carry<unknown>(USER.FETCH_SLDP_ESTIMATE_SUCCESS),
  fetchSLDPDeliveryPromiseFailure: failed(USER.FETCH_SLDP_ESTIMATE_FAILURE),
  updateCustomerCNCStore: carry<Answered & { data: Fields }>(USER.UPDATE_CUSTOMER_CNC_STORE),
};

/** Facts that other features keep beside the session, and that end with it. */
export interface UserFlags {
  tierBenefitInfo: unknown;
  isTierOnboardingDone: boolean;
}

const flag =
  <Name extends keyof UserFlags>(name: Name) =>
  (value: UserFlags[Name]) => ({ type: USER.UPDATE_FLAG, payload: { [name]: value } as Partial<UserFlags> });

const flags = {
  updateTierBenefitInfo: flag('tierBenefitInfo'),
  updateTierOnboard: () => flag('isTierOnboardingDone')(true),
};

export const UserActions = {
  ...authentication,
  ...profile,
  ...personalisation,
  ...money,
  ...cards,
  ...addresses,
  ...purchases,
  ...delivery,
  ...flags,
};

/** Payload of a creator's action. */
export type PayloadOf<Creator extends (...values: never[]) => { payload?: unknown }> =
  ReturnType<Creator>['payload'];
