import { any, model, number, text, values } from '@/models/model';

/** A label and value as printed by the store. */
export interface ReceiptLine {
  key: string;
  value: string;
  /** Id of a way to pay. */
  keyId?: string;
}

export interface ReceiptItem {
  itemId: string;
  itemName: string;
  imageUrl: string;
  productId?: string;
  concept?: string;
  /** The web shop sells it too. */
  isEcomItem?: boolean;
}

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
  items: values<ReceiptItem>(),
  /** Amounts in fixed order: before tax, tax, total. */
  amountDetails: any<{ amountDetailsList?: ReceiptLine[] } | undefined>(),
  tenderDetails: any<{ tenderDetailsList?: ReceiptLine[] } | undefined>(),
  ovantiDetails: any<{ ovantiDetailsList?: ReceiptLine[] } | undefined>(),
  footerData: any<Printed | undefined>(),
}) {
  get isReturn(): boolean {
    return this.statusCode === 3;
  }
}
