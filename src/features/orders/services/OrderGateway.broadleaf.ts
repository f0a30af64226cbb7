import { BLService } from '@/api/broadleaf/BLService';
import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { guestCartToken } from '@/features/cart/broadleaf/guestCartToken';
import { heldCart } from '@/features/cart/broadleaf/keepCart';
import { UserSelector } from '@/features/session/state/UserSelector';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { StoreProviderService } from '@/store/StoreProviderService';
import { toBase64Url } from '@/utils/base64Url';
import { outcomeOf } from '../orderOutcome';
import type { OrderSecrets } from '../orderSecrets';
import { type ApplePayAnswer, mapApplePayResponseForBLC } from '../payment/applePay';
import { isCardMode, paymentModes } from '../payment/paymentModes';
import { asForm, SECOND_GATEWAY } from '../payment/secondGateway';
import type { Gateway, OrderWish } from './OrderGatewayTypes';
import { outcomeOfError } from './outcomeOfError';

/** "2", "3" … as the cart service numbers its carts; a guest's also needs its token. */
async function proofOf(cartId: string) {
  const { version = 0 } = heldCart() ?? {};
  const isGuest = !TokenAccessorService.isUserLoggedIn();
  return { version, guestToken: isGuest ? await guestCartToken.of(cartId, version) : undefined };
}

/** Who pays what: the checkout reads it out of one text field, as the gateway does with typed cards. */
async function contextOf({ cartId, paymentInfoId }: OrderWish, cvv = ''): Promise<string> {
  const { customer_id: customerId = '' } =
    UserSelector.getLoginResponse(StoreProviderService.getStore().getState()) ?? {};
  const { guestToken } = await proofOf(cartId);
  return toBase64Url(
    JSON.stringify({
      customerId,
      cartId,
      cvv,
      savedCard: String(Boolean(paymentInfoId)),
      customerPaymentAccountId: paymentInfoId,
      appId: PlatformUtils.getPlatform(),
      rgn: ConfigHelper.getCountryCode(),
      lang: ConfigHelper.getLanguage(),
      ...(guestToken && { accessToken: guestToken }),
    }),
  );
}

async function send(wish: OrderWish, { cvv, applePay, typedCard }: OrderSecrets): Promise<unknown> {
  const { cartId, paymentMode, qrtInstallmentInfoData: plan } = wish;
  const service = BLService.getInstance();
  if (paymentMode === paymentModes.COD) {
    return service.placeOrderForCod({ cartId, ...(await proofOf(cartId)) });
  }
  const shared = {
    language: ConfigHelper.getLanguage(),
    merchant_extra1: 'CRDC',
    merchant_extra2: '',
    merchant_extra3: await contextOf(wish, cvv),
    merchant_extra4: plan && toBase64Url(JSON.stringify(plan)),
  };
  if (isCardMode(paymentMode)) {
    if (typedCard?.payment_service === SECOND_GATEWAY) {
      return service.placeOrderWithNewAddCardCheckoutCom(asForm({ ...typedCard, ...shared }));
    }
    return typedCard
      ? service.placeOrderWithNewAddCard({ ...typedCard, ...shared })
      : service.placeOrderOnSavedCards({ ...shared, status: '18' });
  }
  return service.placeOrderForNonCrdc(
    { ...shared, paymentMode },
    applePay && mapApplePayResponseForBLC(applePay as ApplePayAnswer),
  );
}

export const OrderGateway: Gateway = {
  async place(wish, secrets) {
    try {
      return outcomeOf(await send(wish, secrets));
    } catch (error) {
      return outcomeOfError(error);
    }
  },
  async lookUp({ cartId }) {
    try {
      const cart: BroadleafCart & { status?: string } = await BLCartRepository.getCartById(cartId);
      const isOrdered = cart.status === 'SUBMITTED';
      return isOrdered ? { kind: 'placed', order: { ...cart } } : { kind: 'refused', code: '' };
    } catch {
      return { kind: 'unknown' };
    }
  },
};
