import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { FastDeliveryLine } from '@/features/product/models/FastDeliveryLine';
import { FastDeliveryService } from '@/features/product/services/FastDeliveryService';
import type { ProductDetail } from '@/models/ProductDetail';
import { useOptionalData } from '@/store/useOptionalData';

/** Articles by code. */
export type FastArticles = ReadonlyMap<string, FastDeliveryLine>;

/** The colours with their sizes; a product without sizes is asked for by its colours. */
const articlesOf = ({ productCode, code, variants }: ProductDetail) =>
  variants.some((colour) => colour.variants.length > 0)
    ? variants.map((colour) => ({ refId: colour.code, codes: colour.variants.map((size) => size.code) }))
    : [
        {
          refId: productCode,
          codes: variants.length > 1 ? variants.map((colour) => colour.code) : [code],
        },
      ];

/** The articles on the page with fast delivery. Another area has another store. */
export function useFastArticles(product: ProductDetail | undefined): FastArticles {
  const area = useSelector(AreaSelectionSelector.getAreaCode);
  const code = product?.isPDPDataFetchComplete && !product.isLargeItem ? product.code : '';
  const lines = useOptionalData(async () => {
    if (!product || !ConfigHelper.isFulfillmentModuleEnabled()) return undefined;
    return FastDeliveryService.fetchLines(articlesOf(product));
  }, code && `${code} ${area}`);
  return useMemo(() => {
    const availableLines = (lines ?? []).filter(({ availability }) => availability);
    return new Map(availableLines.map((line) => [line.lineId, line]));
  }, [lines]);
}
