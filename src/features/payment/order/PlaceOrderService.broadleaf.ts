import { UNKNOWN_ORDER } from '@/api/ApiConstants';
import { urlEncode } from '@/api/urlEncode';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { getCheckoutCart } from '@/features/cart/broadleaf/cartInStore';
import { guestCartToken } from '@/features/cart/broadleaf/guestCartToken';
import { isReadCartMissing } from '@/features/cart/currentCart';
import { OrderService } from '@/features/orders/services/OrderService.broadleaf';
import { isCardWay, wayCodes } from '@/features/orders/waysToPay';
import { messageOf } from '@/store/request';
import { toBase64Url } from '@/utils/base64Url';
import { convertApplePayToken } from '../card/broadleaf/convertApplePayToken';
import { SECOND_GATEWAY } from '../card/cardGateway';
import { formatGatewayExpiry } from '../card/cardRules';
import {
  encodePaymentContext,
  getOrderEmail,
  loadGuestToken,
} from '../checkout/broadleaf/encodePaymentContext';
import type { PayingCard } from '../checkout/Checkout';
import { orderBodies } from './broadleaf/orderBodies';
import type { CartState, SentCart } from './endOfPayment';
import { readErrorOutcome, readOrderOutcome } from './orderOutcome';
import type { OrderSecrets, PlaceOrderRequest, PlaceOrderService as Service } from './PlaceOrderServiceTypes';

/** A saved card is identified by its account and the facts that the shopper sees. */
const buildSavedCardFields = (card: PayingCard) => ({
  card_number: card.number,
  card_holder_name: card.holder,
  expiry_date: formatGatewayExpiry(card),
  card_type: card.network.toUpperCase(),
  scheme: card.network.toUpperCase(),
});

async function postOrder(request: PlaceOrderRequest, secrets: OrderSecrets): Promise<unknown> {
  const { card, cvv = '', applePay, gatewayRecord } = secrets;
  const { cartId, paymentMode, qrtInstallmentInfoData: plan } = request;
  const { placeCashOrder, payAndPlaceOrder } = CheckoutRepository;
  if (paymentMode === wayCodes.COD) {
    const { version = 0 } = getCheckoutCart() ?? {};
    return placeCashOrder({ cartId, version, guestToken: await loadGuestToken(cartId) });
  }
  const isCard = isCardWay(paymentMode);
  const account =
    isCard && !gatewayRecord ? { savedCard: 'true', customerPaymentAccountId: card?.id } : undefined;
  const shared = {
    language: ConfigHelper.getLanguage(),
    merchant_extra1: 'CRDC',
    merchant_extra2: getOrderEmail(),
    merchant_extra3: await encodePaymentContext(cartId, { ...account, ...(isCard && { cvv }) }),
    ...(plan && { merchant_extra4: toBase64Url(JSON.stringify(plan)) }),
  };
  if (isCard) {
    if (gatewayRecord?.payment_service === SECOND_GATEWAY) {
      return payAndPlaceOrder(urlEncode({ ...gatewayRecord, ...shared }));
    }
    // The gateway has signed its response together with the payment's context.
    return gatewayRecord
      ? payAndPlaceOrder(orderBodies.newCard({ ...gatewayRecord, merchant_extra4: shared.merchant_extra4 }))
      : payAndPlaceOrder(
          orderBodies.savedCard({
            ...shared,
            ...(card && buildSavedCardFields(card)),
            status: '18',
          }),
        );
  }
  return payAndPlaceOrder(
    orderBodies.withoutCard({ ...shared, paymentMode }),
    applePay && convertApplePayToken(applePay),
  );
}

const stateByStatus: Partial<Record<string, CartState>> = {
  IN_PROCESS: 'open',
  SUBMISSION_IN_PROGRESS: 'submitting',
  AWAITING_PAYMENT_RESULT: 'awaitsPayment',
  SUBMITTED: 'ordered',
};

/**
 * The order has more than its cart: the delivery date, and whether it needs a code. If the cart's status has another name
 * than ours, only the order proves that there is one: the number may also belong to a payment that failed.
 */
async function addOrder(cart: BroadleafCart, state: CartState): Promise<SentCart> {
  const order = { ...cart };
  if (!cart.orderNumber) return { state, order };
  try {
    return { state, order: { ...order, ...(await OrderService.getOrderDetails(cart.orderNumber)) } };
  } catch (error) {
    const isUnknown = state === 'used' && messageOf(error) === UNKNOWN_ORDER;
    return isUnknown ? { state: 'open' } : { state, order, isOrderLate: true };
  }
}

export const PlaceOrderService: Service = {
  async place(request, secrets) {
    try {
      return readOrderOutcome(await postOrder(request, secrets));
    } catch (error) {
      return readErrorOutcome(error);
    }
  },
  async readSentCart({ cartId, paymentMode }, isGuestOrder) {
    try {
      const guestToken = isGuestOrder ? await guestCartToken.getOrRenew(cartId) : undefined;
      const cart = await BLCartRepository.getCartById(cartId, { guestToken });
      if (!cart.id) return { state: 'unread' };
      const state = stateByStatus[cart.status ?? ''] ?? (cart.orderNumber ? 'used' : 'open');
      if (state !== 'ordered' && state !== 'used') return { state, order: { ...cart } };
      // Guests can't load their orders, and must enter a code for each one with cash on delivery.
      return isGuestOrder
        ? { state, order: { ...cart, isOtpRequiredForOrder: paymentMode === wayCodes.COD } }
        : await addOrder(cart, state);
    } catch (error) {
      // Guests get no further token for a cart that was ordered.
      return { state: isReadCartMissing(error) ? 'used' : 'unread' };
    }
  },
  getGuestToken: guestCartToken.getLast,
};
