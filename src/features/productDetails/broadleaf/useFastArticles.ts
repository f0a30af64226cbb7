import { useSelector } from 'react-redux';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { skuCodesOf } from '@/features/product/broadleaf/variants/skus';
import { FfsService } from '@/features/product/services/FfsService';
import { useOptionalData } from '@/store/useOptionalData';

export interface FastArticles {
  skus: ReadonlySet<string>;
  /** True when all of them are; the page then says it once. */
  areAll: boolean;
}

/** The articles of the page that a store near the shopper sends at once. Another area has another store. */
export function useFastArticles(product: CatalogueProduct | undefined): FastArticles {
  const area = useSelector(AreaSelectionSelector.getAreaCode);
  const isByCourier = product && !product.conceptDelivery;
  const skuCodes = isByCourier ? skuCodesOf(product) : [];
  const lines = useOptionalData(
    () => FfsService.getFfsProducts({ data: [{ refId: product?.id ?? '', skuCodes }] }),
    isByCourier && area ? `${product.id} ${area}` : '',
  );
  const availableLines = (lines ?? []).filter(
    ({ availability, availableQty }) => availability && availableQty > 0,
  );
  const skus = new Set(availableLines.map(({ lineId }) => lineId));
  return { skus, areAll: skuCodes.length > 0 && skuCodes.every((sku) => skus.has(sku)) };
}
