import { HybrisApiNames } from '@/api/HybrisApiNames';
import { HybrisClient } from '@/api/HybrisClient';
import { type CartCall, deleteOfCart, getOfCart, postToCart } from './CartRepository';

type Json = Record<string, unknown>;

/** How a cart is paid, as the commerce back end tells it. */
export interface Billing extends Json {
  cart: Json;
  selectedPayMode?: string;
  selectedPaymentInfo?: string;
}

/** What one card needs to get to the gateway. */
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

const post = (request: CartCall, path: string, apiName: string) =>
  postToCart(request, path, apiName) as Promise<Billing>;

const usersPath = ({ pathParams: { siteId, language, userId } }: CartCall): string =>
  `v2/${siteId}/${language}/users/${userId}`;

/** The commerce back end's calls of the payment step. Each change answers with everything that the step shows. */
export const BillingRepository = {
  getBilling: (request: CartCall) =>
    getOfCart(request, '/billingdetails', names.getBillingDetails) as Promise<Billing>,
  changePayMode: (request: CartCall) => post(request, '/paymode', names.changePayMode),
  postBillingSavedCard: (request: CartCall) =>
    post(request, '/postBillingSavedCard', names.postBillingSavedCard),
  selectWallet: (request: CartCall) => post(request, '/selectWallet', names.getBillingDetails),
  applyGiftCards: (request: CartCall) => post(request, '/giftcards', names.applyGiftCards),
  deleteGiftCard: (request: CartCall) =>
    deleteOfCart(request, '/giftcards', names.deleteGiftCard) as Promise<Billing>,
  cardBinPromotion: (request: CartCall) =>
    getOfCart(request, '/cardbinpromotion', names.cardBinPromotion) as Promise<Billing>,
  applyVoucher: (request: CartCall) => postToCart(request, '/vouchers', names.applyVouchers) as Promise<Json>,
  deleteVoucher: (request: CartCall, code: string) =>
    deleteOfCart(request, `/vouchers/${encodeURIComponent(code)}`, names.deleteVoucher) as Promise<Json>,
  getCardGateway: (request: CartCall) =>
    getOfCart(request, '/cardgateway', names.getBillingDetails) as Promise<CardGateway>,

  redeemPoints: (request: CartCall) =>
    HybrisClient.instance.post<Json>(
      `${usersPath(request)}/loyalty/redeemPoints`,
      request.data,
      request.params,
      {
        apiName: names.getOvantiPoints,
      },
    ),
  getCharity: (request: CartCall) =>
    HybrisClient.instance.get<Json>(`${usersPath(request)}/charitydonation`, request.params, {
      apiName: names.getCharityDonationRequest,
    }),
  donate: (request: CartCall) =>
    HybrisClient.instance.post<{ cart: Json }>(
      `${usersPath(request)}/charitydonation`,
      request.data,
      request.params,
      { apiName: names.updateCharityDonation },
    ),
};
