/** An article that a store near the shopper can send. */
export interface FulfilledLine {
  refId: string;
  lineId: string;
}

interface ListedProduct {
  productCode: string;
  size: readonly { code: string }[];
  siblings: readonly { code: string }[];
}

/** Whether a product is among them: by its sizes, else by its colours, else by its own code. */
export function shouldShowOvantitag(
  { productCode, size, siblings }: ListedProduct,
  lines: readonly FulfilledLine[] = [],
): boolean {
  const parts = size.length > 0 ? size : siblings;
  return lines.some(({ refId, lineId }) =>
    parts.length > 0
      ? refId === productCode && parts.some(({ code }) => code === lineId)
      : lineId === productCode,
  );
}
