import { phoneText } from '@/features/address/book/addressText';
import { CartLine } from '@/features/cart/models/CartLine';
import { Address } from '@/models/Address';
import { amount, flag, list, model, number, one, readModel, text } from '@/models/model';
import { DateUtil } from '@/utils/DateUtil';
import { priceText } from '@/utils/priceText';
import { readEach } from '@/utils/readEach';
import { codeToWords } from '../models/orderState';
import { type LineRecord, listArticles } from '../services/readHybrisOrder';
import { sourceRefundLabel } from '../waysToPay';
import { RefundData } from './RefundData';
import { htmlToText, type ReturnView, STOPPED, segmentsOf, splitAtBold } from './ReturnView';

const REFUNDED = 4;

class ReturnStatus extends model('ReturnStatus', {
  returnStage: number(),
  returnStatusMessage: text(),
  returnPromiseMessage: text(),
  returnDiscriptionMessage: text(),
  returnDescriptionShortMessage: text(),
  returnDescriptionDetailsMessage: text(),
}) {}

class ReturnDetails extends model('ReturnDetails', {
  cancelEligible: flag(true),
  entries: list(() => CartLine),
  refundData: one(() => RefundData).orNothing(),
  refundSubTotal: amount(),
  refundProcessedDate: text(),
  returnStatusAndMessage: one(() => ReturnStatus),
  returnPickupAddresses: one(() => Address),
  rma: text(),
  trackingID: text(),
}) {}

const itemOf = (entry: CartLine): ReturnView['items'][number] => ({
  key: `${entry.entryNumber}/${entry.productCode}`,
  line: entry,
  price: entry.totalPrice ? priceText(entry.price.price) : '',
});

/** Hybris reports a failed pickup only in words, in the app's language. */
const isFailed = ({ returnStatusMessage: words }: ReturnStatus): boolean =>
  /fail|\bnot[ _](?!yet).*(pick|collect)|تعذّ?ر|فشل/i.test(words);

function noteOf(status: ReturnStatus): ReturnView['note'] {
  const {
    returnDiscriptionMessage: message,
    returnDescriptionShortMessage: title,
    returnDescriptionDetailsMessage: more,
  } = status;
  const isHighlighted = isFailed(status);
  if (title && more && !(isHighlighted && message)) return { title, text: htmlToText(more), isHighlighted };
  return { title: '', text: htmlToText(message), isHighlighted };
}

function amountsOf({ refundData: refund, refundSubTotal }: ReturnDetails): ReturnView['amounts'] {
  if (!refund) return [];
  const { pgRefundAmount, pgRefundMode, myCreditAmount, refundVoucherAmount } = refund;
  const rows = [
    ['orderReturnRefund:refundSubtotal', refundSubTotal],
    [sourceRefundLabel(pgRefundMode), pgRefundAmount],
    ['orderReturnRefund:ovantiPayWallet', myCreditAmount],
    ['orderReturnRefund:voucherReturnRefund', refundVoucherAmount],
  ] as const;
  return rows
    .filter(([, value]) => value !== 0)
    .map(([label, value]) => ({ label, amount: priceText(value) }));
}

function viewOf(details: ReturnDetails): ReturnView {
  const { returnStatusAndMessage: status, refundData, returnPickupAddresses: address } = details;
  const { firstName, shortNationalAddress, formattedAddress } = address;
  const stage = status.returnStage;
  const hasFailed = isFailed(status);
  const keptVoucher = refundData?.notRefundedVoucherAmount;
  return {
    rma: details.rma,
    waybill: details.trackingID,
    mayWithdraw: details.cancelEligible && stage < REFUNDED && details.rma !== '',
    promise: splitAtBold(status.returnPromiseMessage),
    segments: hasFailed || stage >= 1 ? segmentsOf(stage, hasFailed) : [],
    status: codeToWords(status.returnStatusMessage),
    hasFailed,
    isStopped: stage === STOPPED,
    note: noteOf(status),
    items: details.entries.map(itemOf),
    amounts: amountsOf(details),
    total: refundData?.totalRefundAmount ? priceText(refundData.totalRefundAmount) : '',
    refundedOn: DateUtil.dayMonthYear(details.refundProcessedDate) || details.refundProcessedDate,
    keptAmounts: keptVoucher
      ? [{ label: 'orderReturnRefund:nonRefundPromotionVoucher', amount: priceText(keptVoucher) }]
      : [],
    address: formattedAddress
      ? [firstName, shortNationalAddress, formattedAddress, phoneText(address)].filter(Boolean)
      : [],
  };
}

interface Answer {
  returnDetails?: { entries?: LineRecord[] }[];
}

/** Reads the returns of an order. The state of a line comes from its return. */
export function readReturns(json: object): ReturnView[] {
  const { returnDetails = [] } = json as Answer;
  return readEach(returnDetails, ({ entries, ...details }) => {
    const lines = listArticles(entries).map(({ status: _, ...line }) => line);
    return viewOf(readModel(ReturnDetails, { ...details, entries: lines }));
  });
}
