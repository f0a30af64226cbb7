import { useEffect, useState, useSyncExternalStore } from 'react';
import {
  type ListingLoader,
  type ListingPage,
  type ListingSettings,
  type ListingState,
  listingLoader,
} from '@/utils/listingLoader';
import { useLatest } from '../base/useLatest';

/** State and loader of a listing that only one screen shows. */
export function useListing<Item, Page extends ListingPage<Item>>(
  settings: ListingSettings<Item, Page>,
): [ListingState<Item>, ListingLoader<Item>] {
  const latest = useLatest(settings);
  const [loader] = useState(() =>
    listingLoader<Item, Page>({
      load: (page) => latest.current.load(page),
      idOf: settings.idOf,
      isExtra: settings.isExtra,
      onResponse: (response, page) => latest.current.onResponse?.(response, page),
    }),
  );
  useEffect(() => loader.stop, [loader]);
  return [useSyncExternalStore(loader.subscribe, loader.getState), loader];
}
