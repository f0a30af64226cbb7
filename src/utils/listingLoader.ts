import { observable } from './observable';

/** A service's response for one page of a list. */
export interface ListingPage<Item> {
  items: readonly Item[];
  totalHits: number;
  /** The service's own number of the page, when it tells one. */
  number?: number;
}

export interface ListingState<Item> {
  items: readonly Item[];
  totalHits: number;
  /** True while the first page is loading or reloading. */
  isLoading: boolean;
  isLoadingMore: boolean;
  hasMore: boolean;
  /** Failure of the last requested page. */
  error?: Error;
  /** The next page to load. */
  nextPage: number;
}

export interface ListingSettings<Item, Page extends ListingPage<Item>> {
  load: (page: number) => Promise<Page>;
  /** Used to drop duplicates, which occur when the list changes between two pages. */
  idOf: (item: Item) => string;
  /** True for items that may come on top of the service's total. */
  isExtra?: (item: Item) => boolean;
  /** Called for each response that isn't outdated. When several pages reload at once, only for the last. */
  onResponse?: (response: Page, page: number) => void;
}

const asError = (failure: unknown): Error =>
  failure instanceof Error ? failure : new Error(String(failure));

/** Loads the pages of an open listing. After a reload, responses to older requests are ignored. */
export function listingLoader<Item, Page extends ListingPage<Item> = ListingPage<Item>>({
  load,
  idOf,
  isExtra = () => false,
  onResponse,
}: ListingSettings<Item, Page>) {
  const empty: ListingState<Item> = {
    items: [],
    totalHits: 0,
    isLoading: false,
    isLoadingMore: false,
    hasMore: false,
    nextPage: 0,
  };
  const state = observable(empty);
  let currentLoad = 0;
  /** Number of pages that a refresh loads at once. */
  let depth = 1;

  const change = (changes: Partial<ListingState<Item>>): void => state.set({ ...state.get(), ...changes });

  async function loadPage(page: number, earlierItems: readonly Item[] = []): Promise<void> {
    const ownLoad = currentLoad;
    try {
      const response = await load(page);
      if (ownLoad !== currentLoad) return;
      const items = [...earlierItems];
      const knownIds = new Set(items.map(idOf));
      for (const item of response.items) if (!knownIds.has(idOf(item))) items.push(item);
      const { totalHits, number = page } = response;
      const nextPage = number + 1;
      const isComplete = items.filter((item) => !isExtra(item)).length >= totalHits;
      const isRepeated = items.length === earlierItems.length;
      // Services that count from 1 may send their first page for 0, too.
      if (isRepeated && response.items.length > 0 && !isComplete && page === 1)
        return await loadPage(2, items);
      // A service that ignores the page number answers the same again.
      const hasMore = !isRepeated && !isComplete;
      if (hasMore && nextPage < depth) return await loadPage(nextPage, items);
      change({ items, totalHits, hasMore, nextPage, isLoading: false, isLoadingMore: false });
      onResponse?.(response, page);
    } catch (failure) {
      if (ownLoad !== currentLoad) return;
      change({ error: asError(failure), isLoading: false, isLoadingMore: false });
    }
  }

  function loadFirstPage(changes?: Partial<ListingState<Item>>): Promise<void> {
    currentLoad += 1;
    change({ ...changes, isLoading: true, isLoadingMore: false, error: undefined, nextPage: 0 });
    return loadPage(0);
  }

  /** Loads from the first page. Shown items stay until the response arrives, unless `isEmptied` is set. */
  function reload({ isEmptied = false } = {}): Promise<void> {
    depth = 1;
    return loadFirstPage(isEmptied ? empty : undefined);
  }

  /** Reads all shown pages again at once, so that the shopper keeps the place in the list. */
  function refresh(): Promise<void> {
    depth = state.get().nextPage || depth;
    return loadFirstPage();
  }

  async function loadMore(): Promise<void> {
    const { isLoading, isLoadingMore, hasMore, error, nextPage, items } = state.get();
    if (isLoading || isLoadingMore || !hasMore || error) return;
    change({ isLoadingMore: true });
    await loadPage(nextPage, items);
  }

  /** Asks again for the page that failed. */
  function retry(): Promise<void> {
    if (state.get().nextPage === 0) return refresh();
    change({ error: undefined });
    return loadMore();
  }

  return {
    getState: state.get,
    subscribe: state.subscribe,
    reload,
    refresh,
    loadMore,
    retry,
    /** Call it when the listing closes: later responses are ignored. */
    stop(): void {
      currentLoad += 1;
    },
  };
}

export type ListingLoader<Item> = ReturnType<typeof listingLoader<Item>>;
