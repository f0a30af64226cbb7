import { ConfigHelper } from '@/config/ConfigHelper';
import { fetchSavedCards } from '@/features/account/broadleaf/fetchSavedCards';
import { MyCreditRepository } from '@/features/account/broadleaf/MyCreditRepository';
import { applyCode, removeCartCode } from '@/features/cart/broadleaf/applyCode';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { callAndStore } from '@/features/cart/broadleaf/callAndStore';
import { getCheckoutCart, getCurrentCart, storeCartFrom } from '@/features/cart/broadleaf/cartInStore';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { findLastSentFulfillment } from '@/features/cart/broadleaf/lastSentFulfillment';
import { reloadAndReopenCart, reloadUnpaidBasket } from '@/features/cart/broadleaf/reloadAndReopenCart';
import { findCartIdToPay, isClosed, isTaken } from '@/features/cart/currentCart';
import { changeCart } from '@/features/cart/services/changeCart';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { isCardWay, wayCodes } from '@/features/orders/waysToPay';
import { customerId } from '@/features/session/broadleaf/customerId';
import { attempt } from '@/features/session/state/attempt';
import { loadLargeItemAvailability } from '@/features/shipping/broadleaf/fulfillmentRequest';
import { resendDelivery } from '@/features/shipping/broadleaf/resendDelivery';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { rememberShopperNow } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import { loadEditorsPromo } from '../card/broadleaf/loadEditorsPromo';
import { getPricedBin, rememberPricedBin } from '../card/broadleaf/pricedBin';
import { fetchTabbyRefusal } from '../ways/broadleaf/fetchTabbyRefusal';
import { readPaymentWayCode } from './broadleaf/readPaymentWayCode';
import type { PaymentWay, CheckoutService as Service } from './CheckoutServiceTypes';
import { type Details, readCheckout } from './readCheckout';
import { readPlans } from './readPlans';

/** Loads a list. If that fails, the previous one stays. */
const loadOrKeep = async <Entry>(call: Promise<Entry[]>, previousList: Entry[] = []): Promise<Entry[]> => {
  try {
    return await call;
  } catch (error) {
    Logger.warn('Loading a part of the payment step failed', error);
    return previousList;
  }
};

function isPricedForBin(bin: string): boolean {
  const cart = getCheckoutCart();
  const isBankAsked = ConfigHelper.isSmartPayEnabled() || ConfigHelper.isBinPromoEnabled();
  return !isBankAsked || !cart || getPricedBin(cart) === bin;
}

/** Applies the discount of the card's bank. An empty `bin` removes it. */
async function priceForBin(cartId: string, bin: string): Promise<void> {
  // While a payment is awaited, the cart keeps its price. Another card can pay that, too.
  if (isPricedForBin(bin) || isTaken(getCheckoutCart())) return;
  const reprice = () =>
    storeCartFrom(
      CheckoutRepository.cardBinPromotion({
        cartId,
        version: (getCheckoutCart()?.version ?? 0) + 1,
        isSmartPayChargeEnabled: false,
        binNumber: Number(bin) || 0,
        locale: 'en-US',
        currency: ConfigHelper.getISOCurrencyCode(),
      }).then((cart) => {
        rememberPricedBin(cart, bin);
        return cart;
      }),
    );
  try {
    await reprice().catch(reprice);
  } catch (error) {
    // Any card can pay the cart's own price, but not one with another card's discount.
    if (getPricedBin(getCheckoutCart()!) !== '') throw error;
  }
}

async function resendDeliveryWithWay(wayCode: string): Promise<void> {
  const cart = getCheckoutCart();
  // Carts with digital goods only send this with the order.
  if (!cart || !getNonVirtualFulfillmentGroup(cart) || readPaymentWayCode(cart) === wayCode) return;
  const availability = findLastSentFulfillment(cart) ? undefined : await loadLargeItemAvailability(cart);
  await resendDelivery(getCheckoutCart, wayCode, availability);
}

const readBin = ({ wayCode, card }: PaymentWay): string => (isCardWay(wayCode) ? (card?.bin ?? '') : '');

async function sendWayAndReprice(way: PaymentWay): Promise<void> {
  // A cart that was closed for a payment takes no changes. The shopper's next choice or payment takes it back.
  if (isClosed(getCheckoutCart())) return;
  await resendDeliveryWithWay(way.wayCode);
  await priceForBin(await findCartIdToPay(), readBin(way));
}

/** Drops cash when only its fee would remain to be paid. */
async function dropNeedlessCash(): Promise<void> {
  const { cart, total = 0 } = readCheckout(getState()) ?? {};
  const isFeeAlone = cart !== undefined && cart.CODCharge > 0 && total <= cart.CODCharge;
  if (isFeeAlone) await resendDeliveryWithWay(wayCodes.CREDIT_CARD);
}

/** Any step can bring a new amount, because the basket or another phone may have changed the cart. */
const queueCheckoutStep = (step: (cartId: string) => Promise<unknown>): Promise<void> =>
  changeCart({
    fallbackText: 'common:genericError',
    cartId: findCartIdToPay,
    async send() {
      await step(await findCartIdToPay());
      await dropNeedlessCash();
    },
  });

/** Changes what pays the order. `send` returns the new cart. */
const changeAmountToPay = (send: (cartId: string) => Promise<BroadleafCart>): Promise<void> =>
  queueCheckoutStep((cartId) => storeCartFrom(send(cartId)));

/** A code changes the cart's total, and with it the ways to pay. */
const changeCodeAndWays = (send: (cartId: string) => Promise<BroadleafCart>): Promise<void> =>
  queueCheckoutStep(async (cartId) => {
    const hasShopperChanged = rememberShopperNow();
    await storeCartFrom(send(cartId));
    const options = await loadOrKeep(CheckoutRepository.getPaymentOptions(cartId));
    const details = CartSelector.getBillingDetails(getState());
    if (details && options.length > 0 && !hasShopperChanged()) {
      dispatch(CartActions.saveBillingDetails({ ...details, options }));
    }
  });

const sendWalletChoice = (cartID: string, applyCredit: boolean): Promise<BroadleafCart> => {
  const accountNumber = readCheckout(getState())?.wallet?.account;
  return CheckoutRepository.updateCartWithStoreCredit({ cartID, accountNumber, applyCredit });
};

/** The wallet was chosen for the goods, but not in the cart in which they go on after a failed payment. */
async function restoreWallet(): Promise<void> {
  const cart = getCheckoutCart();
  // Any change of a cart that was taken for a payment would end that payment.
  if (!cart || isTaken(cart) || !orderChoices.of(cart.id).isWalletUsed) return;
  if (readCheckout(getState())?.wallet?.used === 0)
    await attempt('Using the wallet again', () => storeCartFrom(sendWalletChoice(cart.id, true)));
}

async function loadCheckout(cartId: string): Promise<void> {
  const hasShopperChanged = rememberShopperNow();
  const id = customerId();
  const previous = CartSelector.getBillingDetails(getState()) as Partial<Details> | null;
  const [, options, savedCards, accounts, isTabbyRefused] = await Promise.all([
    callAndStore.getCart(cartId),
    CheckoutRepository.getPaymentOptions(cartId),
    id ? loadOrKeep(fetchSavedCards(id), previous?.savedCards) : [],
    id ? loadOrKeep(MyCreditRepository.listCreditAccounts(id), previous?.accounts) : [],
    fetchTabbyRefusal(cartId),
  ]);
  const details: Details = { options, savedCards, accounts, isTabbyRefused };
  if (!hasShopperChanged()) dispatch(CartActions.saveBillingDetails(details));
  await restoreWallet();
}

/** Goods that go on in another cart need its ways to pay and the wallet again. */
async function reopenAndLoad(cartId: string): Promise<void> {
  const cart = await reloadAndReopenCart(cartId);
  if (cart.id !== cartId) await loadCheckout(cart.id);
}

export const CheckoutService: Service = {
  read: readCheckout,
  loadAndRepriceCheckout: () => queueCheckoutStep(loadCheckout),
  async reopenCart(way) {
    let isUsedUp = false;
    await queueCheckoutStep(async (cartId) => {
      const cart = (await reloadUnpaidBasket(cartId)) ?? (await callAndStore.getCart(cartId));
      // Gift cards whose cart was closed for the order get another one in their own pages.
      isUsedUp = getCurrentCart()?.id !== cartId && isClosed(cart);
      if (way.wayCode !== wayCodes.ZERO_COST) await sendWayAndReprice(way);
    });
    return !isUsedUp && (getCheckoutCart()?.cartItems ?? []).length > 0;
  },
  reloadAndRepriceCart: () => queueCheckoutStep(reopenAndLoad),
  sendWayAndReprice: (way, shouldSend, isChosenNow) =>
    queueCheckoutStep(async (cartId) => {
      if (!shouldSend()) return;
      if (isChosenNow && isTaken(getCheckoutCart())) await reopenAndLoad(cartId);
      await sendWayAndReprice(way);
    }),
  isPricedFor: (way) => readCheckout(getState())?.wayCode === way.wayCode && isPricedForBin(readBin(way)),
  priceForCard: (bin) => queueCheckoutStep((cartId) => priceForBin(cartId, bin)),
  async loadCardPromos() {
    const lists = [loadEditorsPromo(), CheckoutRepository.getCardPromotions()];
    return (await Promise.all(lists.map((list) => loadOrKeep(list)))).flat();
  },
  async loadPlans(cardBinNumber) {
    const amount = {
      amount: readCheckout(getState())?.total ?? 0,
      currency: ConfigHelper.getISOCurrencyCode(),
    };
    return readPlans(await CheckoutRepository.getInstallmentData({ amount, language: 'en', cardBinNumber }));
  },
  async setWalletUsed(isWalletUsed) {
    const cartId = await findCartIdToPay();
    await changeAmountToPay((id) => sendWalletChoice(id, isWalletUsed));
    orderChoices.change(cartId, { isWalletUsed });
  },
  payWithPoints: (points) => changeAmountToPay((cartId) => CheckoutRepository.redeemPoints(cartId, points)),
  addGiftCard: (number, pin) =>
    changeAmountToPay((cartId) => CheckoutRepository.applyGiftCards(cartId, number, pin)),
  removeGiftCard: (id) => changeAmountToPay((cartId) => CheckoutRepository.deleteGiftCards(cartId, id)),
  addCode: (voucher) => changeCodeAndWays((cartId) => applyCode('payment', cartId, voucher)),
  removeCode: (voucher) => changeCodeAndWays((cartId) => removeCartCode(cartId, voucher)),
};
