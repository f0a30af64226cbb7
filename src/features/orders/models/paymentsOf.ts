import { tendersOf } from '@/features/cart/models/tenders';
import { I18nService } from '@/i18n/I18nService';
import { roundAmount } from '@/utils/money';
import { cardNetwork } from '../cardNetwork';
import { isCardMode, paymentModes, wayName } from '../waysToPay';
import type { Order } from './Order';

interface Payment {
  name: string;
  amount: number;
  /** Name of the picture: a card's network, or a way to pay. */
  sign: string;
}

const PURSES = {
  giftCard: 'myAccount:paidByGiftCard',
  wallet: 'ovantiPayWallet:ovantiPay',
  credit: 'checkOut:checkoutCredit',
  points: 'myAccount:paidByPoints',
  creditVoucher: 'checkOut:storeVoucher',
} as const;

const SIGNS = {
  giftCard: paymentModes.GIFT_CARD,
  wallet: 'ovanti',
  credit: paymentModes.STORE_CREDIT,
  points: 'ovanti',
  creditVoucher: paymentModes.DCN_VOUCHER,
} as const;

function nameOfMode(code = '', card = ''): string {
  if (isCardMode(code)) {
    return card
      ? I18nService.t('checkOut:endingIn', { card: `\u2066${card.slice(-4)}\u2069` })
      : I18nService.t('myAccount:paidByCard');
  }
  if (code === paymentModes.COD) return I18nService.t('myAccount:paidInCash');
  return wayName(code) || I18nService.t('myAccount:paidOtherwise');
}

/**
 * Payments of an order, the shopper's wallet, points and gift cards first. Codes lower the price and are no payments.
 */
export function paymentsOf(order: Order): Payment[] {
  const purses = (order.paidWith ?? tendersOf(order)).flatMap(({ kind, amount }) =>
    kind === 'voucher' ? [] : [{ name: I18nService.t(PURSES[kind]), amount, sign: SIGNS[kind] }],
  );
  const left = order.totalPrice.value;
  if (left <= 0) return purses;
  const { code = '' } = order.paymentMode ?? {};
  const { cardNumber: card } = order.paymentInfo ?? {};
  const sign = (isCardMode(code) && card && cardNetwork(card)) || code;
  return [...purses, { name: nameOfMode(code, card), amount: left, sign }];
}

/** Full cost of an order. The back ends' own total is only the rest that was left to pay. */
export const costOf = (order: Order): number =>
  roundAmount(paymentsOf(order).reduce((sum, { amount }) => sum + amount, 0));
