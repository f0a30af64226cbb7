import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { FastDeliveryService } from '@/features/product/services/FastDeliveryService';
import { useRequest } from '@/store/useRequest';

/** Tells which lines have fast delivery. Asks again for each basket and area. */
export function useFastDeliveryOfLines(lines: readonly CartLine[]): (line: CartLine) => boolean {
  const area = useSelector(AreaSelectionSelector.getAreaCode);
  const codes = flattenEntries(lines)
    .map(({ product }) => product?.code)
    .join();
  const { data: stock = [], reload } = useRequest(
    () => FastDeliveryService.fetchLines([{ refId: '', codes: codes.split(',') }]),
    area,
  );
  useEffect(() => {
    if (codes && area && ConfigHelper.isFulfillmentModuleEnabled()) reload();
  }, [codes, area, reload]);
  const fastCodes = stock.flatMap(({ lineId, availability, availableQty }) =>
    availability && availableQty >= 1 ? lineId : [],
  );
  return ({ product }) => !product?.isLargeItem && fastCodes.includes(product?.code ?? '');
}
