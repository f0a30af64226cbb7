import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { areaStorage } from '@/features/address/services/areaStorage';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { CartLine } from '@/features/cart/models/CartLine';
import { articlesOf } from '@/features/cart/models/entrySections';
import { FfsActions } from '@/features/product/state/FfsActions';
import { FfsSelector } from '@/features/product/state/FfsSelector';
import { isFromNearby } from '../lineFacts';

/** Asks which lines a nearby store has, again for each basket and area. */
export function useNearbyLines(lines: readonly CartLine[]): void {
  const dispatch = useDispatch();
  const area = useSelector(AreaSelectionSelector.getPlainAreaCode);
  const codes = articlesOf(lines)
    .map(({ productCode }) => productCode)
    .join();
  useEffect(() => {
    if (!codes || !area || !ConfigHelper.isFulfillmentModuleEnabled()) return undefined;
    let isCurrent = true;
    areaStorage.read().then(({ area: { storeCode } }) => {
      if (!isCurrent || !storeCode) return;
      const products = codes.split(',');
      dispatch(FfsActions.fetchCartFfsData({ areaCode: area, lines: [{ refId: '', products }] }));
    });
    return () => {
      isCurrent = false;
    };
  }, [codes, area, dispatch]);
}

export function useIsFromNearby(line: CartLine): boolean {
  const found = useSelector(FfsSelector.getCartFfsProductIds);
  return isFromNearby(line) || found.some(({ lineId }) => lineId === line.productCode);
}
