import type { FfsLine } from '@/features/product/models/FfsLine';

interface ListedProduct {
  productCode: string;
  size: readonly { code: string }[];
  siblings: readonly { code: string }[];
}

/** Tells whether a nearby store sends a product: looks at its sizes, else at its colours, else at its own code. */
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
