import type { ApiClientError } from '@/api/ApiClientError';
import { CommerceClient } from '@/api/CommerceClient';
import { callNames } from '@/api/callNames';
import { type CartCall, cartPath, deleteFromCart, getFromCart, postToCart } from './CartRepository';
import { reportIfFails } from './reportIfFails';
import type { DestinationRequest } from './sendDestinationAndGetCheckout';

type Json = Record<string, unknown>;

interface PaidCart extends Json {
  totalPrice?: { value?: number };
  /** The fee for cash. */
  paymentCost?: { value?: number };
  totalWalletRedeemAmount?: { value?: number };
  paymentMode?: { code?: string };
  paymentInfo?: { id?: unknown };
}

/** Payment details of a cart, as Hybris writes them. */
export interface Billing extends Json {
  cart: PaidCart;
  selectedPayMode?: string;
  /** The delivery request that returned them. */
  destination?: DestinationRequest;
}

/** The cart's new amounts after a change of card or way to pay. */
export interface RepricingResponse {
  cart?: PaidCart;
  installmentData?: Json;
}

/** Data for sending one card to the gateway. */
export interface GatewayRequest {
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

const { carts: names } = callNames;

const loadCart = ({ pathParams }: CartCall): Promise<PaidCart> =>
  BillingRepository.getCartJson({ pathParams, params: { fields: 'FULL' } });

/** The changed cart. Some calls answer with a record that has it, or only with an outcome: then it is loaded. */
async function readOrLoadCart(
  request: CartCall,
  change: Promise<PaidCart | RepricingResponse>,
): Promise<PaidCart> {
  const response = await change;
  const cart = 'code' in response ? response : response.cart;
  return (cart as PaidCart | undefined) ?? loadCart(request);
}

/** The new prices, also from calls that name no cart. */
async function addMissingCart(
  request: CartCall,
  repricing: Promise<RepricingResponse>,
): Promise<RepricingResponse> {
  const response = await repricing;
  if (!response.cart) return { ...response, cart: await loadCart(request) };
  // These calls ask for few details, so the lines that are known say more.
  const { entries, ...cart } = response.cart;
  return { ...response, cart };
}

const userPath = ({ pathParams: { siteId, language, userId } }: CartCall): string =>
  `v2/${siteId}/${language}/users/${userId}`;

export const BillingRepository = {
  getCartJson: (request: CartCall) =>
    reportIfFails(getFromCart<PaidCart>(request, '', names.getCart, ['code'])),
  changePayMode: (request: CartCall) =>
    addMissingCart(request, postToCart(request, '/paymode', names.changePayMode)),
  /** Sends everything in the body, nothing in the query. */
  sendCvvAndPlan: ({ pathParams, params, data }: CartCall) =>
    CommerceClient.post<Billing>(
      `${cartPath(pathParams)}/postBillingSavedCard`,
      { ...params, ...data },
      undefined,
      { apiName: names.postBillingSavedCard, expects: 'record' },
    ),
  setWalletUsed: (request: CartCall) =>
    addMissingCart(request, postToCart(request, '/selectWallet', names.getBillingDetails)),
  applyGiftCards: (request: CartCall) =>
    readOrLoadCart(request, postToCart(request, '/giftcards', names.applyGiftCards, 'record')),
  deleteGiftCard: (request: CartCall) =>
    readOrLoadCart(request, deleteFromCart(request, '/giftcards', names.deleteGiftCard, 'record')),
  applyCardDiscount: (request: CartCall) =>
    addMissingCart(
      request,
      getFromCart(request, '/cardbinpromotion', names.cardBinPromotion, 'record', { mayRefuse: true }),
    ),
  applyVoucher: (request: CartCall) =>
    reportIfFails(
      readOrLoadCart(request, postToCart(request, '/vouchers', names.applyVouchers, 'record')),
      (error) => (error as Partial<ApiClientError>).details?.errors?.[0]?.message === 'voucher.not.found',
    ),
  deleteVoucher: (request: CartCall, code: string) =>
    readOrLoadCart(
      request,
      deleteFromCart(request, `/vouchers/${encodeURIComponent(code)}`, names.deleteVoucher, 'record'),
    ),
  getGatewayRequest: (request: CartCall) =>
    getFromCart<GatewayRequest>(request, '/cardgateway', names.getBillingDetails, ['redirect']),

  redeemPoints(request: CartCall, points: number) {
    const data = { points, cartId: request.pathParams.cartId };
    return readOrLoadCart(
      request,
      CommerceClient.post(`${userPath(request)}/loyalty/redeemPoints`, data, request.params, {
        apiName: names.getOvantiPoints,
        expects: 'record',
      }),
    );
  },
  getCharity: (request: CartCall) =>
    CommerceClient.get<Json>(`${userPath(request)}/charitydonation`, request.params, {
      apiName: names.getCharityDonationRequest,
    }),
  changeDonation: (request: CartCall) =>
    CommerceClient.post<{ cart: PaidCart }>(
      `${userPath(request)}/charitydonation`,
      request.data,
      request.params,
      { apiName: names.updateCharityDonation, expects: ['cart'] },
    ),
};
