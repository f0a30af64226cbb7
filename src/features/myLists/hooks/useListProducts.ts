import { useEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useListing } from '@/components/list/useListing';
import type { OpenList } from '@/features/favourites/models/SavedList';
import { listCore } from '@/features/favourites/services/listCore';
import { isListedAs, listedProducts } from '@/features/favourites/services/listedProducts';
import { FavouriteSelector } from '@/features/favourites/state/FavouriteSelector';
import type { SearchProduct } from '@/models/SearchProduct';
import type { AppNavigation } from '@/navigation/useAppNavigation';

export const idOf = ({ id }: SearchProduct): string => id;

/** A list's products, page by page. Reads the list again when it has changed elsewhere. */
export function useListProducts(navigation: AppNavigation, open: () => Promise<OpenList>) {
  const store = useStore<RootState>();
  const opened = useRef<{ list: OpenList; next: number }>(undefined);
  const seen = useRef(-1);
  /** The ids in the list now. Removed products disappear before the other rows have loaded again. */
  const [held, setHeld] = useState<OpenList['productIds']>([]);
  const changes = () => FavouriteSelector.changesOfLists(store.getState());

  const [state, loader] = useListing({
    idOf,
    async load(page) {
      if (page === 0) {
        // Waits for changes that are still being saved.
        await listCore.settled();
        seen.current = changes();
        const list = await open();
        opened.current = { list, next: 0 };
        setHeld(list.productIds);
      }
      const reading = opened.current;
      if (!reading) return { items: [], totalHits: 0 };
      const { productIds } = reading.list;
      const { items, next } = await listedProducts(productIds, reading.next);
      reading.next = next;
      return { items, totalHits: next < productIds.length ? productIds.length : 0 };
    },
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store is read when it is time.
  useEffect(() => {
    const refresh = async () => {
      await listCore.settled();
      if (seen.current !== changes()) loader.refresh();
    };
    refresh();
    return navigation.addListener('focus', refresh);
  }, [navigation, loader]);

  const products = useMemo(
    () => state.items.filter((product) => held.some((ids) => isListedAs(product, ids))),
    [state.items, held],
  );
  return {
    state: { ...state, items: products },
    products,
    list: opened.current?.list,
    loader,
    /** Removes a product from the shown list without reading it again. */
    drop(product: SearchProduct): void {
      // This change counts as read. Changes made elsewhere meanwhile don't.
      seen.current += 1;
      setHeld((all) => all.filter((ids) => !isListedAs(product, ids)));
    },
  };
}
