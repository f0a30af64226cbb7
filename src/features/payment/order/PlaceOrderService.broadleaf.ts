import { UNKNOWN_ORDER } from '@/api/ApiConstants';
import { urlEncode } from '@/api/urlEncode';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { getCheckoutCart } from '@/features/cart/broadleaf/cartInStore';
import { guestCartToken } from '@/features/cart/broadleaf/guestCartToken';
import { isMissingCart, isOrdered } from '@/features/cart/currentCart';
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
import { guessOutcomeFromWay, isBeingPlaced, type OrderOutcome, readOrderOutcome } from './orderOutcome';
import type { OrderSecrets, PlaceOrderRequest, PlaceOrderService as Service } from './PlaceOrderServiceTypes';
import { readErrorOutcome } from './readErrorOutcome';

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

/**
 * The order has more than its cart: the delivery date, and whether it needs a code. If the cart's status has another name
 * than ours, only the order proves that there is one: the number may also belong to a payment that failed.
 */
async function findOrderOfCart(cart: BroadleafCart): Promise<OrderOutcome> {
  const outcome: OrderOutcome = { kind: 'placed', order: { ...cart } };
  // Only ordered carts come here without a number.
  if (!cart.orderNumber) return outcome;
  try {
    return { ...outcome, order: { ...cart, ...(await OrderService.getOrderDetails(cart.orderNumber)) } };
  } catch (error) {
    if (isOrdered(cart)) return { ...outcome, isOrderNotLoaded: true };
    if (messageOf(error) !== UNKNOWN_ORDER) throw error;
    return { kind: 'open' };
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
  async findOutcome({ cartId, paymentMode }, isGuestOrder) {
    try {
      const guestToken = isGuestOrder ? await guestCartToken.getOrRenew(cartId) : undefined;
      const cart = await BLCartRepository.getCartById(cartId, { guestToken });
      if (isBeingPlaced(cart.status)) {
        // An order that is still being made may yet be refused.
        const isMade = cart.status !== 'SUBMISSION_IN_PROGRESS';
        return { kind: isMade ? 'pending' : 'unknown', order: { ...cart } };
      }
      if (!isOrdered(cart) && !cart.orderNumber) return { kind: cart.id ? 'open' : 'unknown' };
      if (!isGuestOrder) return await findOrderOfCart(cart);
      // Guests can't load their orders, and must enter a code for each one with cash on delivery.
      const isOtpRequiredForOrder = paymentMode === wayCodes.COD;
      const kind = isOrdered(cart) ? 'placed' : guessOutcomeFromWay(paymentMode).kind;
      return { kind, order: { ...cart, isOtpRequiredForOrder } };
    } catch (error) {
      // Guests get no further token for a cart that was ordered.
      return isMissingCart(error) ? guessOutcomeFromWay(paymentMode) : { kind: 'unknown' };
    }
  },
  getGuestToken: guestCartToken.getLast,
};
