import type { RefObject } from 'react';
import { isFinalRefusal } from '@/api/classifyFailure';
import { isReadCartMissing } from '@/features/cart/missingCart';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { ordersAwaitingOutcome } from '@/features/cart/services/ordersAwaitingOutcome';
import { waitForCartChanges } from '@/features/cart/services/waitForCartChanges';
import { cardNetwork } from '@/features/orders/cardNetwork';
import { DELIVERY_CHANGED } from '@/features/orders/paymentFailures';
import { isPaidByCard, wayCodes } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { roundAmount } from '@/utils/money';
import type { AddCardFormHandle } from '../card/AddCardForm';
import { getCvvLength } from '../card/cardRules';
import type { Checkout, PayingCard } from '../checkout/Checkout';
import { CheckoutService } from '../checkout/CheckoutService';
import type { PaymentWay, TokenisedCard, TypedCard } from '../checkout/CheckoutServiceTypes';
import { isWayOpen, mustRepriceFor } from '../checkout/pickWay';
import type { Payment } from '../checkout/usePayment';
import type { useDataConsent } from '../components/useDataConsent';
import type { PaymentParams } from '../PaymentParams';
import { paymentEvents } from '../paymentEvents';
import { openApplePay } from '../ways/openApplePay';
import { getWayForZeroTotal } from '../ways/tenderWays';
import type { usePlanChoice } from '../ways/usePlanChoice';
import { basketChangedProblem, describeEnding, describeFailure, type Problem } from './describeFailure';
import type { OrderSecrets, PlaceOrderRequest } from './PlaceOrderServiceTypes';
import { readOrderFacts } from './readOrderFacts';
import { sentOrders } from './sentOrders';

const { t } = I18nService;

/** A missing input. The screen marks it in its place. */
export type MissingInput = 'consent' | 'cvv' | 'way';

/** State and functions of the payment step. */
export interface StepState {
  navigation: AppNavigation;
  payment: Payment;
  form: RefObject<AddCardFormHandle | null>;
  tokenise: (card: TypedCard) => Promise<TokenisedCard | undefined>;
  consent: ReturnType<typeof useDataConsent>;
  /** Security code of the saved card. */
  cvv: string;
  /** First digits of the card that is being typed, outside the form for monthly instalments. */
  typedBin: string;
  /** Monthly plans for paying back the card's bank. */
  planChoice: ReturnType<typeof usePlanChoice>;
  subscribeNewsLetter: boolean;
  params: Partial<PaymentParams>;
}

/** A complete order, or the reason why it is incomplete. */
export interface PreparedOrder {
  order?: { request: PlaceOrderRequest; secrets: OrderSecrets };
  missingInput?: MissingInput;
  problem?: Problem;
  /** Code of a problem that is mended on another page. */
  errorCode?: string;
  /** True when the outcome of an earlier order is awaited, or the cart no longer exists. */
  mayBeOrdered?: boolean;
  /** The card that was typed for this order, as its gateway answered it. A retry can use it. */
  newCard?: TokenisedCard;
}

/** The shopper has changed their mind, so there is nothing to explain. */
const CANCELLED: PreparedOrder = {};

interface PaymentMeans extends Omit<PreparedOrder, 'order'> {
  requestFields?: Partial<PlaceOrderRequest>;
  secrets?: OrderSecrets;
}

/** The card that pays, with its code. A new one goes to the gateway first. */
async function readOrTokeniseCard({ payment, form, tokenise, cvv }: StepState): Promise<PaymentMeans> {
  if (payment.isTyping) {
    // Where saved cards are listed, another one is typed on its own page.
    if (!form.current) return { problem: { title: '', description: t('checkOut:enterCardAgain') } };
    const typedCard = await form.current.submit();
    if (!typedCard) return { missingInput: 'way' };
    const newCard = await tokenise(typedCard);
    if (!newCard) return CANCELLED;
    const { emi, cvv: typedCvv } = typedCard;
    return {
      newCard,
      requestFields: emi && { bankName: emi.bank, qrtInstallmentInfoData: { planCode: emi.plan } },
      secrets: { card: newCard.card, cvv: typedCvv, gatewayRecord: newCard.record },
    };
  }
  const { card } = payment;
  if (!card || card.isExpired) return { missingInput: 'way' };
  if (!card.isCvvSent && cvv.length !== getCvvLength(card)) return { missingInput: 'cvv' };
  return { secrets: { card, cvv, gatewayRecord: payment.getGatewayRecord(card.id) } };
}

async function collectCardOrApplePay(
  step: StepState,
  checkout: Checkout,
  wayCode: string,
): Promise<PaymentMeans> {
  if (wayCode === wayCodes.APPLEPAY) {
    const applePay = await openApplePay(checkout);
    return applePay ? { secrets: { applePay } } : CANCELLED;
  }
  if (!isPaidByCard(wayCode)) return { secrets: {} };
  const plan = await step.planChoice.findPlanToPay();
  if (plan === null) {
    // The next press pays as the step then shows it.
    step.planChoice.choosePlan('');
    return {
      problem: { title: t('checkOut:basketHasChanged'), description: t('checkOut:choosePlanAgain') },
    };
  }
  const means = await readOrTokeniseCard(step);
  if (!means.secrets || !plan || means.requestFields) return means;
  const qrtInstallmentInfoData = { planCode: plan.code, numberOfInstallments: plan.months };
  return { ...means, requestFields: { qrtInstallmentInfoData } };
}

/**
 * Reloads the cart, and lets this way pay it again if the cart has forgotten it, or another phone has chosen another one.
 * Returns why that failed; a refusal of the latter doesn't count, because the order will show it.
 */
async function reloadCartAndRestoreWay(
  getStep: () => StepState,
  way?: PaymentWay,
): Promise<PreparedOrder | undefined> {
  let isReloaded = false;
  try {
    await CheckoutService.reloadAndRepriceCart();
    isReloaded = true;
    const checkout = getStep().payment.latestCheckout();
    if (way && checkout && mustRepriceFor(checkout, way))
      await CheckoutService.sendWayAndReprice(way, () => !getStep().payment.isChanging);
    return undefined;
  } catch (error) {
    if (isReadCartMissing(error)) return { mayBeOrdered: true };
    return isReloaded && isFinalRefusal(error) ? undefined : { problem: describeFailure('', null) };
  }
}

/** The pieces of a cart in any order: another phone may have swapped goods without a change of the total. */
const describeGoods = ({ entries }: Checkout['cart']): string =>
  flattenEntries(entries)
    .flatMap(({ productCode, quantity, totalPrice }) =>
      // Free gifts come by themselves.
      totalPrice?.value ? Array<string>(quantity).fill(productCode) : [],
    )
    .sort()
    .join();

/**
 * Checks the basket again before it is paid. Returns why it can't be; undefined when all is as the shopper saw it when
 * pressing. `newCard` is the one that was typed for this order.
 */
async function repriceAndCheckCart(
  getStep: () => StepState,
  { wayCode, card: savedCard, isTyping, checkout: shownCheckout }: Payment,
  newCard?: PayingCard,
): Promise<PreparedOrder | undefined> {
  const card = newCard ?? savedCard;
  const way = isTyping && !card ? undefined : { wayCode, card };
  const failure = await reloadCartAndRestoreWay(getStep, way);
  const { payment, params } = getStep();
  const checkout = payment.latestCheckout();
  // Another delivery can itself be why the cart takes no changes.
  if (failure && !payment.hasOtherDestination()) return failure;
  if (!checkout || payment.isChanging) {
    // Something else was chosen meanwhile, so the press doesn't count. But a new cart empties the form by itself.
    const isSameCart = checkout?.ids.cartId === shownCheckout?.ids.cartId;
    return isSameCart ? CANCELLED : { problem: basketChangedProblem() };
  }
  const { total, cart, isPlaceMissing, slotId } = checkout;
  if (cart.entries.length === 0) return { errorCode: 'cart.entries.missing' };
  // An unknown time doesn't stop the order.
  const isSlotChanged = Boolean(params.slotId && slotId) && params.slotId !== slotId;
  if (payment.hasOtherDestination() || isSlotChanged || isPlaceMissing)
    return { errorCode: DELIVERY_CHANGED };
  const isUnchanged =
    total === shownCheckout?.total &&
    describeGoods(cart) === describeGoods(shownCheckout.cart) &&
    payment.wayCode === wayCode &&
    payment.card?.id === savedCard?.id;
  if (!isUnchanged) return { problem: basketChangedProblem() };
  // The way may have been closed to this shopper after it was chosen.
  if (total <= 0 || isWayOpen(checkout, wayCode)) return undefined;
  return { problem: { title: t('checkOut:currentlyUnavailable'), description: t('checkOut:tryOtherWay') } };
}

/**
 * Checks and collects everything for an order after the press of the button. `payment` is what the shopper saw then,
 * and `getStep` returns the step's present state.
 */
export async function prepareOrder(payment: Payment, getStep: () => StepState): Promise<PreparedOrder> {
  // While an order is under way, the cart can't be priced.
  if (await ordersAwaitingOutcome.isCartLocked(payment.checkout!.ids.cartId)) return { mayBeOrdered: true };
  const { subscribeNewsLetter, consent, params } = getStep();
  if (!consent.isGiven) return { missingInput: 'consent' };
  await waitForCartChanges();
  const cartProblem = await repriceAndCheckCart(getStep, payment);
  if (cartProblem) return cartProblem;
  const checkout = payment.latestCheckout()!;
  const { total, cart } = checkout;
  const { isLoggedInFromCart = false, fromGiftCard = false } = params;
  const wayCode = total > 0 ? payment.wayCode : getWayForZeroTotal(checkout);
  const orderFacts = readOrderFacts(checkout, wayCode);
  if (checkout.isPaymentAwaited && (await sentOrders.followOtherPayment(orderFacts)))
    return { problem: describeEnding({ kind: 'unconfirmed' }, checkout) };
  if (isHybris) paymentEvents.setCheckoutDimensions(checkout, isLoggedInFromCart);
  const network = cardNetwork(getStep().typedBin) ?? '';
  paymentEvents.payPressed(checkout, { wayCode, network, fromGiftCard });
  const means = await collectCardOrApplePay(getStep(), checkout, wayCode);
  const { requestFields, secrets, newCard, ...incompleteOrder } = means;
  if (!secrets) return incompleteOrder;
  // The basket may have changed while the gateway or payment sheet was open.
  const lateProblem =
    (newCard || secrets.applePay) && (await repriceAndCheckCart(getStep, payment, newCard?.card));
  if (lateProblem) return { newCard, ...lateProblem };
  // A payment that counted as failed may have been confirmed since.
  if (await sentOrders.mayBeOrdered(checkout.ids.cartId)) return { newCard, mayBeOrdered: true };
  const appliedVouchers = cart.appliedVouchersInfo.map(({ voucherCode }) => voucherCode);
  const request = {
    ...orderFacts,
    ownMoney: roundAmount(checkout.orderValue + cart.paymentCost.value - total),
    subscribeNewsLetter,
    appliedVouchers,
    ...requestFields,
  };
  return { newCard, order: { request, secrets } };
}
