import { useEffect, useState, useSyncExternalStore } from 'react';
import {
  type ListingLoader,
  type ListingPage,
  type ListingState,
  listingLoader,
} from '@/utils/listingLoader';
import { useLatest } from '../base/useLatest';

interface Settings<Item, Answer extends ListingPage<Item>> {
  load: (page: number) => Promise<Answer>;
  idOf: (item: Item) => string;
  onAnswer?: (answer: Answer, page: number) => void;
}

/** State and loader of a listing that only one screen shows. */
export function useListing<Item, Answer extends ListingPage<Item>>(
  settings: Settings<Item, Answer>,
): [ListingState<Item>, ListingLoader<Item>] {
  const latest = useLatest(settings);
  const [loader] = useState(() =>
    listingLoader<Item, Answer>({
      load: (page) => latest.current.load(page),
      idOf: settings.idOf,
      onAnswer: (answer, page) => latest.current.onAnswer?.(answer, page),
    }),
  );
  useEffect(() => loader.stop, [loader]);
  return [useSyncExternalStore(loader.subscribe, loader.getState), loader];
}
