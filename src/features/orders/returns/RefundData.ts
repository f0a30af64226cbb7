import type { TextKey } from '@/i18n/TextKey';
import { list, model, one, text } from '@/models/model';
import { Price } from '@/models/Price';
import { refundLabel } from '../waysToPay';

class VoucherDetail extends model('VoucherDetail', { value: one(() => Price) }) {}

/** Destinations of a refund, and the amounts that were kept. */
export class RefundData extends model('RefundData', {
  pgRefundMode: text(),
  pgRefundAmount: one(() => Price),
  totalRefundAmount: one(() => Price),
  myCreditAmount: one(() => Price),
  refundVoucherAmount: one(() => Price),
  voucherDetails: list(() => VoucherDetail),
  notRefundedVoucherAmount: one(() => Price),
  codNonRefundAmount: one(() => Price),
  chargedDelivery: one(() => Price),
  giftVoucherDeduction: one(() => Price),
  cashRefundAmount: one(() => Price),
  totalLoyaltyReversalAmount: one(() => Price),
}) {
  /** True if money was refunded, or the shop keeps the fee for paying in cash. */
  get hasAmounts(): boolean {
    return this.totalRefundAmount.value !== 0 || this.codNonRefundAmount.value !== 0;
  }
}

/** One line for each part of a refund; none at all if its destination is unknown. */
export function refundLines(refund: RefundData): { label: TextKey; amount: number }[] {
  const { pgRefundMode: mode } = refund;
  const label =
    refundLabel(mode) || (mode.startsWith('TAMARA') ? 'orderReturnRefund:toYourTamaraAccount' : '');
  const sourceRefund = refund.pgRefundAmount.value;
  if (sourceRefund > 0 && !label) return [];
  const voucher = refund.refundVoucherAmount.value || (refund.voucherDetails[0]?.value.value ?? 0);
  const lines: [TextKey | '', number][] = [
    [label, sourceRefund],
    ['orderReturnRefund:voucherReturnRefund', voucher],
    ['orderReturnRefund:voucherKept', refund.notRefundedVoucherAmount.value],
    ['orderReturnRefund:cashFeeKept', refund.codNonRefundAmount.value],
    ['orderReturnRefund:deliveryKept', refund.chargedDelivery.value],
    ['orderReturnRefund:giftVoucherKept', refund.giftVoucherDeduction.value],
    ['orderReturnRefund:ovantiPayWallet', refund.myCreditAmount.value],
    ['orderReturnRefund:inCash', refund.cashRefundAmount.value],
    ['orderReturnRefund:pointsTakenBack', refund.totalLoyaltyReversalAmount.value],
  ];
  return lines.flatMap(([name, amount]) => (name && amount > 0 ? [{ label: name, amount }] : []));
}
