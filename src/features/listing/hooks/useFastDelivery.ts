import { useCallback, useEffect, useRef, useState } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';
import { Logger } from '@/utils/Logger';
import { askStoreInventory, codesOf } from './askStoreInventory';

/**
 * Which products of a list a store nearby sends at once. Each page is asked about once; a newer answer about the same
 * product counts.
 */
export function useFastDelivery(products: readonly SearchProduct[]): (product: SearchProduct) => boolean {
  const [available, setAvailable] = useState<ReadonlySet<string>>(new Set());
  const asked = useRef(new Set<string>());

  useEffect(() => {
    const fresh = products.filter(({ id }) => !asked.current.has(id));
    if (fresh.length === 0) return;
    for (const { id } of fresh) asked.current.add(id);
    askStoreInventory(fresh).then(
      (lines) => {
        if (lines.length === 0) return;
        setAvailable((before) => {
          const now = new Set(before);
          for (const { lineId, availability } of lines) {
            if (availability) now.add(lineId);
            else now.delete(lineId);
          }
          return now;
        });
      },
      (error) => Logger.info('Nobody knows what can be sent at once', error),
    );
  }, [products]);

  return useCallback((product) => codesOf(product).some((code) => available.has(code)), [available]);
}
