import { CommerceClient } from '@/api/CommerceClient';
import { ANONYMOUS, CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { buildCartCall } from '@/features/cart/currentCart';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import { CartRepository } from '@/features/cart/hybris/CartRepository';
import { readGuestCart } from '@/features/cart/hybris/readGuestCart';
import { isReadCartMissing, STALE_CART } from '@/features/cart/missingCart';
import { isCardWay, isPaidByCard, wayCodes } from '@/features/orders/waysToPay';
import { PushDevice } from '@/platform/PushDevice';
import { readAmount } from '@/utils/money';
import { withTimeout } from '@/utils/withTimeout';
import { findValidationProblem, type OrderOutcome, readErrorOutcome, readOrderOutcome } from './orderOutcome';
import type { OrderSecrets, PlaceOrderRequest, PlaceOrderService as Service } from './PlaceOrderServiceTypes';
import { readOrderOfCart } from './readOrderOfCart';

const DEFAULT_CVV = '0';
const NOT_SENT: OrderOutcome = { kind: 'refused', code: '' };
const CART_CHANGED: OrderOutcome = { kind: 'refused', code: STALE_CART };
const ID_TIMEOUT_MS = 500;
/** Long, because only this response has a guest's order number. */
const ORDER_TIMEOUT_MS = 90_000;

async function postOrder(request: PlaceOrderRequest, { cvv, applePay }: OrderSecrets): Promise<unknown> {
  const { cartId, guid, paymentMode, subscribeNewsLetter, bankName } = request;
  const body = {
    cartId,
    guid,
    paymentMode,
    cvv,
    subscribeNewsLetter,
    bankName,
    // Id for push messages about the order, which isn't held up for it.
    notifDeviceId: (await withTimeout(ID_TIMEOUT_MS, PushDevice.getUserId()).catch(() => '')) || undefined,
    // For other cards, the plan was already sent with the card.
    qrtInstallmentInfoData: paymentMode === wayCodes.EMI ? request.qrtInstallmentInfoData : undefined,
    applePayPaymentInfo: applePay,
  };
  const path = await CommonService.shopperPath('orders');
  const apiName = callNames.orders.placeOrder;
  return CommerceClient.post(path, body, { fields: 'FULL' }, { apiName, timeout: ORDER_TIMEOUT_MS });
}

export const PlaceOrderService: Service = {
  async place(request, secrets) {
    const { cartId, guid, total, paymentMode, qrtInstallmentInfoData } = request;
    const isCard = isCardWay(paymentMode);
    const cvv = secrets.cvv || (isPaidByCard(paymentMode) ? DEFAULT_CVV : undefined);
    if (isCard) {
      // The card is sent first, so that a refused one doesn't use up the cart.
      const data = { paymentInfoId: secrets.card?.id, cvvNumber: cvv, ...qrtInstallmentInfoData };
      try {
        const call = await buildCartCall({ cartId, guid }, {}, data);
        const billing = await BillingRepository.sendCvvAndPlan(call);
        const refusal = findValidationProblem(billing);
        if (refusal) return refusal;
        // Another phone may have changed the basket. This response's total can be wrong, so the cart is loaded too.
        if (readAmount(billing.cart?.totalPrice) !== total) {
          const cartCall = await buildCartCall({ cartId, guid }, { fields: 'FULL' });
          if ((await CartRepository.getCart(cartCall)).totalPrice.value !== total) return CART_CHANGED;
        }
      } catch (error) {
        const outcome = readErrorOutcome(error);
        // Another phone may have ordered the cart.
        return outcome.kind === 'refused' || isReadCartMissing(error) ? outcome : NOT_SENT;
      }
    }
    return postOrder(request, { ...secrets, cvv }).then(readOrderOutcome, readErrorOutcome);
  },

  async readSentCart(request, isGuestOrder) {
    const { cartId, guid } = request;
    try {
      const ids = { cartId, guid };
      const { code } = await (isGuestOrder
        ? readGuestCart(ids)
        : CartRepository.getCart(await buildCartCall(ids, { fields: 'BASIC' })));
      return { state: code ? 'open' : 'unknown' };
    } catch (error) {
      return isReadCartMissing(error) ? readOrderOfCart(request, isGuestOrder) : { state: 'unknown' };
    }
  },
  async readNewOrder(request, isGuestOrder) {
    const { order = {} } = await readOrderOfCart(request, isGuestOrder);
    return order;
  },
  /** Any guest's token opens the order, so none is stored. */
  getGuestToken: async () => ANONYMOUS,
};
