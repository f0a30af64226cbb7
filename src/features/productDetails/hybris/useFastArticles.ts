import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { areaStorage } from '@/features/address/services/areaStorage';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { FfsLine } from '@/features/product/models/FfsLine';
import { FfsService } from '@/features/product/services/FfsService';
import type { ProductDetail } from '@/models/ProductDetail';
import { useOptionalData } from '@/store/useOptionalData';

/** Articles by code. */
export type FastArticles = ReadonlyMap<string, FfsLine>;

/** The colours with their sizes; a product without sizes is asked for by its colours. */
const linesOf = ({ productCode, code, variants }: ProductDetail) =>
  variants.some((colour) => colour.variants.length > 0)
    ? variants.map((colour) => ({ refId: colour.code, products: colour.variants.map((size) => size.code) }))
    : [
        {
          refId: productCode,
          products: variants.length > 1 ? variants.map((colour) => colour.code) : [code],
        },
      ];

/** The articles on the page that a store near the shopper sends at once. Another area has another store. */
export function useFastArticles(product: ProductDetail | undefined): FastArticles {
  const area = useSelector(AreaSelectionSelector.getAreaCode);
  const code = product?.isPDPDataFetchComplete && !product.isLargeItem ? product.code : '';
  const lines = useOptionalData(async () => {
    const { code: areaCode, storeCode } = (await areaStorage.read()).area;
    if (!product || !storeCode || !areaCode || !ConfigHelper.isFulfillmentModuleEnabled()) return undefined;
    return FfsService.getFfsProducts({ areaCode, lines: linesOf(product) });
  }, code && `${code} ${area}`);
  return useMemo(() => {
    const availableLines = (lines ?? []).filter(({ availability }) => availability);
    return new Map(availableLines.map((line) => [line.lineId, line]));
  }, [lines]);
}
