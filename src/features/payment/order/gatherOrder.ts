import type { RefObject } from 'react';
import { reasonOf } from '@/features/cart/services/reasonOf';
import { isRefused } from '@/features/cart/services/unansweredAdds';
import { waitForCartChanges } from '@/features/cart/services/waitForCartChanges';
import { cardNetwork } from '@/features/orders/cardNetwork';
import { DELIVERY_CHANGED } from '@/features/orders/paymentFailures';
import { isCardWay, wayCodes } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { cardNumber } from '@/utils/cardNumber';
import type { AddCardFormHandle } from '../card/AddCardForm';
import type { useConsent } from '../card/useConsent';
import type { Checkout } from '../checkout/Checkout';
import { CheckoutService } from '../checkout/CheckoutService';
import type { PaymentWay, TokenisedCard, TypedCard } from '../checkout/CheckoutServiceTypes';
import { isOpenWay, type Payment } from '../checkout/usePayment';
import type { PaymentParams } from '../PaymentParams';
import { paymentEvents } from '../paymentEvents';
import { payByPhone } from '../ways/payByPhone';
import type { usePlans } from '../ways/usePlans';
import { coveringWay } from './coveringWay';
import { changedBasket, changedPlan, failureText, type Problem } from './failureText';
import type { OrderSecrets, PlaceOrderRequest } from './PlaceOrderServiceTypes';

/** A missing input. The screen marks it in its place. */
export type Missing = 'consent' | 'cvv' | 'way' | undefined;

/** State and functions of the payment step. */
export interface Step {
  navigation: AppNavigation;
  payment: Payment;
  form: RefObject<AddCardFormHandle | null>;
  tokenise: (card: TypedCard) => Promise<TokenisedCard | undefined>;
  consent: ReturnType<typeof useConsent>;
  /** Security code of the saved card. */
  cvv: string;
  /** First digits of the card that is being typed. */
  typedBin: string;
  /** Monthly plans for paying back the card's bank. */
  plans: ReturnType<typeof usePlans>;
  subscribeNewsLetter: boolean;
  params: Partial<PaymentParams>;
}

/** A complete order, or the reason why it is incomplete; empty when the shopper has changed their mind. */
export interface Gathered {
  order?: { wish: PlaceOrderRequest; secrets: OrderSecrets };
  missing?: Missing;
  problem?: Problem;
  /** Code of a problem that is mended on another page. */
  code?: string;
  /** The card that was typed for this order, as its gateway answered it. A retry can use it. */
  typed?: TokenisedCard;
}

interface Means extends Omit<Gathered, 'order'> {
  wish?: Partial<PlaceOrderRequest>;
  secrets?: OrderSecrets;
}

const emiOf = ({ emi }: TypedCard): Partial<PlaceOrderRequest> =>
  emi ? { bankName: emi.bank, qrtInstallmentInfoData: { planCode: emi.plan } } : {};

/** The card that pays, with its code. A new one goes to the gateway first. */
async function cardOf({ payment, form, tokenise, cvv }: Step): Promise<Means> {
  if (payment.isTyping) {
    const typed = await form.current?.submit();
    if (!typed) return { missing: 'way' };
    const tokenised = await tokenise(typed);
    if (!tokenised) return {};
    return {
      typed: tokenised,
      wish: emiOf(typed),
      secrets: { card: tokenised.card, cvv: typed.cvv, typedCard: tokenised.record },
    };
  }
  const { card } = payment;
  if (!card || card.isExpired) return { missing: 'way' };
  const needed = card.network === 'amex' ? 4 : cardNumber.cvvLengthOf(card.number);
  if (!card.isCodeTaken && cvv.length !== needed) return { missing: 'cvv' };
  return { secrets: { card, cvv, typedCard: payment.recordOf(card.id) } };
}

async function meansOf(step: Step, checkout: Checkout, wayCode: string): Promise<Means> {
  if (checkout.total <= 0) return { secrets: {} };
  if (wayCode === wayCodes.APPLEPAY) {
    const applePay = await payByPhone(checkout);
    return applePay ? { secrets: { applePay } } : {};
  }
  if (!isCardWay(wayCode) && wayCode !== wayCodes.EMI) return { secrets: {} };
  const { plan, isPlanOver, choosePlan } = step.plans;
  if (isPlanOver) {
    // The next press pays as the step then shows it.
    choosePlan('');
    return { problem: changedPlan() };
  }
  const card = await cardOf(step);
  if (!card.secrets || !plan || card.wish?.qrtInstallmentInfoData) return card;
  const qrtInstallmentInfoData = { planCode: plan.code, numberOfInstallments: plan.months };
  return { ...card, wish: { ...card.wish, qrtInstallmentInfoData } };
}

/**
 * Reloads the cart, and prices it for this way to pay if another phone has chosen another one. False when that failed;
 * a refusal counts as read, because the order will show it.
 */
async function readAgain(now: () => Step, way?: PaymentWay): Promise<boolean> {
  try {
    await CheckoutService.lookAgain();
    const checkout = now().payment.now();
    const isOpen = way && checkout && checkout.total > 0 && isOpenWay(checkout, way.wayCode);
    if (isOpen && !CheckoutService.isChosen(way))
      await CheckoutService.choose(way, () => !now().payment.isChanging);
    return true;
  } catch (error) {
    return isRefused(error);
  }
}

/** True when the cart has another delivery time than the shopper chose. An unknown one doesn't stop the order. */
async function isRebooked({ slotId }: Partial<PaymentParams>): Promise<boolean> {
  const booked = slotId ? await CheckoutService.bookedSlot().catch(() => undefined) : undefined;
  return booked !== undefined && booked !== slotId;
}

/**
 * Checks the basket again before it is paid. Returns the obstacle; undefined when all is as the shopper saw it when
 * pressing. `card` is the one that was typed for this order.
 */
async function obstacleTo(
  now: () => Step,
  { wayCode, card: saved, isTyping, checkout: seen }: Payment,
  card = saved,
): Promise<Gathered | undefined> {
  const isRead = await readAgain(now, isTyping && !card ? undefined : { wayCode, card });
  const isAtOtherTime = isRead && (await isRebooked(now().params));
  const { payment } = now();
  const checkout = payment.now();
  if (!isRead) return { problem: failureText('', checkout) };
  // Something else was chosen meanwhile, so the press doesn't count.
  if (!checkout || payment.isChanging) return {};
  const { total, cart, isPlaceMissing } = checkout;
  if (cart.entries.length === 0) return { code: 'cart.entries.missing' };
  if (payment.hasOtherDestination() || isAtOtherTime || isPlaceMissing) return { code: DELIVERY_CHANGED };
  const isAsSeen = total === seen?.total && payment.wayCode === wayCode && payment.card?.id === saved?.id;
  if (!isAsSeen) return { problem: changedBasket() };
  // The way may have been closed to this shopper after it was chosen.
  if (total <= 0 || isOpenWay(checkout, wayCode)) return undefined;
  const { t } = I18nService;
  return { problem: { title: t('checkOut:currentlyUnavailable'), description: t('checkOut:tryOtherWay') } };
}

function report({ payment, typedBin, params }: Step, checkout: Checkout, wayCode: string): void {
  if (isHybris) paymentEvents.described(checkout, params.isLoggedInFromCart ?? false);
  else {
    const network = payment.isTyping ? (cardNetwork(typedBin) ?? '') : '';
    paymentEvents.payNow(checkout, payment.wayCode, network);
  }
  paymentEvents.payPressed(checkout, wayCode, params.fromGiftCard ?? false);
}

/**
 * Collects everything for an order after the press of the button. `payment` is what the shopper saw then, and `now`
 * returns the step's present state.
 */
export async function gatherOrder(payment: Payment, now: () => Step): Promise<Gathered> {
  const { subscribeNewsLetter, consent } = now();
  if (!consent.isGiven) return { missing: 'consent' };
  await waitForCartChanges();
  const obstacle = await obstacleTo(now, payment);
  if (obstacle) return obstacle;
  const checkout = payment.now()!;
  const { ids, total, cart } = checkout;
  const wayCode = total > 0 ? payment.wayCode : coveringWay(checkout);
  report(now(), checkout, wayCode);
  try {
    const { wish, secrets, typed, ...why } = await meansOf(now(), checkout, wayCode);
    if (!secrets) return why;
    // The basket may have changed while the gateway or payment sheet was open.
    const changed = (typed || secrets.applePay) && (await obstacleTo(now, payment, typed?.card));
    if (changed) return { typed, ...changed };
    const appliedVouchers = cart.appliedVouchersInfo.map(({ voucherCode }) => voucherCode);
    const request = { ...ids, total, paymentMode: wayCode, subscribeNewsLetter, appliedVouchers, ...wish };
    return { typed, order: { wish: request, secrets } };
  } catch (error) {
    return {
      problem: {
        title: I18nService.t('checkOut:paymentFailed'),
        description: reasonOf(error, 'checkOut:tryOtherWay'),
      },
    };
  }
}
