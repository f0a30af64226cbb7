import { sumByKind, type Tender } from '@/features/cart/models/Tender';
import { tendersOf } from '@/features/cart/models/tenders';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { readAmount, roundAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import { cardNetwork } from '../cardNetwork';
import { isCardWay, wayCodes, wayName } from '../waysToPay';
import type { Order } from './Order';
import { shipmentsOfOrder } from './shipmentsOfOrder';
import { isWhollyCancelled } from './statusGroups';

interface Payment {
  name: string;
  /** Missing when nobody can tell. */
  amount?: number;
  /** Name of the picture: a card's network, or a way to pay. */
  sign: string;
}

const OWN_MONEY: Record<Exclude<Tender['kind'], 'voucher'>, TextKey> = {
  giftCard: 'myAccount:paidByGiftCard',
  wallet: 'ovantiPayWallet:ovantiPay',
  credit: 'checkOut:checkoutCredit',
  points: 'myAccount:paidByPoints',
  creditVoucher: 'checkOut:storeVoucher',
};

const SIGNS = {
  giftCard: wayCodes.GIFT_CARD,
  wallet: 'ovanti',
  credit: wayCodes.STORE_CREDIT,
  points: 'ovanti',
  creditVoucher: wayCodes.DCN_VOUCHER,
} as const;

function nameOfPayment(code = '', card = ''): string {
  if (isCardWay(code)) {
    return card
      ? I18nService.t('checkOut:endingIn', { card: `\u2066${card.slice(-4)}\u2069` })
      : I18nService.t('myAccount:paidByCard');
  }
  if (code === wayCodes.COD) return I18nService.t('myAccount:paidInCash');
  // The oldest orders don't say how they are paid.
  return wayName(code) || I18nService.t(code ? 'myAccount:paidOtherwise' : 'myAccount:paymentDetails');
}

/** The shopper's wallet, points and gift cards, each kind once. Discount codes lower the price and are no payments. */
const ownMoneyOf = (order: Order): Required<Payment>[] =>
  sumByKind(order.paidWith ?? tendersOf(order)).flatMap(({ kind, amount }) =>
    kind === 'voucher' ? [] : [{ name: I18nService.t(OWN_MONEY[kind]), amount, sign: SIGNS[kind] }],
  );

const sumOf = (amounts: readonly number[]): number =>
  roundAmount(amounts.reduce((sum, amount) => sum + amount, 0));

/** Full cost of an order when it was placed. The back ends' own total is only the rest that was left to pay. */
export const costOf = (order: Order): number =>
  sumOf([...ownMoneyOf(order).map(({ amount }) => amount), order.totalPrice.value]);

/** Back ends round each amount. */
const ROUNDING = 0.05;

/** False when the rows don't add up to the cost, because the order has a discount or payment that the app can't read. */
export const isCostExplained = (order: Order): boolean =>
  Math.abs(sumOf(order.costRows.map(({ value }) => readAmount(value) ?? 0)) - costOf(order)) <= ROUNDING;

/**
 * The rest to pay in cash. Fees are only dropped when the whole order is cancelled. Hybris doesn't say what cancelled
 * pieces cost after discounts: if some of those can't be read, nobody can tell the rest.
 */
function cashDueOf(order: Order): number | undefined {
  const { totalPrice, cancelledAmount, source } = order;
  if (isWhollyCancelled(shipmentsOfOrder(order))) return 0;
  const isEstimated = cancelledAmount > 0 && (isHybris || source === 'hybris');
  return isEstimated && !isCostExplained(order) ? undefined : roundAmount(totalPrice.value - cancelledAmount);
}

/** Payments of an order, the shopper's own money first. */
export function paymentsOf(order: Order): Payment[] {
  const ownMoney = ownMoneyOf(order);
  const { code = '' } = order.paymentMode ?? {};
  const restAmount = code === wayCodes.COD ? cashDueOf(order) : order.totalPrice.value;
  if (restAmount !== undefined && restAmount <= 0) return ownMoney;
  const { cardNumber: card } = order.paymentInfo ?? {};
  const sign = (isCardWay(code) && card && cardNetwork(card)) || code;
  return [...ownMoney, { name: nameOfPayment(code, card), amount: restAmount, sign }];
}

/** What the shopper has paid for an order, or will at the door; empty for nothing, and when nobody can tell. */
export function paidText(order: Order): string {
  const paid = sumOf(paymentsOf(order).map(({ amount = Number.NaN }) => amount));
  return paid > 0 ? priceText(paid) : '';
}
