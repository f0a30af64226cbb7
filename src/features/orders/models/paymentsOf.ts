import { tendersOf } from '@/features/cart/models/tenders';
import { I18nService } from '@/i18n/I18nService';
import { roundAmount } from '@/utils/money';
import { paymentModeTitle } from '../payment/modeTexts';
import { isCardMode, paymentModes } from '../payment/paymentModes';
import type { Order } from './Order';

interface Payment {
  name: string;
  amount: number;
}

const PURSES = {
  giftCard: 'myAccount:paidByGiftCard',
  wallet: 'ovantiPayWallet:ovantiPay',
  credit: 'checkOut:checkoutCredit',
  points: 'myAccount:paidByPoints',
} as const;

function nameOfMode(code = ''): string {
  if (isCardMode(code)) return I18nService.t('myAccount:paidByCard');
  if (code === paymentModes.COD) return I18nService.t('myAccount:paidInCash');
  return paymentModeTitle(code) || I18nService.t('myAccount:paidOtherwise');
}

/** Who paid how much of an order: the shopper's own money first. Codes have lowered the price, and pay nothing. */
export function paymentsOf(order: Order): Payment[] {
  const purses = (order.paidWith ?? tendersOf(order)).flatMap(({ kind, amount }) =>
    kind === 'voucher' ? [] : [{ name: I18nService.t(PURSES[kind]), amount }],
  );
  const left = order.totalPrice.value;
  return left > 0 ? [...purses, { name: nameOfMode(order.paymentMode?.code), amount: left }] : purses;
}

/** What an order cost; the back ends' own total is only what was left to pay. */
export const costOf = (order: Order): number =>
  roundAmount(paymentsOf(order).reduce((sum, { amount }) => sum + amount, 0));
