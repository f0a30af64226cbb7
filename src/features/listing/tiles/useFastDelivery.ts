import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { FfsLine } from '@/features/product/models/FfsLine';
import type { SearchProduct } from '@/models/SearchProduct';
import { flagOf } from '@/utils/flagOf';
import { Logger } from '@/utils/Logger';
import { askStoreInventory, isSentAtOnce } from './askStoreInventory';

/** Newer answers replace older ones. Unavailable articles are dropped. */
const merged = (fresh: readonly FfsLine[], known: readonly FfsLine[]): FfsLine[] =>
  [...new Map([...known, ...fresh].map((line) => [line.lineId, line])).values()].filter(({ availability }) =>
    flagOf(availability),
  );

/** Products that a nearby store sends at once, and a switch that shows only those. Each page is asked about once. */
export function useFastDelivery(products: readonly SearchProduct[], ask = askStoreInventory) {
  const [lines, setLines] = useState<readonly FfsLine[]>([]);
  const [isChosen, setChosen] = useState(false);
  /** Products whose request has ended, even if it failed. */
  const [settled, setSettled] = useState<ReadonlySet<string>>(new Set());
  const asked = useRef(new Set<string>());
  const area = useSelector(AreaSelectionSelector.getAreaCode);
  const askedFor = useRef(area);

  useEffect(() => {
    if (askedFor.current !== area) {
      askedFor.current = area;
      asked.current.clear();
      setLines([]);
      setSettled(new Set());
    }
    const fresh = products.filter(({ id }) => !asked.current.has(id));
    if (fresh.length === 0) return;
    for (const { id } of fresh) asked.current.add(id);
    const settle = (answer: readonly FfsLine[]) => {
      if (askedFor.current !== area) return;
      if (answer.length > 0) setLines((known) => merged(answer, known));
      setSettled((known) => new Set([...known, ...fresh.map(({ id }) => id)]));
    };
    ask(fresh).then(settle, (error) => {
      Logger.info('Loading the fast delivery failed', error);
      settle([]);
    });
  }, [products, area, ask]);

  const isFast = useCallback((product: SearchProduct) => isSentAtOnce(product, lines), [lines]);
  const isOn = isChosen && lines.length > 0;
  return {
    isFast,
    /** Articles that a store nearby has. */
    lines,
    shown: useMemo(() => (isOn ? products.filter(isFast) : products), [products, isOn, isFast]),
    /** Set while it isn't known for all products whether a store nearby has them. */
    isAsking: isOn && products.some(({ id }) => !settled.has(id)),
    /** The switch in the header, where there is anything to choose. */
    choice: lines.length > 0 ? { isOn, onPress: () => setChosen(!isChosen) } : undefined,
  };
}
