import type { FfsLine } from '@/features/product/models/FfsLine';

interface ListedProduct {
  productCode: string;
  size: readonly { code: string }[];
  siblings: readonly { code: string }[];
}

/** Whether a store near the shopper sends a product: by its sizes, else by its colours, else by its own code. */
export function shouldShowOvantitag(
  { productCode, size, siblings }: ListedProduct,
  lines: readonly Pick<FfsLine, 'refId' | 'lineId'>[] = [],
): boolean {
  const parts = size.length > 0 ? size : siblings;
  return lines.some(({ refId, lineId }) =>
    parts.length > 0
      ? refId === productCode && parts.some(({ code }) => code === lineId)
      : lineId === productCode,
  );
}
