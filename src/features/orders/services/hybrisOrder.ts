interface LineRecord {
  entryNumber?: number;
  product?: { code?: string };
  /** Possible or finished actions. */
  status?: { code?: string };
  /** Lines that one offer joins. */
  entries?: LineRecord[];
}

interface ItemRecord {
  quantity: number;
  /** Number of these pieces; all when it is missing. */
  openQuantity?: number;
  orderEntry?: LineRecord;
}

interface OrderRecord {
  entries?: LineRecord[];
  consignments?: { entries?: ItemRecord[] }[];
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
  /** The order in short, or as a whole. It goes by its cart's code. */
  orderData?: { code?: string };
}

/** An order of the Hybris back end's list. Where that leaves out the parcels, the order's status stands for them. */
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

/** An order of the Hybris back end in the app's form. Its parcels contain the order's own lines. */
export function hybrisOrder(json: object): Record<string, unknown> {
  const from = json as OrderRecord;
  const { entries = [], consignments = [] } = from;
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
  // A parcel says it for each piece in it.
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
    applePayViaKnetData: knetOf(from),
  };
}
