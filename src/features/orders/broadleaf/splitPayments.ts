import { sumByKindAndId, type Tender } from '@/features/cart/models/Tender';
import { type Amount, readAmount, sumAmounts } from '@/utils/money';
import { REFUND_TO_WALLET } from '../returns/RefundDestination';
import { wayCodes as M } from '../waysToPay';

/** A payment for a part of an order. */
export interface PaymentRecord {
  type?: string;
  /** Of the way to pay, or of the card's holder. */
  name?: string;
  gatewayType?: string;
  amount?: Amount;
  cardNumber?: string;
}

/** Money that the shopper has at the shop. */
const OWN_MONEY: Partial<Record<string, Tender['kind']>> = {
  [M.STORE_CREDIT]: 'credit',
  [M.GIFT_CARD]: 'giftCard',
  [M.LOYALTY_PAYMENT]: 'points',
  [M.DCN_VOUCHER]: 'creditVoucher',
};

/** Undefined for money from outside. */
const kindOf = ({ type = '', gatewayType }: PaymentRecord): Tender['kind'] | undefined =>
  gatewayType === REFUND_TO_WALLET ? 'wallet' : OWN_MONEY[type];

/**
 * The shopper's money at the shop, and how the rest was paid; undefined if the order names no payment types. `rest` is
 * missing when no payment has its amount. Points may only be named in the order itself.
 */
export function splitPayments(payments: readonly PaymentRecord[] = [], points?: Amount) {
  if (!payments.some(({ type }) => type)) return undefined;
  const hasPoints = payments.some(({ type }) => type === M.LOYALTY_PAYMENT);
  const allPayments = hasPoints ? payments : [...payments, { type: M.LOYALTY_PAYMENT, amount: points }];
  const tenders = allPayments.flatMap((payment): Tender[] => {
    const kind = kindOf(payment);
    const amount = readAmount(payment.amount) ?? 0;
    return kind && amount > 0 ? [{ kind, amount }] : [];
  });
  const otherPayments = payments.filter((payment) => !kindOf(payment));
  const { type, name, cardNumber } = otherPayments[0] ?? {};
  const hasAmounts = payments.some(({ amount }) => readAmount(amount) !== undefined);
  const rest = sumAmounts(otherPayments.map(({ amount }) => amount));
  return {
    tenders: sumByKindAndId(tenders),
    way: { code: type, name },
    cardNumber,
    rest: hasAmounts ? rest : undefined,
  };
}
