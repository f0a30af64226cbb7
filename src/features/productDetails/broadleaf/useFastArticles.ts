import { useSelector } from 'react-redux';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { skuCodesOf } from '@/features/product/broadleaf/variants/skus';
import { FastDeliveryService } from '@/features/product/services/FastDeliveryService';
import { useOptionalData } from '@/store/useOptionalData';

export interface FastArticles {
  skus: ReadonlySet<string>;
  /** True when all of them are; the page then says it once. */
  areAll: boolean;
  isLoading: boolean;
}

/** The articles of the page with fast delivery. Another area has another store. */
export function useFastArticles(product: CatalogueProduct | undefined): FastArticles {
  const area = useSelector(AreaSelectionSelector.getAreaCode);
  const isByCourier = product && !product.conceptDelivery;
  const skuCodes = isByCourier ? skuCodesOf(product) : [];
  const key = isByCourier && area ? `${product.id} ${area}` : '';
  const lines = useOptionalData(
    () => FastDeliveryService.fetchLines([{ refId: product?.id ?? '', codes: skuCodes }]),
    key,
    [],
  );
  const availableLines = (lines ?? []).filter(
    ({ availability, availableQty }) => availability && availableQty > 0,
  );
  const skus = new Set(availableLines.map(({ lineId }) => lineId));
  return {
    skus,
    areAll: skuCodes.length > 0 && skuCodes.every((sku) => skus.has(sku)),
    isLoading: key !== '' && !lines,
  };
}
