import { roundAmount } from '@/utils/money';
import { CancelReturnUtils } from '../models/CancelReturnUtils';

interface Money {
  value?: number;
}

interface LineRecord {
  entryNumber?: number;
  product?: { code?: string };
  quantity?: number;
  totalPrice?: Money;
  /** Possible or finished actions. */
  status?: { code?: string };
  /** Lines that one offer joins. */
  entries?: LineRecord[];
}

interface ItemRecord {
  quantity: number;
  /** Pieces that are still open; all when it is missing. */
  openQuantity?: number;
  orderEntry?: LineRecord;
}

interface OrderRecord {
  entries?: LineRecord[];
  consignments?: { entries?: ItemRecord[] }[];
  appliedVouchersInfo?: { appliedValue?: Money }[];
  applePayTransactionInfo?: Partial<
    Record<'transactionId' | 'transactionReference' | 'paymentStatus', string>
  >;
}

const isSame =
  (one: LineRecord) =>
  (other: LineRecord): boolean =>
    one.entryNumber === undefined
      ? one.product?.code === other.product?.code
      : one.entryNumber === other.entryNumber;

const sumOf = (amounts: (Money | undefined)[]): number =>
  amounts.reduce((sum, money) => sum + (money?.value ?? 0), 0);

const isCancelled = (status: LineRecord['status']): boolean =>
  status?.code === CancelReturnUtils.EntryCancelReturnStatus.Cancelled;

/** Price of the cancelled pieces. Discount codes lower the price of all goods by the same rate. */
function cancelledWorth(articles: LineRecord[], packed: ItemRecord[], codes: number): number {
  const shareOf = (line: LineRecord): number => {
    const parts = packed.filter(({ orderEntry = {} }) => isSame(orderEntry)(line));
    if (parts.length === 0) return isCancelled(line.status) ? 1 : 0;
    const gone = parts.filter(({ orderEntry }) => isCancelled(orderEntry?.status ?? line.status));
    return gone.reduce((sum, { quantity }) => sum + quantity, 0) / (line.quantity ?? 1);
  };
  const goods = sumOf(articles.map(({ totalPrice }) => totalPrice));
  const gone = sumOf(articles.map((line) => ({ value: (line.totalPrice?.value ?? 0) * shareOf(line) })));
  return gone > 0 ? roundAmount(gone * (1 - codes / goods)) : 0;
}

const knetOf = ({ applePayTransactionInfo: known }: OrderRecord) =>
  known && {
    status: known.paymentStatus,
    transactionContext: {
      knet_payment_id: known.transactionId,
      knet_reference_id: known.transactionReference,
    },
  };

interface ListedRecord {
  code: string;
  placed?: string;
  /** Progress as a code. Its text is in the language of the answer. */
  status?: string;
  statusDisplay?: string;
  total?: object;
  /** The order, shortened or complete. Its code may be that of its cart. */
  orderData?: { code?: string };
}

/** An order of the Hybris back end's list. If it leaves out the parcels, the order's status is shown. */
export const listedOrder = ({ code, placed, status, statusDisplay, total, orderData }: ListedRecord) => ({
  created: placed,
  progressStatus: status || statusDisplay,
  statusDisplay,
  totalPrice: total,
  ...orderData,
  code,
  cartCode: orderData?.code,
});

export interface ListedOrders {
  orderHistoryDataList?: ListedRecord[];
}

/** An order of the Hybris back end in the app's form. Its parcels name the order's lines by number. */
export function hybrisOrder(json: object): Record<string, unknown> {
  const from = json as OrderRecord;
  const { entries = [], consignments = [], appliedVouchersInfo = [] } = from;
  const articles = entries.flatMap((line) => (line.entries?.length ? line.entries : [line]));
  const packed = consignments.flatMap((parcel) => parcel.entries ?? []);
  const itemOf = ({ orderEntry = {}, quantity, openQuantity = quantity }: ItemRecord) => {
    const line = articles.find(isSame(orderEntry));
    return {
      entryNumber: line?.entryNumber,
      quantity,
      openQuantity,
      status: orderEntry.status ?? line?.status,
    };
  };
  // Parcels have the status of each piece in them.
  const isPacked = (line: LineRecord) => packed.some(({ orderEntry = {} }) => isSame(orderEntry)(line));
  const lineOf = ({ status, ...line }: LineRecord): object => ({
    ...line,
    status: isPacked(line) ? undefined : status?.code,
    entries: line.entries?.map(lineOf),
  });
  return {
    ...json,
    entries: entries.map(lineOf),
    consignments: consignments.map((parcel) => ({ ...parcel, entries: parcel.entries?.map(itemOf) })),
    cancelledWorth: cancelledWorth(
      articles,
      packed,
      sumOf(appliedVouchersInfo.map(({ appliedValue }) => appliedValue)),
    ),
    applePayViaKnetData: knetOf(from),
  };
}
