import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { areaStorage } from '@/features/address/services/areaStorage';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { CartLine } from '@/features/cart/models/CartLine';
import { articlesOf } from '@/features/cart/models/entrySections';
import { FfsService } from '@/features/product/services/FfsService';
import { isFromNearby } from './lineFacts';

/** The articles that a store near the shopper can send at once. */
async function sentAtOnce(areaCode: string, products: string[]): Promise<string[]> {
  const { storeCode } = (await areaStorage.read()).area;
  if (!storeCode) return [];
  const answer = await FfsService.getFfsProducts({ areaCode, lines: [{ refId: '', products }] });
  const { success, lines = [] } = answer ?? {};
  const there = lines.filter(({ availability, availableQty }) => availability && availableQty >= 1);
  return success ? there.map(({ lineId }) => lineId) : [];
}

/** Tells which lines come from a nearby store. Asks again for each basket and area. */
export function useNearbyLines(lines: readonly CartLine[]): (line: CartLine) => boolean {
  const area = useSelector(AreaSelectionSelector.getPlainAreaCode);
  const [found, setFound] = useState<string[]>([]);
  const codes = articlesOf(lines)
    .map(({ productCode }) => productCode)
    .join();
  useEffect(() => {
    if (!codes || !area || !ConfigHelper.isFulfillmentModuleEnabled()) return undefined;
    let isCurrent = true;
    sentAtOnce(area, codes.split(','))
      .catch(() => [])
      .then((articles) => isCurrent && setFound(articles));
    return () => {
      isCurrent = false;
    };
  }, [codes, area]);
  return (line) => isFromNearby(line) || found.includes(line.productCode);
}
