import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCartClient, BLCheckoutClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { Money } from './BroadleafCart';
import { changeLatestVersion } from './changeLatestVersion';
import { type CartOptions, createCartCaller } from './createCartCaller';
import { withFailureReports } from './reportIfFails';

const CHECKOUT = 'api/checkout-operations';

const { carts: names, orders } = callNames;
const cart = createCartCaller(BLCartClient, 'api/cart-operations/cart');
const checkout = createCartCaller(BLCheckoutClient, `${CHECKOUT}/cart`);

/** The checkout can do without the default address, and waits no longer for it. */
const START_TIMEOUT_MS = 5000;

type Fields = Record<string, unknown>;

/** Data of one card for the gateway. */
export interface PaymentTokenizationDetails {
  acceptUrl: string;
  actionUrl: string;
  signature: string;
  merchant_extra1?: string;
  merchant_extra2?: string;
  merchant_extra4?: string;
  access_code: string;
  merchant_identifier: string;
  merchant_reference: string;
  language: string;
  service_command: string;
  /** The gateway that takes the card, and the key for the second gateway. */
  gatewayType?: string;
  publicKey?: string;
}

interface PaymentOption {
  paymentMethodType: string;
  active: boolean;
}

interface InstallmentRequest {
  amount: Money;
  language: 'en';
  cardBinNumber: string;
}

interface PreScoreRequest {
  cart_id: string;
  mobile_no: string;
  amount: number;
  email_id: string;
}

interface PreScore {
  tabby?: { pre_score_status?: string };
}

interface PricingRequest {
  cartId: string;
  version: number;
  isSmartPayChargeEnabled: boolean;
  /** 0 removes a card's discount. */
  binNumber: number;
  locale: string;
  currency: string;
}

export interface DayRecord {
  /** Written as "2025-12-31". */
  date: string;
  /** "E" for an express day, "N" for any other. */
  deliveryPriority: string;
  deliveryCharges?: Money;
  slots: { id: string; startTime: string; endTime: string }[];
}

export interface DeliveryAvailability {
  deliverySlots?: { deliverySlots?: DayRecord[] }[];
  /** Goods of vendors: whether each article can be sent to the area. */
  dropshipSkuServiceability?: Record<string, boolean>;
  /** The day is agreed later. */
  reschedule?: boolean;
  courierDelivery?: boolean;
}

/** Logs a failure under the words that the support team looks for, and passes it on to the caller. */
async function logAndRethrow<Answer>(text: string, answer: Promise<Answer>): Promise<Answer> {
  try {
    return await answer;
  } catch (error) {
    Logger.info(text, messageOf(error));
    throw error;
  }
}

const changeGiftCard = (cartId: string, data: object, apiName: string) =>
  cart.call(cartId, { method: 'put', url: '/giftCard', data }, undefined, apiName);

const createCodeCall = (method: 'post' | 'delete', apiName: string) => (cartId: string, code: string) =>
  changeLatestVersion(
    cartId,
    (current) =>
      cart.call(cartId, { method, url: `/offer-codes/${encodeURIComponent(code)}` }, current, apiName),
    1,
  );

/** What the checkout asks of the cart service and of the checkout service. */
export const CheckoutRepository = {
  /** Starts the checkout with the shopper's default address. `referenceID` is that of its first fulfilment group. */
  startWithDefaultAddress: ({ cartId, referenceID }: { cartId: string; referenceID: string | number }) =>
    checkout.call(
      cartId,
      { method: 'post', url: `/start/${encodeURIComponent(referenceID)}`, timeout: START_TIMEOUT_MS },
      { headers: blHeaders.context() },
      names.startCheckout,
    ),

  getDeliveryAvailability: ({ cartId, areaCode, zone }: { cartId: string; areaCode: string; zone: string }) =>
    logAndRethrow(
      'get GDMS Slots failed',
      checkout.call<DeliveryAvailability>(
        cartId,
        {
          method: 'get',
          url: `/delivery-slots/${encodeURIComponent(areaCode)}/${encodeURIComponent(zone || 'any')}`,
          expects: 'record',
        },
        undefined,
        names.getSlots,
      ),
    ),

  ...withFailureReports({
    getPaymentOptions: (cartId: string) =>
      cart.call<PaymentOption[]>(cartId, { method: 'get', url: '/payment-options', expects: 'list' }),
    cardBinPromotion: ({ cartId, version, ...data }: PricingRequest) =>
      logAndRethrow(
        'checkout api failed',
        cart.call(cartId, { method: 'post', url: '/pricing', data }, { version }, names.cardBinPromotion),
      ),
    /** "debit" pays with the credit, "credit" gives it back. */
    updateCartWithStoreCredit: ({
      cartID,
      accountNumber,
      applyCredit,
    }: {
      cartID: string;
      accountNumber?: string;
      applyCredit: boolean;
    }) =>
      logAndRethrow(
        'checkout api failed',
        cart.call(cartID, {
          method: 'put',
          url: `/store-credit${accountNumber ? `/${encodeURIComponent(accountNumber)}` : ''}`,
          data: { transactionType: applyCredit ? 'debit' : 'credit' },
        }),
      ),
    redeemPoints: (cartId: string, points: number) =>
      cart.change(
        cartId,
        { method: 'put', url: '/loyalty-points', data: { points } },
        undefined,
        names.getOvantiPoints,
      ),
    applyGiftCards: (cartId: string, giftCardNo: string, pinCode: string) =>
      changeGiftCard(
        cartId,
        { giftCardRequest: { giftCardNo, pinCode }, transactionType: 'debit' },
        names.applyGiftCards,
      ),
    deleteGiftCards: (cartId: string, giftCardNo: string) =>
      changeGiftCard(
        cartId,
        { giftCardRequest: { giftCardNo, pinCode: '' }, transactionType: 'credit' },
        names.deleteGiftCard,
      ),
    applyVouchers: createCodeCall('post', names.applyVouchers),
    deleteVouchers: createCodeCall('delete', names.deleteVoucher),
  }),

  /** Asks whether the provider of instalments accepts this shopper. */
  requestTabbyPreScore: ({ cart_id, ...data }: PreScoreRequest) =>
    checkout.call<PreScore>(
      cart_id,
      { method: 'post', url: '/tabby-pre-score', data, expects: 'record' },
      {},
      names.getTabbyPreScoring,
    ),
  getPaymentTokenizationDetails: (cartId: string) =>
    checkout.call<PaymentTokenizationDetails>(cartId, {
      method: 'get',
      url: '/card-token',
      expects: ['actionUrl'],
    }),

  getCardPromotions: () =>
    checkout.send<{ description: string; tooltipDescription: string }[]>(
      { method: 'get', url: `${CHECKOUT}/card-promotions`, expects: 'list' },
      names.cardPromotionMessage,
    ),
  getInstallmentData: (data: InstallmentRequest) =>
    logAndRethrow(
      'installment api failed',
      checkout.send<unknown>(
        { method: 'post', url: `${CHECKOUT}/installments`, data, expects: 'nothing' },
        names.cardBinPromotion,
      ),
    ),

  placeCashOrder: ({ cartId, version, guestToken }: CartOptions & { cartId: string }) =>
    logAndRethrow(
      'cod place order api failed',
      checkout.call<Fields>(
        cartId,
        { method: 'post', url: '/cash-order', expects: 'record' },
        { version, guestToken },
        orders.placeOrder,
      ),
    ),
  /**
   * Orders everything that isn't paid in cash. A saved card is charged by this call. The order's fields are in the
   * query. The body holds the second gateway's form, or the response of the phone's payment sheet.
   */
  payAndPlaceOrder: (order: Fields | string, payment?: Fields) => {
    const timeout = ConfigHelper.getAPILevelTimeoutConfiguration().parseSubcriptionResponse || undefined;
    return logAndRethrow(
      'BL place order failed',
      checkout.send<Fields>(
        {
          method: 'post',
          url: `${CHECKOUT}/checkout/parseSubcriptionResponse`,
          expects: 'record',
          ...(typeof order === 'string' ? { data: order } : { params: order, data: payment }),
          ...(timeout && { timeout }),
        },
        orders.placeOrder,
      ),
    );
  },
};
