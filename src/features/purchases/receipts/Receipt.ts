import { any, flag, list, model, number, one, text } from '@/models/model';
import { DateFormats } from '@/utils/DateFormats';
import { DateUtil } from '@/utils/DateUtil';

/** A label and value as printed by the store. */
export class ReceiptLine extends model('ReceiptLine', {
  key: text(),
  value: text(),
  /** Id of a way to pay. */
  keyId: text(),
}) {}

export class ReceiptItem extends model('TransactionItems', {
  itemId: text(),
  itemName: text(),
  imageUrl: text(),
  productId: text(),
  concept: text(),
  /** The web shop sells it too. */
  isEcomItem: flag(),
}) {}

class AmountDetails extends model('AmountDetails', { amountDetailsList: list(() => ReceiptLine) }) {}
class TenderDetails extends model('TenderDetails', { tenderDetailsList: list(() => ReceiptLine) }) {}
class OvantiDetails extends model('OvantiDetails', { ovantiDetailsList: list(() => ReceiptLine) }) {}

type Printed = Partial<
  Record<
    | 'storeTimings'
    | 'storeTimingsValue'
    | `storeReturnInfo${1 | 2 | 3}`
    | `storeFullTnCInfo${1 | 2 | 3 | 4}`
    | 'storeItemsPriceInfo'
    | 'storeTnCInfo'
    | 'storeThankYouInfo'
    | 'storeThankYouValue',
    string
  >
>;

/** A purchase in a store, or a return there. */
export class Receipt extends model('OrderHistoryDataList', {
  orderNumber: text(),
  orderDateTime: text(),
  storeName: text(),
  location: text(),
  concept: text(),
  status: text(),
  statusCode: number(),
  currencyCode: text(),
  totalQuantity: text(),
  items: list(() => ReceiptItem),
  /** Amounts in fixed order: before tax, tax, total. */
  amountDetails: one(() => AmountDetails).orNothing(),
  tenderDetails: one(() => TenderDetails),
  ovantiDetails: one(() => OvantiDetails),
  footerData: any<Printed | undefined>(),
}) {
  /** Stores may write it in capitals. */
  get concept(): string {
    return super.concept.toLowerCase();
  }
  /** In the store's own words, unless they are only meant for machines. */
  get orderDateTime(): string {
    const time = super.orderDateTime;
    const isForMachines = /^\d{12,}$|^[\d-]+T/.test(time);
    return isForMachines ? DateUtil.convertDateWithLocale(time, DateFormats.DDMMYYYYHMMA) : time;
  }
  get isReturn(): boolean {
    return this.statusCode === 3;
  }
}
