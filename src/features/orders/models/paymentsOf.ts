import { deductionRow } from '@/features/cart/models/summaryRows';
import { sumByKind, type Tender } from '@/features/cart/models/Tender';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { currencyDecimals, sumAmounts } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import { cardNetwork } from '../cardNetwork';
import { isCardWay, isCashWay, wayCodes, wayName } from '../waysToPay';
import type { Order } from './Order';
import { shipmentsOfOrder } from './shipmentsOfOrder';
import { isWhollyCancelled } from './statusGroups';

interface Payment {
  name: string;
  /** Missing when nobody can tell. */
  amount?: number;
  /** Name of the picture: a card's network, or a way to pay. */
  picture: string;
}

const OWN_MONEY: Record<Exclude<Tender['kind'], 'voucher'>, [name: TextKey, picture: string]> = {
  giftCard: ['myAccount:paidByGiftCard', wayCodes.GIFT_CARD],
  wallet: ['ovantiPayWallet:ovantiPay', 'ovanti'],
  credit: ['checkOut:checkoutCredit', wayCodes.STORE_CREDIT],
  points: ['myAccount:paidByPoints', 'ovanti'],
  creditVoucher: ['checkOut:storeVoucher', wayCodes.GIFT_CARD],
};

/** Ways to pay that are networks of local debit cards. */
const LOCAL_CARDS: readonly string[] = [wayCodes.OMANNET, 'OMAN_NET', 'MADA'];

function nameOfPayment({ code = '', name = '' }: NonNullable<Order['paymentMode']>, card = ''): string {
  const isCard = isCardWay(code);
  const [lastDigits] = /\d{4}$/.exec(card) ?? [];
  if (lastDigits && (isCard || LOCAL_CARDS.includes(code)))
    return I18nService.t('checkOut:endingIn', { card: `\u2066${lastDigits}\u2069` });
  if (isCard) return I18nService.t('myAccount:paidByCard');
  if (isCashWay(code)) return I18nService.t('myAccount:paidInCash');
  return wayName(code) || name || I18nService.t('myAccount:paidOtherwise');
}

/** The shopper's wallet, points and gift cards, each kind once. Discount codes lower the price and are no payments. */
const ownMoneyOf = (order: Order): Required<Payment>[] =>
  sumByKind(order.paidWith ?? getTendersAndCodes(order)).flatMap(({ kind, amount }) => {
    if (kind === 'voucher') return [];
    const [name, picture] = OWN_MONEY[kind];
    return [{ name: I18nService.t(name), amount, picture }];
  });

/** Back ends round each amount, so sums may differ by a few of the smallest coins. */
const areEqual = (one: number, other: number): boolean =>
  Math.abs(sumAmounts([one, -other])) <= 5 / 10 ** currencyDecimals();

const sumNamedMoney = (order: Order): number => sumAmounts(ownMoneyOf(order).map(({ amount }) => amount));

const sumRows = (order: Order): number => sumAmounts(order.costRows.map(({ amount }) => amount));

/** What is left after the shopper's own money. Some shops' total is that rest, others' is the full cost. */
function restOf(order: Order): number {
  const { value } = order.totalPrice;
  return areEqual(sumRows(order), value) ? Math.max(0, sumAmounts([value, -sumNamedMoney(order)])) : value;
}

/** The order's own payments come first, because another phone may have changed the cart before the order. */
const sumPayments = (order: Order): number =>
  sumAmounts([sumNamedMoney(order) || (order.ownMoney ?? 0), restOf(order)]);

/** False when the rows don't add up to the cost: the app can't read one of the order's discounts or payments. */
export const isCostExplained = (order: Order): boolean => areEqual(sumRows(order), sumPayments(order));

/** Hybris may leave out gift cards and discounts, the others name every payment. */
const isCostReadable = (order: Order): boolean =>
  !(isHybris || order.source === 'hybris') || isCostExplained(order);

/** Full cost of an order when it was placed, however it was paid. Undefined when nobody can tell. */
export const costOf = (order: Order): number | undefined =>
  order.ownMoney !== undefined || isCostReadable(order) ? sumPayments(order) : order.listedCost;

/**
 * What cancelled pieces take off the cash to pay on delivery. Fees are only dropped when the whole order is cancelled.
 * Undefined when a discount of those pieces can't be read.
 */
function cancelledCashOf(order: Order): number | undefined {
  const { paymentMode, cancelledAmount } = order;
  if (!isCashWay(paymentMode?.code)) return 0;
  if (isWhollyCancelled(shipmentsOfOrder(order))) return restOf(order);
  // Gift cards and the like may have paid for a part of those pieces.
  return cancelledAmount === 0 || isCostReadable(order)
    ? Math.min(cancelledAmount, restOf(order))
    : undefined;
}

/** Payments of an order, the shopper's own money first. */
export function paymentsOf(order: Order): Payment[] {
  if (order.hasPaymentFailed) return [];
  const ownMoney = ownMoneyOf(order);
  const { paymentMode = {} } = order;
  const { code = '', name = '' } = paymentMode;
  const cancelledCash = cancelledCashOf(order);
  const amount = cancelledCash === undefined ? undefined : sumAmounts([restOf(order), -cancelledCash]);
  // The oldest orders don't say how they were paid.
  if (amount === 0 || !(code || name)) return ownMoney;
  const { cardNumber: card } = order.paymentInfo ?? {};
  const picture = (isCardWay(code) && card && cardNetwork(card)) || code;
  const payment = { name: nameOfPayment(paymentMode, card), picture };
  return [...ownMoney, order.isPaymentPending ? payment : { ...payment, amount }];
}

/**
 * What the shopper has paid for an order, or will at the door, and the rows that add up to it; the whole cost if that is
 * nothing. There are no rows if one can't be read, and nothing at all when nobody can tell the total.
 */
export function summaryOf(order: Order) {
  const [cost, cancelledCash] = [costOf(order), cancelledCashOf(order)];
  if (cost === undefined || cancelledCash === undefined) return undefined;
  const total = sumAmounts([cost, -cancelledCash]) || cost;
  const cancelledRow = deductionRow('myAccount:cancelledItems', cancelledCash);
  const rows = total === cost ? order.costRows : [...order.costRows, cancelledRow];
  return { rows: isCostExplained(order) ? rows : [], total };
}

/** The total of an order. Empty when nobody can tell. */
export function paidText(order: Order): string {
  const { total = 0 } = summaryOf(order) ?? {};
  return total > 0 ? priceText(total) : '';
}
