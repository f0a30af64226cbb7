/*
 * Holds the amounts of a refund and turns them into labelled lines for display. `hasAmounts` looks
 * at two of the amounts, while `refundLines` goes through each destination and each amount kept,
 * in a fixed order.
 */
import type { TextKey } from '@/i18n/TextKey';
import { amount, list, model, text } from '@/models/model';
import { sourceRefundLabel } from '../waysToPay';

class VoucherDetail extends model('VoucherDetail', { value: amount() }) {}

/** Destinations of a refund, and the amounts that were kept. */
export class RefundData extends model('RefundData', {
  pgRefundMode: text(),
  pgRefundAmount: amount(),
  totalRefundAmount: amount(),
  myCreditAmount: amount(),
  refundVoucherAmount: amount(),
  voucherDetails: list(() => VoucherDetail),
  notRefundedVoucherAmount: amount(),
  codNonRefundAmount: amount(),
  chargedDelivery: amount(),
  giftVoucherDeduction: amount(),
  cashRefundAmount: amount(),
  totalLoyaltyReversalAmount: amount(),
}) {
  /** True if money was refunded, or the shop keeps the fee for paying in cash. */
  get hasAmounts(): boolean {
    // The kept fee counts by itself: a total of 0 with a fee of 10 still gives true.
    return this.totalRefundAmount !== 0 || this.codNonRefundAmount !== 0;
  }
}

/** One line for each part of a refund. */
export function refundLines(refund: RefundData): { label: TextKey; amount: number }[] {
  // The order here is the order on the page. The first voucher's value stands in where the voucher
  // amount is 0, and is undefined without vouchers.
  const lines: [label: TextKey, amount: number][] = [
    [sourceRefundLabel(refund.pgRefundMode), refund.pgRefundAmount],
    ['orderReturnRefund:voucherReturnRefund', refund.refundVoucherAmount || refund.voucherDetails[0]?.value],
    ['orderReturnRefund:voucherKept', refund.notRefundedVoucherAmount],
    ['orderReturnRefund:cashFeeKept', refund.codNonRefundAmount],
    ['orderReturnRefund:deliveryKept', refund.chargedDelivery],
    ['orderReturnRefund:giftVoucherKept', refund.giftVoucherDeduction],
    ['orderReturnRefund:ovantiPayWallet', refund.myCreditAmount],
    ['orderReturnRefund:inCash', refund.cashRefundAmount],
    ['orderReturnRefund:pointsTakenBack', refund.totalLoyaltyReversalAmount],
  ];
  // Drops amounts of 0, and undefined too, as comparing it with 0 gives false. With 80 to the
  // card, 10 kept for cash and the rest 0, two lines remain.
  return lines.filter(([, value]) => value > 0).map(([label, value]) => ({ label, amount: value }));
}
