import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { CART_ERROR } from '@/api/HttpConstants';
import { buildCartCall } from '@/features/cart/currentCart';
import { type Billing, BillingRepository } from '@/features/cart/hybris/BillingRepository';
import { CartRepository } from '@/features/cart/hybris/CartRepository';
import { isMissingCart } from '@/features/cart/hybris/isMissingCart';
import { OrderService } from '@/features/orders/services/OrderService.hybris';
import { isCardWay, wayCodes } from '@/features/orders/waysToPay';
import { ANONYMOUS } from '@/features/session/AuthConstants';
import { SessionService } from '@/features/session/services/SessionService.hybris';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Price } from '@/models/Price';
import { PushDevice } from '@/platform/PushDevice';
import { withTimeout } from '@/utils/withTimeout';
import {
  findValidationProblem,
  guessOutcomeFromWay,
  type OrderOutcome,
  readOrderOutcome,
} from './orderOutcome';
import type { OrderSecrets, PlaceOrderRequest, PlaceOrderService as Service } from './PlaceOrderServiceTypes';
import { readErrorOutcome } from './readErrorOutcome';

const DEFAULT_CVV = '0';
const NOT_SENT: OrderOutcome = { kind: 'refused', code: '' };
const CART_CHANGED: OrderOutcome = { kind: 'refused', code: CART_ERROR.STALE_CART_ERROR };
const ID_TIMEOUT_MS = 500;
/** Long, because only this response has a guest's order number. The cart is polled meanwhile. */
const ORDER_TIMEOUT_MS = 90_000;
/** Age up to which an order can be the one that was just sent. Longer than needed, because phones' clocks differ. */
const NEW_ORDER_MS = 3_600_000;

const readTotal = ({ cart }: Partial<Billing>): number =>
  ObjectMapper.deserialize(Price, cart?.totalPrice ?? {}).value;

async function postOrder(request: PlaceOrderRequest, { cvv, applePay }: OrderSecrets): Promise<unknown> {
  const { cartId, guid, paymentMode, subscribeNewsLetter, bankName, walletName } = request;
  // For other cards, the plan was already sent with the card.
  const plan = paymentMode === wayCodes.EMI ? request.qrtInstallmentInfoData : undefined;
  const body = {
    cartId,
    guid,
    paymentMode,
    cvv,
    subscribeNewsLetter,
    bankName,
    walletName,
    // Id for push messages about the order, which isn't held up for it.
    notifDeviceId: (await withTimeout(ID_TIMEOUT_MS, PushDevice.getUserId()).catch(() => '')) || undefined,
    ...(plan && { qrtInstallmentInfoData: plan }),
    ...(applePay && { applePayPaymentInfo: applePay }),
  };
  const apiName = callNames.orders.placeOrder;
  return CommerceClient.post(
    await CommonService.shopperPath('orders'),
    body,
    { fields: 'FULL' },
    { apiName, timeout: ORDER_TIMEOUT_MS },
  );
}

/**
 * The order that a shopper's cart has become. Where the list doesn't name carts, it is the newest order, if that was
 * placed just now and for the same amount.
 */
async function findOrderOfCart({
  cartId,
  total,
}: PlaceOrderRequest): Promise<Record<string, unknown> | undefined> {
  const { orders } = await OrderService.getOrderHistory(0, '1');
  const matchingOrder = orders.find(({ cartCode }) => cartCode === cartId);
  if (matchingOrder) return OrderService.getOrderDetails(matchingOrder.code);
  const [newest] = orders;
  const hasNoCartCode = newest && [undefined, newest.code].includes(newest.cartCode);
  if (!hasNoCartCode || !(Date.now() - Date.parse(newest.created ?? '') < NEW_ORDER_MS)) return undefined;
  const order = await OrderService.getOrderDetails(newest.code);
  return readTotal({ cart: order as never }) === total ? order : undefined;
}

export const PlaceOrderService: Service = {
  async place(request, secrets) {
    const { cartId, guid, total, paymentMode, qrtInstallmentInfoData } = request;
    const isCard = isCardWay(paymentMode);
    const cvv = secrets.cvv || (isCard || paymentMode === wayCodes.EMI ? DEFAULT_CVV : undefined);
    if (isCard) {
      // The card is sent first, so that a refused one doesn't use up the cart.
      const data = { paymentInfoId: secrets.card?.id, cvvNumber: cvv, ...qrtInstallmentInfoData };
      try {
        const billing = await BillingRepository.sendCvvAndPlan(
          await buildCartCall({ cartId, guid }, {}, data),
        );
        const refusal = findValidationProblem(billing);
        if (refusal) return refusal;
        // Another phone may have changed the basket. This response's total can be wrong, so the cart is loaded too.
        if (readTotal(billing) !== total) {
          const call = await buildCartCall({ cartId, guid }, { fields: 'FULL' });
          if ((await CartRepository.getCart(call)).totalPrice.value !== total) return CART_CHANGED;
        }
      } catch (error) {
        // Another phone of the shopper may have ordered the cart.
        if (isMissingCart(error)) return { kind: 'unknown', isPaymentEnded: true };
        const outcome = readErrorOutcome(error);
        return outcome.kind === 'refused' ? outcome : NOT_SENT;
      }
    }
    try {
      return readOrderOutcome(await postOrder(request, { ...secrets, cvv }));
    } catch (error) {
      return readErrorOutcome(error);
    }
  },

  /** A cart that no longer exists was ordered. */
  async findOutcome(request, isGuestOrder) {
    const { cartId, guid, paymentMode } = request;
    try {
      const call = await buildCartCall({ cartId, guid }, { fields: 'BASIC' });
      if (isGuestOrder) {
        call.pathParams.userId = ANONYMOUS;
        call.headers = await SessionService.requestGuestHeaders();
      }
      const cart = await CartRepository.getCart(call);
      return { kind: cart.code ? 'open' : 'unknown' };
    } catch (error) {
      if (!isMissingCart(error)) return { kind: 'unknown' };
    }
    // Guests have no list to find the order in.
    const order = isGuestOrder ? undefined : await findOrderOfCart(request).catch(() => null);
    if (!order) return { ...guessOutcomeFromWay(paymentMode), isOrderNotLoaded: order === null };
    return { kind: order.isVerifyingPayemnt ? 'pending' : 'placed', order };
  },
  /** Any guest's token opens the order, so none is stored. */
  getGuestToken: async () => ANONYMOUS,
};
