import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { useRequest } from '@/store/useRequest';
import { loadStoreStock } from './rootLines';

/** Tells which lines a store near the shopper can send at once. Asks again for each basket and area. */
export function useIsFromNearby(lines: readonly CartLine[]): (line: CartLine) => boolean {
  const area = useSelector(AreaSelectionSelector.getPlainAreaCode);
  const codes = flattenEntries(lines)
    .map(({ product }) => product?.code)
    .join();
  const { data: stock = [], reload } = useRequest(() => loadStoreStock(codes.split(',')), area);
  useEffect(() => {
    if (codes && area && ConfigHelper.isFulfillmentModuleEnabled()) reload();
  }, [codes, area, reload]);
  const nearbyCodes = stock.flatMap(({ lineId, availability, availableQty }) =>
    availability && availableQty >= 1 ? lineId : [],
  );
  return ({ product }) => !product?.isLargeItem && nearbyCodes.includes(product?.code ?? '');
}
