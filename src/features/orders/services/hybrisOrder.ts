interface LineRecord {
  entryNumber?: number;
  product?: { code?: string };
  /** What may be done with it, or has been. */
  status?: { code?: string };
  /** Of several that one offer joins. */
  entries?: LineRecord[];
}

interface ItemRecord {
  quantity: number;
  /** Of these pieces; where it is missing, of all. */
  openQuantity?: number;
  orderEntry?: LineRecord;
}

interface OrderRecord {
  entries?: LineRecord[];
  consignments?: { entries?: ItemRecord[] }[];
}

/** An order of the Hybris back end in the app's words. In its parcels lie the order's own lines. */
export function hybrisOrder(json: object): Record<string, unknown> {
  const { entries = [], consignments = [] } = json as OrderRecord;
  const articles = entries.flatMap((line) => (line.entries?.length ? line.entries : [line]));
  const itemOf = ({ orderEntry = {}, quantity, openQuantity = quantity }: ItemRecord) => {
    const line = articles.find(({ entryNumber, product }) =>
      orderEntry.entryNumber === undefined
        ? product?.code === orderEntry.product?.code
        : entryNumber === orderEntry.entryNumber,
    );
    const status = orderEntry.status ?? line?.status;
    return { entryNumber: line?.entryNumber, quantity, openQuantity, status };
  };
  // Once there are parcels, they say it for each piece.
  const isPacked = consignments.length > 0;
  const lineOf = ({ status, ...line }: LineRecord): object => ({
    ...line,
    status: isPacked ? undefined : status?.code,
    entries: line.entries?.map(lineOf),
  });
  return {
    ...json,
    entries: entries.map(lineOf),
    consignments: consignments.map((parcel) => ({ ...parcel, entries: parcel.entries?.map(itemOf) })),
  };
}
