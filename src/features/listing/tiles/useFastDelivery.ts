import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { FastDeliveryLine } from '@/features/product/models/FastDeliveryLine';
import type { SearchProduct } from '@/models/SearchProduct';
import { Logger } from '@/utils/Logger';
import { fetchFastDelivery, hasFastDelivery } from './fetchFastDelivery';

/** Newer answers replace older ones. Unavailable articles are dropped. */
const mergeLines = (
  newLines: readonly FastDeliveryLine[],
  earlierLines: readonly FastDeliveryLine[],
): FastDeliveryLine[] =>
  [...new Map([...earlierLines, ...newLines].map((line) => [line.lineId, line])).values()].filter(
    ({ availability }) => availability,
  );

/** Products with fast delivery, and a switch that shows only those. Each page is asked about once. */
export function useFastDelivery(products: readonly SearchProduct[], fetchLines = fetchFastDelivery) {
  const [lines, setLines] = useState<readonly FastDeliveryLine[]>([]);
  const [isChosen, setChosen] = useState(false);
  /** Products whose request has ended, even if it failed. */
  const [checkedIds, setCheckedIds] = useState<ReadonlySet<string>>(new Set());
  const requestedIds = useRef(new Set<string>());
  const area = useSelector(AreaSelectionSelector.getAreaCode);
  const requestedArea = useRef(area);

  useEffect(() => {
    if (requestedArea.current !== area) {
      requestedArea.current = area;
      requestedIds.current.clear();
      setLines([]);
      setCheckedIds(new Set());
    }
    const newProducts = products.filter(({ id }) => !requestedIds.current.has(id));
    if (newProducts.length === 0) return;
    for (const { id } of newProducts) requestedIds.current.add(id);
    const storeLines = (answer: readonly FastDeliveryLine[]) => {
      if (requestedArea.current !== area) return;
      if (answer.length > 0) setLines((earlierLines) => mergeLines(answer, earlierLines));
      setCheckedIds((earlierIds) => new Set([...earlierIds, ...newProducts.map(({ id }) => id)]));
    };
    fetchLines(newProducts).then(storeLines, (error) => {
      Logger.info('Loading the fast delivery failed', error);
      storeLines([]);
    });
  }, [products, area, fetchLines]);

  const isFast = useCallback((product: SearchProduct) => hasFastDelivery(product, lines), [lines]);
  const isOn = isChosen && lines.length > 0;
  return {
    isFast,
    /** Articles with fast delivery. */
    lines,
    shownProducts: useMemo(() => (isOn ? products.filter(isFast) : products), [products, isOn, isFast]),
    /** Set while it isn't known for all products whether they have it. */
    isChecking: isOn && products.some(({ id }) => !checkedIds.has(id)),
    /** Shows only these products. Missing while there are none. */
    fastSwitch: lines.length > 0 ? { isOn, onPress: () => setChosen(!isChosen) } : undefined,
  };
}
