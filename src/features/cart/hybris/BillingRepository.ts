import type { Promised } from '@/api/ApiClient';
import { CommerceClient } from '@/api/CommerceClient';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { type CartCall, cartPath, deleteOfCart, getOfCart, postToCart } from './CartRepository';

type Json = Record<string, unknown>;

/** Payment details of a cart, as Hybris writes them. */
export interface Billing extends Json {
  cart: Json;
  selectedPayMode?: string;
}

/** The cart's new amounts after a change of card or way to pay. */
export interface Repriced {
  /** "FAILED" when it was refused, and the message says why. */
  status?: string;
  message?: string;
  cart?: Json & { paymentMode?: { code?: string } };
  installmentData?: Json;
}

/** Data for sending one card to the gateway. */
export interface CardGateway {
  redirect: string;
  acceptUrl: string;
  shaSign: string;
  merchantParam1: string;
  merchantParam2: string;
  merchantParam3: string;
  customerId: string;
  customerEmail: string;
  customerPhoneNo: string;
}

const { carts: names } = HybrisApiNames;

const PAYABLE: Promised = ['cart', 'availablePaymentModes'];

const usersPath = ({ pathParams: { siteId, language, userId } }: CartCall): string =>
  `v2/${siteId}/${language}/users/${userId}`;

/** The commerce back end's calls of the payment step. */
export const BillingRepository = {
  getBilling: (request: CartCall) =>
    getOfCart<Billing>(request, '/billingdetails', names.getBillingDetails, PAYABLE),
  changePayMode: (request: CartCall) => postToCart<Repriced>(request, '/paymode', names.changePayMode),
  /** Sends everything in the form, nothing in the address. */
  postBillingSavedCard: ({ pathParams, params, data }: CartCall) =>
    CommerceClient.post<Billing>(
      `${cartPath(pathParams)}/postBillingSavedCard`,
      { ...params, ...data },
      undefined,
      { apiName: names.postBillingSavedCard, promises: 'record' },
    ),
  selectWallet: (request: CartCall) =>
    postToCart<Billing>(request, '/selectWallet', names.getBillingDetails, PAYABLE),
  applyGiftCards: (request: CartCall) => postToCart<Json>(request, '/giftcards', names.applyGiftCards),
  deleteGiftCard: (request: CartCall) => deleteOfCart<Json>(request, '/giftcards', names.deleteGiftCard),
  cardBinPromotion: (request: CartCall) =>
    getOfCart<Repriced>(request, '/cardbinpromotion', names.cardBinPromotion),
  applyVoucher: (request: CartCall) => postToCart<Json>(request, '/vouchers', names.applyVouchers, ['code']),
  deleteVoucher: (request: CartCall, code: string) =>
    deleteOfCart<Json>(request, `/vouchers/${encodeURIComponent(code)}`, names.deleteVoucher, ['code']),
  getCardGateway: (request: CartCall) =>
    getOfCart<CardGateway>(request, '/cardgateway', names.getBillingDetails, ['redirect']),

  redeemPoints: (request: CartCall) =>
    CommerceClient.post<Json>(`${usersPath(request)}/loyalty/redeemPoints`, request.data, request.params, {
      apiName: names.getOvantiPoints,
      promises: ['code'],
    }),
  getCharity: (request: CartCall) =>
    CommerceClient.get<Json>(`${usersPath(request)}/charitydonation`, request.params, {
      apiName: names.getCharityDonationRequest,
    }),
  donate: (request: CartCall) =>
    CommerceClient.post<{ cart: Json }>(
      `${usersPath(request)}/charitydonation`,
      request.data,
      request.params,
      { apiName: names.updateCharityDonation, promises: ['cart'] },
    ),
};
