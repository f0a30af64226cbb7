/*
 * Turns Broadleaf's return records into the ReturnView objects that the app shows. Each record is
 * first read into the model classes, then viewOf builds the view with one helper each for note,
 * amounts, kept amounts, address and articles. The stage code steers much of it: progress, note,
 * failed and stopped marks, and whether a withdrawal is offered. Money arrives as text and is
 * formatted only at the end, after the checks on whether a row is due.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { phoneText } from '@/features/address/book/addressText';
import { CartLine } from '@/features/cart/models/CartLine';
import { wordList } from '@/i18n/wordList';
import { amount, list, model, number, one, readModel, text } from '@/models/model';
import { readAmount } from '@/utils/money';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { priceText } from '@/utils/priceText';
import { readEach } from '@/utils/readEach';
import { codeToWords } from '../models/orderState';
import { htmlToText, type ReturnView, STOPPED, segmentsOf, splitAtBold } from './ReturnView';

class Product extends model('Product', {
  fulfillmentItemId: text(),
  productId: text(),
  skuId: text(),
  imageUrl: text(),
  productName: text(),
  colour: text(),
  size: text(),
  quantity: number(1),
  price: text(),
}) {}

class PickUpAddress extends model('PickUpAddress', {
  fullName: text(),
  addressLine1: text(),
  addressLine2: text(),
  country: text(),
  city: text(),
  phonePrimaryCountryCode: text(),
  phonePrimaryNumber: text(),
}) {}

class Details extends model('Details', {
  stageCode: number(),
  statusKey: text(),
  shortMessage: text(),
  awb: text(),
  deliveryEstimateMessage: text(),
  ovantiWalletAmount: text(),
  voucherAmount: text(),
  refundTotal: text(),
  pgRefundAmount: text(),
  refundSubtotal: text(),
  nonRefundVoucherAmount: text(),
  codNonRefundAmount: text(),
  productDetails: list(() => Product),
  address: one(() => PickUpAddress),
}) {}

class NationalAddress extends model('NationalAddress', {
  shortNationalAddress: text(),
  postalCodeCustom: text(),
}) {}

/**
 * Two different addresses meet here: this one holds just the national address fields, while the
 * pick-up address with name, street and phone sits in internalAttributes.
 */
class ReturnRecord extends model('ReturnRecord', {
  id: text(),
  internalAttributes: one(() => Details),
  address: one(() => NationalAddress),
  shippingCharges: amount(),
}) {}

const FAILED = 6;

/** The back end sends amounts as English text. */
const amountText = (text: string): string => (readAmount(text) === undefined ? text : priceText(text));

/**
 * Text that can't be read as an amount counts as 0, so its row is left out.
 */
const isPositive = (text: string): boolean => (readAmount(text) ?? 0) > 0;

/**
 * A stopped or failed return gets its whole message as one highlighted text. At other stages the
 * first line becomes the title and the second the text; further lines are dropped.
 */
function noteOf(stage: number, message: string): ReturnView['note'] {
  if (stage === STOPPED || stage === FAILED)
    return { title: '', text: htmlToText(message), isHighlighted: true };
  // Without a line break, the first bold tag marks where the title ends: "Please wait<b>We call
  // you.</b>" becomes "Please wait<br>We call you.</b>" before htmlToText splits it into lines.
  const twoLines = /<br/i.test(message) ? message : message.replace('<b>', '<br>');
  const [title, text = ''] = htmlToText(twoLines).split('\n');
  return { title, text, isHighlighted: false };
}

function amountsOf(details: Details, { shippingCharges: shipping }: ReturnRecord): ReturnView['amounts'] {
  const { refundSubtotal, ovantiWalletAmount, pgRefundAmount, voucherAmount } = details;
  // The order here is the order on screen. Wallet and voucher rows need only a text, so "0" is
  // still shown, while a subtotal, shipping charge or source refund of 0 is left out.
  const rows: [ReturnView['amounts'][number]['label'], string, boolean][] = [
    ['orderReturnRefund:refundSubtotal', refundSubtotal, isPositive(refundSubtotal)],
    ['orderReturnRefund:shippingCharge', String(shipping), shipping > 0],
    ['orderReturnRefund:ovantiPayWallet', ovantiWalletAmount, Boolean(ovantiWalletAmount)],
    ['checkOut:sourceRefund', pgRefundAmount, isPositive(pgRefundAmount)],
    ['orderReturnRefund:voucherReturnRefund', voucherAmount, Boolean(voucherAmount)],
  ];
  return rows.flatMap(([label, amount, isDue]) => (isDue ? [{ label, amount: amountText(amount) }] : []));
}

/** The cash fee, else the part that a voucher had paid. */
function keptAmountsOf(details: Details): ReturnView['keptAmounts'] {
  // With a fee of "10" and a voucher part of "5", only the cash row comes back. If neither is
  // above 0, the list is empty.
  const { codNonRefundAmount: fee, nonRefundVoucherAmount: voucher } = details;
  if (isPositive(fee)) return [{ label: 'orderReturnRefund:cashAmount', amount: amountText(fee) }];
  return isPositive(voucher)
    ? [{ label: 'orderReturnRefund:nonRefundPromotionVoucher', amount: amountText(voucher) }]
    : [];
}

function addressOf({ address }: Details, { address: national }: ReturnRecord): string[] {
  const { fullName, addressLine1, addressLine2, country, city, phonePrimaryNumber: phone } = address;
  // Requests have "KW" there, and numbers with their dialling code.
  const isdCode = address.phonePrimaryCountryCode.replace(/\D/g, '');
  // The code is taken off before it is put in front, so "965" with "96551112233" doesn't get it
  // twice. "KW" has no digits and gives an empty code, so the number must bring its own.
  const phoneNumber = isdCode + PhoneNumberUtils.removeIsdCodeFrom(phone, isdCode);
  const hasNational = ConfigHelper.isSNAFieldsEnabled();
  // Empty parts are dropped at the end. The phone needs its own check, since a dialling code
  // without a number would otherwise still make a line.
  return [
    fullName,
    hasNational ? national.shortNationalAddress : '',
    wordList([addressLine1, addressLine2, country, city]),
    hasNational ? national.postalCodeCustom : '',
    phone ? phoneText({ phoneNumber }) : '',
  ].filter(Boolean);
}

/**
 * The index inside position also keeps two entries of the same product in one return apart, such
 * as "1/0/L" and "1/1/L".
 */
const itemOf = (product: Product, position: string): ReturnView['items'][number] => ({
  // Returned articles are counted by key, so those of two returns must differ.
  key: product.fulfillmentItemId || `${position}/${product.productId}`,
  line: readModel(CartLine, {
    productId: product.productId,
    sku: product.skuId,
    name: product.productName,
    color: product.colour,
    size: product.size,
    quantity: product.quantity,
    imageAsset: { contentUrl: product.imageUrl },
  }),
  price: amountText(product.price),
});

/**
 * A withdrawal is sent with the rma, so a record without an id can't offer one. It also has to be
 * enabled in the configuration, and the stage must be below 3: 2 still passes, 3 doesn't.
 */
function viewOf(record: ReturnRecord): ReturnView {
  const { id, internalAttributes: details } = record;
  const stage = details.stageCode;
  return {
    rma: id,
    waybill: details.awb,
    mayWithdraw: ConfigHelper.isEnabledCancelReturn() && stage < 3 && id !== '',
    promise: splitAtBold(details.deliveryEstimateMessage),
    segments: segmentsOf(stage, stage === FAILED),
    status: codeToWords(details.statusKey),
    hasFailed: stage === FAILED,
    isStopped: stage === STOPPED,
    note: noteOf(stage, details.shortMessage),
    items: details.productDetails.map((product, at) => itemOf(product, `${id}/${at}`)),
    amounts: amountsOf(details, record),
    total: amountText(details.refundTotal),
    refundedOn: '',
    keptAmounts: keptAmountsOf(details),
    address: addressOf(details, record),
  };
}

/** The returns of an order, as this back end tells them. */
export const readReturns = ({ records = [] }: { records?: object[] }): ReturnView[] =>
  readEach(records, (record) => viewOf(readModel(ReturnRecord, record)));
