import { flagOf } from '@/utils/flagOf';
import { roundAmount, sumAmounts } from '@/utils/money';
import { lineStatus } from '../models/lineStatus';

interface Money {
  value?: number;
}

export interface LineRecord {
  entryNumber?: number;
  product?: { code?: string };
  quantity?: number;
  totalPrice?: Money;
  /** Possible or finished actions. */
  status?: { code?: string };
  estimatedDelivery?: string;
  estimatedDeliveryDate?: string;
  deliveryPointOfService?: object;
  isFulfillFromStore?: boolean;
  promotionApplied?: boolean;
  productPromoMsg?: string;
  /** The offer that a bundle has got. */
  productPromoDescription?: string;
  /** Lines that one offer joins. */
  entries?: LineRecord[];
}

interface ItemRecord {
  quantity?: number;
  /** Pieces that are still open; all when it is missing. */
  openQuantity?: number;
  orderEntry?: LineRecord;
}

interface ParcelRecord {
  entries?: ItemRecord[];
}

interface OrderRecord {
  clickCollect?: boolean;
  isCollectionOrder?: boolean;
  /** Promised delivery in words: for the order, in the Gulf, and in India. */
  deliveryEstimateMessage?: string;
  regionDeliveryEstimate?: string;
  pincodeDeliveryEstimate?: string;
  entries?: LineRecord[];
  consignments?: ParcelRecord[];
  appliedVouchersInfo?: { appliedValue?: Money }[];
  applePayTransactionInfo?: Partial<
    Record<'transactionId' | 'transactionReference' | 'paymentStatus', string>
  >;
}

/** Parts of a bundle may have their prices before its offer. Together they cost what the bundle does. */
function shareBundlePrice(bundlePrice: Money | undefined, parts: LineRecord[]): LineRecord[] {
  let rest = sumAmounts(parts.map(({ totalPrice }) => totalPrice));
  let price = bundlePrice?.value || rest;
  return parts.map((part) => {
    const partPrice = part.totalPrice?.value;
    if (!partPrice) return part;
    const value = roundAmount((price * partPrice) / rest);
    price -= value;
    rest -= partPrice;
    return { ...part, totalPrice: { ...part.totalPrice, value } };
  });
}

/** What a bundle says of its price, status, delivery and offer holds for all of its parts. */
function completeParts({ entries = [], ...bundle }: LineRecord): LineRecord[] {
  const parts = shareBundlePrice(bundle.totalPrice, entries);
  const { status, estimatedDelivery, estimatedDeliveryDate, deliveryPointOfService, isFulfillFromStore } =
    bundle;
  const isOfferApplied = [bundle, ...parts].some(({ promotionApplied }) => promotionApplied);
  const productPromoMsg = (isOfferApplied && bundle.productPromoMsg) || bundle.productPromoDescription;
  return parts.map((part) => ({
    status,
    estimatedDelivery,
    estimatedDeliveryDate,
    deliveryPointOfService,
    isFulfillFromStore,
    ...part,
    ...(productPromoMsg && { promotionApplied: true, productPromoMsg }),
  }));
}

/** What a parcel contains. A line of it may stand for a whole bundle. */
const listItems = ({ entries = [] }: ParcelRecord): ItemRecord[] =>
  entries.flatMap((item) =>
    item.orderEntry?.entries?.length
      ? completeParts(item.orderEntry).map((orderEntry) => ({ orderEntry }))
      : [item],
  );

/** Lists may leave out the numbers of lines. The app's own are negative, because no request may name them. */
function completeLines(lines: LineRecord[]): LineRecord[] {
  let count = 0;
  const completeLine = (line: LineRecord): LineRecord => ({ entryNumber: --count, quantity: 1, ...line });
  return lines.map((line) =>
    line.entries?.length ? { ...line, entries: completeParts(line).map(completeLine) } : completeLine(line),
  );
}

const splitBundles = (lines: LineRecord[]): LineRecord[] =>
  lines.flatMap((line) => (line.entries?.length ? line.entries : [line]));

/** The articles of an order or a return, those of a bundle one by one. */
export const listArticles = (lines: LineRecord[] = []): LineRecord[] => splitBundles(completeLines(lines));

/**
 * Reads what a parcel contains, each item with the order's own record of its line. Without a number, several lines may
 * have the article, each with an item of its own.
 */
function itemReader(articles: LineRecord[]) {
  const foundLines: LineRecord[] = [];
  return ({ orderEntry = {}, ...item }: ItemRecord) => {
    const { entryNumber, product, status } = orderEntry;
    const lines = articles.filter((line) =>
      entryNumber === undefined || Number(line.entryNumber) < 0
        ? line.product?.code === product?.code
        : line.entryNumber === entryNumber,
    );
    const line = lines.find((one) => !foundLines.includes(one)) ?? lines[0];
    if (line) foundLines.push(line);
    const { quantity = line?.quantity ?? 1, openQuantity = quantity } = item;
    // A parcel may still count pieces that were cancelled or returned, and have a line of their own since.
    const most = line?.quantity || quantity;
    return {
      line,
      entryNumber: line?.entryNumber,
      quantity: Math.min(quantity, most),
      openQuantity: Math.min(openQuantity, most),
      status: status ?? line?.status,
    };
  };
}

type Item = ReturnType<ReturnType<typeof itemReader>>;

const isCancelled = (status: LineRecord['status']): boolean => status?.code === lineStatus.Cancelled;

/** Price of the cancelled pieces. Discount codes lower the price of all goods by the same rate. */
function sumCancelledPrices(articles: LineRecord[], items: Item[], voucherDiscount: number): number {
  const shareOf = (line: LineRecord): number => {
    const parts = items.filter((item) => item.line === line);
    if (parts.length === 0) return isCancelled(line.status) ? 1 : 0;
    const cancelledParts = parts.filter(({ status }) => isCancelled(status));
    const pieces = cancelledParts.reduce((sum, { quantity }) => sum + quantity, 0);
    // Cancelled lines may have no pieces any more.
    return line.quantity ? pieces / line.quantity : Math.min(pieces, 1);
  };
  const fullPrice = sumAmounts(articles.map(({ totalPrice }) => totalPrice));
  const cancelledPrice = articles.reduce(
    (sum, line) => sum + (line.totalPrice?.value ?? 0) * shareOf(line),
    0,
  );
  return cancelledPrice > 0 ? roundAmount(cancelledPrice * (1 - voucherDiscount / fullPrice)) : 0;
}

const knetOf = ({ applePayTransactionInfo: transaction }: OrderRecord) =>
  transaction && {
    status: transaction.paymentStatus,
    transactionContext: {
      knet_payment_id: transaction.transactionId,
      knet_reference_id: transaction.transactionReference,
    },
  };

interface ListedRecord {
  code?: string;
  placed?: string;
  /** Progress as a code. Its text is in the language of the answer. */
  status?: string;
  statusDisplay?: string;
  total?: Money;
  /** The order, shortened or complete. Its code may be that of its cart. */
  orderData?: { code?: string };
}

/** An order of the Hybris back end's list. If it leaves out the parcels, the order's status is shown. */
export const readListedOrder = ({ code, placed, status, statusDisplay, total, orderData }: ListedRecord) => ({
  created: placed,
  status,
  statusDisplay,
  totalPrice: total,
  listedCost: total?.value,
  ...orderData,
  code: code ?? orderData?.code ?? '',
  cartCode: orderData?.code,
});

export interface ListedOrders {
  orderHistoryDataList?: ListedRecord[];
}

/** An order of the Hybris back end in the app's form. Its parcels name the order's lines by number. */
export function readHybrisOrder(json: object): Record<string, unknown> {
  const order = json as OrderRecord;
  const { consignments = [], appliedVouchersInfo = [] } = order;
  const entries = completeLines(order.entries ?? []);
  const articles = splitBundles(entries);
  const readItem = itemReader(articles);
  const parcels = consignments.map((parcel) => ({
    clickCollect: flagOf(order.clickCollect) || flagOf(order.isCollectionOrder),
    ...parcel,
    entries: listItems(parcel).map(readItem),
  }));
  const items = parcels.flatMap(({ entries }) => entries);
  // Parcels have the status of each piece in them.
  const isPacked = (line: LineRecord) => items.some((item) => item.line === line);
  const lineOf = (line: LineRecord): object => ({
    ...line,
    status: isPacked(line) ? undefined : line.status?.code,
    entries: line.entries?.map(lineOf),
  });
  return {
    ...json,
    deliveryEstimateMessage:
      order.deliveryEstimateMessage || order.regionDeliveryEstimate || order.pincodeDeliveryEstimate,
    entries: entries.map(lineOf),
    consignments: parcels,
    cancelledAmount: sumCancelledPrices(
      articles,
      items,
      sumAmounts(appliedVouchersInfo.map(({ appliedValue }) => appliedValue)),
    ),
    applePayViaKnetData: knetOf(order),
  };
}
