import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { useListing } from '@/components/list/useListing';
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { OpenList } from '@/features/favourites/models/SavedList';
import { type ListResult, listCore } from '@/features/favourites/services/listCore';
import { isListedAs, loadListedProducts } from '@/features/favourites/services/loadListedProducts';
import type { SearchProduct } from '@/models/SearchProduct';

export const idOf = ({ id }: SearchProduct): string => id;

/** A list's products, page by page. Another phone may have changed the list, so it is read at each return. */
export function useListProducts(open: () => Promise<OpenList>) {
  const openedList = useRef<{ list: OpenList; next: number }>(undefined);
  /** The ids in the list now. Removed products disappear before the other rows have loaded again. */
  const [listedIds, setListedIds] = useState<OpenList['productIds']>([]);

  const [state, loader] = useListing({
    idOf,
    async load(page) {
      if (page === 0) {
        // Waits for changes that are still being saved.
        await listCore.waitForChanges();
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

  useFocusEffect(
    useCallback(() => {
      loader.refresh();
    }, [loader]),
  );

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
      if (success) setListedIds((all) => all.filter((ids) => !isListedAs(product, ids)));
      else if (message) AlertHelper.error({ message });
      return success;
    },
  };
}
