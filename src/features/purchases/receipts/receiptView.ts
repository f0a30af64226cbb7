import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { readAmount } from '@/utils/money';
import type { Receipt, ReceiptLine } from './Receipt';

interface SummaryLine {
  name: TextKey;
  value: string;
  isTotal?: boolean;
}

const joinWords = (...parts: (string | undefined)[]): string => parts.filter(Boolean).join(' ');

interface ReceiptView {
  summaryTitle: TextKey;
  /** Missing where the store gives no amounts. */
  summary: SummaryLine[];
  paymentTitle: TextKey;
  payments: (Pick<ReceiptLine, 'key' | 'keyId'> & { amount: string })[];
  /** The total, with the words that the store printed beside it. */
  total?: Pick<ReceiptLine, 'key' | 'value'>;
  loyalty: ReceiptLine[];
  /** Paragraphs at the end of the paper. */
  footer: { text: string; testID?: string }[];
  returnsPolicy: string;
}

/** Writes an amount in the receipt's currency. Arabic prices end in its short name; the store prints its code. */
export function receiptPrice({ currencyCode }: Receipt, value = ''): string {
  const isOwnCurrency = currencyCode === ConfigHelper.getISOCurrencyCode();
  return I18nService.isRTL && isOwnCurrency
    ? joinWords(value, ConfigHelper.getLocalisedCurrencyCode())
    : joinWords(currencyCode, value);
}

/** The content of a receipt from either back end. Each screen draws a part of it. */
export function receiptView(receipt: Receipt): ReceiptView {
  const { isReturn, totalQuantity, amountDetails, footerData: printed } = receipt;
  const money = (value?: string): string => receiptPrice(receipt, value);
  const [subtotal, tax, total] = amountDetails?.amountDetailsList ?? [];
  const taxAmount = readAmount(tax?.value) ?? 0;
  const totalName = isReturn ? 'myAccount:totalRefunded' : 'myAccount:priceTotal';
  const lines: SummaryLine[] = amountDetails
    ? [
        { name: isReturn ? 'myAccount:returnedQuantity' : 'myAccount:quantity', value: totalQuantity },
        { name: 'myAccount:subTotal', value: money(subtotal?.value) },
        { name: 'myAccount:vat', value: taxAmount > 0 ? money(taxAmount.toLocaleString('en')) : '' },
        { name: totalName, value: money(total?.value), isTotal: true },
      ]
    : [];
  // A receipt without tax says so by the tax's name alone.
  const summary = lines.filter(({ name, value }) => value !== '' || (name === 'myAccount:vat' && subtotal));
  const { storeTimings, storeTimingsValue, storeItemsPriceInfo, storeTnCInfo } = printed ?? {};
  const returnsPolicy = joinWords(
    printed?.storeReturnInfo1,
    printed?.storeReturnInfo2,
    printed?.storeReturnInfo3,
  );
  return {
    summaryTitle: isReturn ? 'myAccount:returnSummary' : 'myAccount:purchaseSummary',
    summary,
    paymentTitle: isReturn ? 'myAccount:refundDetails' : 'myAccount:paymentDetails',
    payments: receipt.tenderDetails.tenderDetailsList.map(({ key, keyId, value }) => ({
      key,
      keyId,
      amount: money(value),
    })),
    total: total && { key: total.key || I18nService.t(totalName), value: money(total.value) },
    loyalty: receipt.ovantiDetails.ovantiDetailsList,
    footer: [
      { text: joinWords(storeTimings && `${storeTimings}:`, storeTimingsValue), testID: 'storeTimingText' },
      { text: returnsPolicy, testID: 'storeReturnInfo' },
      {
        text: joinWords(
          printed?.storeFullTnCInfo1,
          printed?.storeFullTnCInfo2,
          printed?.storeFullTnCInfo3,
          printed?.storeFullTnCInfo4,
        ),
        testID: 'storetermsCondition',
      },
      { text: storeItemsPriceInfo ?? '' },
      { text: storeTnCInfo ?? '' },
      { text: joinWords(printed?.storeThankYouInfo, printed?.storeThankYouValue) },
    ].filter(({ text }) => text !== ''),
    returnsPolicy,
  };
}
