import type { Place } from '@/utils/distance';

/** Stock of an article in one store. */
export interface StoreStock extends Partial<Place> {
  /** Names the store in requests. */
  code: string;
  name: string;
  distance: string;
  status: string;
  statusCode: string;
  hours: string;
}

export interface StorePage {
  stores: StoreStock[];
  /** Asks for the stores that follow; empty after the last. */
  indexToken: string;
}

export interface StoreRegion {
  isoCode: string;
  name: string;
}

/** Looks for stores around a place, in a region, or both. */
export interface Search extends Partial<Place> {
  region?: StoreRegion;
  /** The region was chosen from the list, to which the shopper may go back. */
  isChosen?: boolean;
}

type View = 'regions' | 'stores' | 'card';

export interface Finding {
  view: View;
  /** The search behind the shown stores; missing until a place is known. */
  search?: Search;
  stores: StoreStock[];
  indexToken: string;
  isLoading: boolean;
  hasFailed: boolean;
  card?: { store: StoreStock; isFirst: boolean; hasFailed: boolean; from: View };
}

const begin = (search?: Search): Finding => ({
  view: 'stores',
  search,
  stores: [],
  indexToken: '',
  isLoading: true,
  hasFailed: false,
});

/** State of the page after each event. Answers to outdated requests change nothing. */
export const findInStoreCore = {
  begin,
  showRegions: (now: Finding): Finding => ({ ...now, view: 'regions', isLoading: false }),
  showMore: (now: Finding): Finding => ({ ...now, isLoading: true, hasFailed: false }),

  /** A list that a double press requested twice is added once. */
  answer(now: Finding, search: Search, { stores, indexToken }: StorePage, asked = ''): Finding {
    if (now.search !== search || !now.isLoading || now.indexToken !== asked) return now;
    return { ...now, stores: [...now.stores, ...stores], indexToken, isLoading: false };
  },
  fail: (now: Finding, search: Search): Finding =>
    now.search === search ? { ...now, isLoading: false, hasFailed: true } : now,

  /** Shows the list's data until the store has answered. */
  openCard: (now: Finding, store: StoreStock): Finding => ({
    ...now,
    view: 'card',
    card: {
      store,
      isFirst: store === now.stores[0],
      hasFailed: false,
      from: now.view === 'card' && now.card ? now.card.from : now.view,
    },
  }),
  /** A missing store means that the request failed. */
  answerCard(now: Finding, code: string, store?: StoreStock): Finding {
    const { card } = now;
    if (card?.store.code !== code) return now;
    return {
      ...now,
      card: store
        ? { ...card, store: { ...store, distance: card.store.distance }, hasFailed: false }
        : { ...card, hasFailed: true },
    };
  },
  goBack: ({ card, ...now }: Finding): Finding => ({
    ...now,
    view: now.view === 'card' && card ? card.from : 'regions',
  }),
};
