import { useEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useListing } from '@/components/list/useListing';
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { OpenList } from '@/features/favourites/models/SavedList';
import { type ListResult, listCore } from '@/features/favourites/services/listCore';
import { isListedAs, loadListedProducts } from '@/features/favourites/services/loadListedProducts';
import { FavouriteSelector } from '@/features/favourites/state/FavouriteSelector';
import type { SearchProduct } from '@/models/SearchProduct';
import type { AppNavigation } from '@/navigation/useAppNavigation';

export const idOf = ({ id }: SearchProduct): string => id;

/** A list's products, page by page. Reads the list again when it has changed elsewhere. */
export function useListProducts(navigation: AppNavigation, open: () => Promise<OpenList>) {
  const store = useStore<RootState>();
  const openedList = useRef<{ list: OpenList; next: number }>(undefined);
  const loadedChanges = useRef(-1);
  /** The ids in the list now. Removed products disappear before the other rows have loaded again. */
  const [listedIds, setListedIds] = useState<OpenList['productIds']>([]);
  const changes = () => FavouriteSelector.changesOfLists(store.getState());

  const [state, loader] = useListing({
    idOf,
    async load(page) {
      if (page === 0) {
        // Waits for changes that are still being saved.
        await listCore.waitForChanges();
        loadedChanges.current = changes();
        const list = await open();
        openedList.current = { list, next: 0 };
        setListedIds(list.productIds);
      }
      const listPosition = openedList.current;
      if (!listPosition) return { items: [], totalHits: 0 };
      const { productIds } = listPosition.list;
      const { items, next } = await loadListedProducts(productIds, listPosition.next);
      listPosition.next = next;
      return { items, totalHits: next < productIds.length ? productIds.length : 0 };
    },
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store is read when it is time.
  useEffect(() => {
    const refresh = async () => {
      await listCore.waitForChanges();
      if (loadedChanges.current !== changes()) loader.refresh();
    };
    refresh();
    return navigation.addListener('focus', refresh);
  }, [navigation, loader]);

  const products = useMemo(
    () => state.items.filter((product) => listedIds.some((ids) => isListedAs(product, ids))),
    [state.items, listedIds],
  );
  return {
    state: { ...state, items: products },
    products,
    list: openedList.current?.list,
    loader,
    /** Hides a product once it is removed, without reading the list again. Resolves to false if that failed. */
    async dropAfter(removal: Promise<ListResult>, product: SearchProduct): Promise<boolean> {
      const { success, message } = await removal;
      if (success) {
        // This change counts as read. Changes made elsewhere meanwhile don't.
        loadedChanges.current += 1;
        setListedIds((all) => all.filter((ids) => !isListedAs(product, ids)));
      } else if (message) AlertHelper.error({ message });
      return success;
    },
  };
}
