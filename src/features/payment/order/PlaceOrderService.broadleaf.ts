import { urlEncode } from '@/api/urlEncode';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { getCheckoutCart } from '@/features/cart/broadleaf/cartInStore';
import { guestCartToken } from '@/features/cart/broadleaf/guestCartToken';
import { isReadCartMissing } from '@/features/cart/missingCart';
import type { CartState } from '@/features/cart/services/ordersAwaitingOutcome';
import { isCardWay, wayCodes } from '@/features/orders/waysToPay';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { toBase64Url } from '@/utils/base64Url';
import { pollUntil } from '@/utils/pollUntil';
import { convertApplePayToken } from '../card/broadleaf/convertApplePayToken';
import { SECOND_GATEWAY } from '../card/cardGateway';
import { formatGatewayExpiry } from '../card/cardRules';
import {
  encodePaymentContext,
  getOrderEmail,
  loadGuestToken,
} from '../checkout/broadleaf/encodePaymentContext';
import { readErrorOutcome, readOrderOutcome } from './orderOutcome';
import type {
  OrderSecrets,
  PlaceOrderRequest,
  SentCart,
  PlaceOrderService as Service,
} from './PlaceOrderServiceTypes';
import { readOrderOfCart } from './readOrderOfCart';

/** What an order repeats of the gateway's response for a new card. */
const GATEWAY_FIELDS =
  'card_number card_holder_name expiry_date status language merchant_extra1 merchant_extra2 merchant_extra3 response_code signature merchant_identifier access_code service_command response_message merchant_reference token_name return_url card_bin'.split(
    ' ',
  );

async function postOrder(request: PlaceOrderRequest, secrets: OrderSecrets): Promise<unknown> {
  const { card, cvv = '', applePay, gatewayRecord } = secrets;
  const { cartId, paymentMode, qrtInstallmentInfoData: plan } = request;
  const { placeCashOrder, payAndPlaceOrder } = CheckoutRepository;
  if (paymentMode === wayCodes.COD) {
    const { version = 0 } = getCheckoutCart() ?? {};
    return placeCashOrder({ cartId, version, guestToken: await loadGuestToken(cartId) });
  }
  const merchant_extra4 = plan && toBase64Url(JSON.stringify(plan));
  // The gateway has signed its response together with the payment's context.
  if (gatewayRecord && gatewayRecord.payment_service !== SECOND_GATEWAY) {
    const signedFields = Object.fromEntries(GATEWAY_FIELDS.map((name) => [name, gatewayRecord[name]]));
    return payAndPlaceOrder({ ...signedFields, merchant_extra4 });
  }
  const isCard = isCardWay(paymentMode);
  const account =
    isCard && !gatewayRecord ? { savedCard: 'true', customerPaymentAccountId: card?.id } : undefined;
  const shared = {
    language: ConfigHelper.getLanguage(),
    merchant_extra1: isCard ? 'CRDC' : undefined,
    merchant_extra2: getOrderEmail(),
    merchant_extra3: await encodePaymentContext(cartId, { ...account, ...(isCard && { cvv }) }),
    ...(plan && { merchant_extra4 }),
  };
  if (!isCard) {
    return payAndPlaceOrder({ ...shared, paymentMode }, applePay && convertApplePayToken(applePay));
  }
  if (gatewayRecord) return payAndPlaceOrder(urlEncode({ ...gatewayRecord, ...shared }));
  const { number, holder, network } = card!;
  return payAndPlaceOrder({
    ...shared,
    // A saved card is identified by its account and the facts that the shopper sees.
    card_number: number,
    card_holder_name: holder,
    expiry_date: formatGatewayExpiry(card!),
    card_type: network.toUpperCase(),
    scheme: network.toUpperCase(),
    status: '18',
  });
}

const stateByStatus: Partial<Record<string, CartState>> = {
  IN_PROCESS: 'open',
  SUBMISSION_IN_PROGRESS: 'submitting',
  AWAITING_PAYMENT_RESULT: 'awaitsPayment',
};

async function readCart(cartId: string, isGuestOrder: boolean): Promise<BroadleafCart> {
  const guestToken = isGuestOrder ? await guestCartToken.getOrRenew(cartId) : undefined;
  return BLCartRepository.getCartById(cartId, { guestToken });
}

export const PlaceOrderService: Service = {
  async place(request, secrets) {
    const sending = postOrder(request, secrets);
    const outcome = await sending.then(readOrderOutcome, readErrorOutcome);
    if (!['refused', 'stopped'].includes(outcome.kind)) return outcome;
    const { failureType } = Object(await sending.catch(({ details }) => details?.original));
    // A response that names why the payment has failed is believed at once, unless the cart is the reason.
    if (failureType && !/cart/i.test(failureType)) return outcome;
    // The cart may be ordered already: by another phone, or by this request, which some phones repeat on a bad line.
    const isTaken = ({ state, order }: SentCart) => state !== 'open' && order !== undefined;
    // Shops that close a cart for its payment need a moment to open it again.
    const cart = await pollUntil(
      () => PlaceOrderService.readSentCart(request, !isSignedIn()),
      (sentCart) => !isTaken(sentCart),
    );
    return cart && isTaken(cart) ? { kind: 'stopped' } : outcome;
  },
  async readSentCart(request, isGuestOrder) {
    try {
      const cart = await readCart(request.cartId, isGuestOrder);
      const { id, status = '', orderNumber: orderCode } = cart;
      if (!id) return { state: 'unknown' };
      const state = stateByStatus[status] ?? (orderCode || status === 'SUBMITTED' ? undefined : 'open');
      if (state) return { state, order: state === 'open' ? undefined : { ...cart } };
      // Only the order tells whether it is paid. Guests can't load theirs.
      const found = await readOrderOfCart({ ...request, orderCode }, isGuestOrder);
      const isCash = request.paymentMode === wayCodes.COD;
      return { ...found, order: { isOtpRequiredForOrder: isCash, ...cart, ...found.order } };
    } catch (error) {
      // A closed cart gets no further token for its guest, whatever the words of that refusal.
      const isGone = isReadCartMissing(error) || (isGuestOrder && readErrorOutcome(error).kind === 'refused');
      return isGone ? readOrderOfCart(request, isGuestOrder) : { state: 'unknown' };
    }
  },
  readNewOrder: async ({ cartId }, isGuestOrder) => ({ ...(await readCart(cartId, isGuestOrder)) }),
  getGuestToken: guestCartToken.getLast,
};
