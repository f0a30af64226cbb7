import { ConfigHelper } from '@/config/ConfigHelper';
import { phoneText } from '@/features/address/book/addressText';
import { wordList } from '@/i18n/wordList';
import { readAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import { removeHtmlTags } from '@/utils/removeHtmlTags';
import { failedSegments, type ReturnView, segmentsUpTo, splitAtBold, stoppedSegments } from './ReturnView';

type Texts<Names extends string> = Partial<Record<Names, string>>;

interface Product
  extends Texts<
    'fulfillmentItemId' | 'productId' | 'skuId' | 'imageUrl' | 'productName' | 'colour' | 'size' | 'price'
  > {
  quantity?: number;
}

interface Details
  extends Texts<
    | 'stageCode'
    | 'statusKey'
    | 'shortMessage'
    | 'awb'
    | 'deliveryEstimateMessage'
    | 'ovantiWalletAmount'
    | 'voucherAmount'
    | 'refundTotal'
    | 'pgRefundAmount'
    | 'refundSubtotal'
    | 'nonRefundVoucherAmount'
    | 'codNonRefundAmount'
  > {
  productDetails?: Product[];
  address?: Texts<
    | 'fullName'
    | 'addressLine1'
    | 'addressLine2'
    | 'country'
    | 'city'
    | 'phonePrimaryCountryCode'
    | 'phonePrimaryNumber'
  >;
}

interface ReturnRecord {
  id?: string;
  internalAttributes?: Details;
  address?: Texts<'shortNationalAddress' | 'postalCodeCustom'>;
  shippingCharges?: { amount?: number };
}

const STOPPED = 5;
const FAILED = 6;

/** The back end sends amounts as English text. */
const amountText = (text = ''): string => (readAmount(text) === undefined ? text : priceText(text));

const isPositive = (text?: string): boolean => (readAmount(text) ?? 0) > 0;

function noteOf(stage: number, message = ''): ReturnView['note'] {
  if (stage === STOPPED || stage === FAILED)
    return { title: '', text: removeHtmlTags(message), isHighlighted: true };
  const [title, text = ''] = message.split(message.includes('<br>') ? '<br>' : '<b>').map(removeHtmlTags);
  return { title, text, isHighlighted: false };
}

function amountsOf(details: Details, { shippingCharges }: ReturnRecord): ReturnView['amounts'] {
  const { refundSubtotal, ovantiWalletAmount, pgRefundAmount, voucherAmount } = details;
  const { amount: shipping = 0 } = shippingCharges ?? {};
  const rows: [ReturnView['amounts'][number]['label'], string | undefined, boolean][] = [
    ['orderReturnRefund:refundSubtotal', refundSubtotal, isPositive(refundSubtotal)],
    ['orderReturnRefund:shippingCharge', String(shipping), shipping > 0],
    ['orderReturnRefund:ovantiPayWallet', ovantiWalletAmount, Boolean(ovantiWalletAmount)],
    ['checkOut:sourceRefund', pgRefundAmount, isPositive(pgRefundAmount)],
    ['orderReturnRefund:voucherReturnRefund', voucherAmount, Boolean(voucherAmount)],
  ];
  return rows.flatMap(([label, amount = '', isDue]) =>
    isDue ? [{ label, amount: amountText(amount) }] : [],
  );
}

/** The cash fee, else the part that a voucher had paid. */
function keptAmountsOf(details: Details): ReturnView['keptAmounts'] {
  const { codNonRefundAmount: fee, nonRefundVoucherAmount: voucher } = details;
  if (isPositive(fee)) return [{ label: 'orderReturnRefund:cashAmount', amount: amountText(fee) }];
  return isPositive(voucher)
    ? [{ label: 'orderReturnRefund:nonRefundPromotionVoucher', amount: amountText(voucher) }]
    : [];
}

function addressOf({ address }: Details, { address: national }: ReturnRecord): string[] {
  if (!address) return [];
  const { fullName = '', addressLine1, addressLine2, country, city, phonePrimaryNumber: phone } = address;
  const hasNational = ConfigHelper.isSNAFieldsEnabled();
  return [
    fullName,
    hasNational ? (national?.shortNationalAddress ?? '') : '',
    wordList([addressLine1, addressLine2, country, city]),
    hasNational ? (national?.postalCodeCustom ?? '') : '',
    phone ? phoneText({ phoneNumber: `${address.phonePrimaryCountryCode ?? ''}${phone}` }) : '',
  ].filter(Boolean);
}

const itemOf = (product: Product, at: number): ReturnView['items'][number] => ({
  key: product.fulfillmentItemId ?? String(at),
  name: product.productName ?? '',
  picture: product.imageUrl ?? '',
  colour: product.colour ?? '',
  size: product.size ?? '',
  quantity: product.quantity ?? 1,
  code: product.productId ?? '',
  sku: product.skuId,
  price: amountText(product.price),
});

function viewOf(record: ReturnRecord): ReturnView {
  const details = record.internalAttributes ?? {};
  const stage = Number(details.stageCode) || 0;
  return {
    rma: record.id ?? '',
    waybill: details.awb ?? '',
    mayWithdraw: ConfigHelper.isEnabledCancelReturn() && stage < 3 && Boolean(record.id),
    promise: splitAtBold(details.deliveryEstimateMessage),
    segments:
      stage === STOPPED ? stoppedSegments() : stage === FAILED ? failedSegments() : segmentsUpTo(stage),
    status: details.statusKey ?? '',
    hasFailed: stage === FAILED,
    isStopped: stage === STOPPED,
    note: noteOf(stage, details.shortMessage),
    items: (details.productDetails ?? []).map(itemOf),
    amounts: amountsOf(details, record),
    total: amountText(details.refundTotal),
    refundedOn: '',
    keptAmounts: keptAmountsOf(details),
    address: addressOf(details, record),
  };
}

/** The returns of an order, as this back end tells them. */
export const readReturns = (json: { records?: unknown }): ReturnView[] =>
  Array.isArray(json.records) ? (json.records as ReturnRecord[]).map(viewOf) : [];
