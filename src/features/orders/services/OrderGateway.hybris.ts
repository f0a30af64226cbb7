import { CommonService } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { HybrisClient } from '@/api/HybrisClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import { CartRepository } from '@/features/cart/hybris/CartRepository';
import { callFor } from '@/features/cart/hybris/currentCart';
import { isMissingCart } from '@/features/cart/hybris/isMissingCart';
import { PushDevice } from '@/platform/PushDevice';
import { within } from '@/utils/within';
import { outcomeOf, refusalIn } from '../orderOutcome';
import type { OrderSecrets } from '../orderSecrets';
import { isCardMode, paymentModes } from '../payment/paymentModes';
import type { Gateway, OrderWish } from './OrderGatewayTypes';
import { outcomeOfError } from './outcomeOfError';

const DEFAULT_CVV = '0';
const PATIENCE = 500;

async function send(wish: OrderWish, { cvv, applePay }: OrderSecrets): Promise<unknown> {
  const { siteId, language, userId } = await CommonService.getUserBasePathParams();
  const { cartId, guid, paymentMode, subscribeNewsLetter, bankName, walletName } = wish;
  // Other cards have told theirs with their billing.
  const plan = paymentMode === paymentModes.EMI ? wish.qrtInstallmentInfoData : undefined;
  const body = {
    cartId,
    guid,
    paymentMode,
    cvv,
    subscribeNewsLetter,
    bankName,
    walletName,
    // Messages about the order come to this phone. Nobody's order waits for that.
    notifDeviceId: (await within(PATIENCE, PushDevice.getUserId()).catch(() => '')) || undefined,
    ...(plan && { qrtInstallmentInfoData: plan }),
    ...(applePay && { applePayPaymentInfo: applePay }),
  };
  const apiName = HybrisApiNames.orders.placeOrder;
  const timeout = ConfigHelper.getAPILevelTimeoutConfiguration().placeOrder || undefined;
  return HybrisClient.instance.post(
    `v2/${siteId}/${language}/users/${userId}/orders`,
    body,
    { appId: ConfigHelper.getAppId(), fields: 'FULL' },
    { apiName, timeout },
  );
}

export const OrderGateway: Gateway = {
  async place(wish, secrets) {
    const { cartId, guid, paymentInfoId, qrtInstallmentInfoData } = wish;
    const cvvNumber = secrets.cvv || DEFAULT_CVV;
    const isCard = isCardMode(wish.paymentMode);
    try {
      if (isCard) {
        // The card is told apart from the order, so that a refused one never costs a cart.
        const data = { paymentInfoId, cvvNumber, ...qrtInstallmentInfoData };
        const answer = await BillingRepository.postBillingSavedCard(
          await callFor({ cartId, guid }, {}, data),
        );
        const refusal = refusalIn(answer);
        if (refusal) return refusal;
      }
    } catch (error) {
      // Another phone of the shopper has ordered it.
      if (isMissingCart(error)) return OrderGateway.lookUp(wish);
      const outcome = outcomeOfError(error);
      return outcome.kind === 'unknown' ? { kind: 'refused', code: '' } : outcome;
    }
    try {
      const hasCode = isCard || wish.paymentMode === paymentModes.EMI;
      return outcomeOf(await send(wish, { ...secrets, cvv: hasCode ? cvvNumber : secrets.cvv }));
    } catch (error) {
      return outcomeOfError(error);
    }
  },

  /** An ordered cart is gone. Asked for again, it answers with its order, and never pays twice. */
  async lookUp(wish) {
    const { cartId, guid } = wish;
    try {
      await CartRepository.getCart(await callFor({ cartId, guid }, { fields: 'BASIC' }));
      return { kind: 'refused', code: '' };
    } catch (error) {
      if (!isMissingCart(error)) return { kind: 'unknown' };
    }
    try {
      return outcomeOf(await send(wish, {}));
    } catch (error) {
      return isMissingCart(error) ? { kind: 'refused', code: 'cart.entries.missing' } : { kind: 'pending' };
    }
  },
};
