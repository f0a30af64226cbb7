import type { Place } from '@/utils/distance';

/** How much of an article one store has. */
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

/** Which stores are looked for: those around a place, those of a region, or both. */
export interface Search extends Partial<Place> {
  region?: StoreRegion;
  /** The shopper took the region from the list, and may go back there. */
  isChosen?: boolean;
}

type View = 'regions' | 'stores' | 'card';

export interface Finding {
  view: View;
  /** Of the stores that are shown; nothing until it is known where to look. */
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

/** What the page shows after each event. An answer to a question that is no longer asked changes nothing. */
export const findInStoreCore = {
  begin,
  showRegions: (now: Finding): Finding => ({ ...now, view: 'regions', isLoading: false }),
  showMore: (now: Finding): Finding => ({ ...now, isLoading: true, hasFailed: false }),

  /** A list that was asked for twice, by a double press, is taken once. */
  answer(now: Finding, search: Search, { stores, indexToken }: StorePage, asked = ''): Finding {
    if (now.search !== search || !now.isLoading || now.indexToken !== asked) return now;
    return { ...now, stores: [...now.stores, ...stores], indexToken, isLoading: false };
  },
  fail: (now: Finding, search: Search): Finding =>
    now.search === search ? { ...now, isLoading: false, hasFailed: true } : now,

  /** The card shows what the list knew until the store itself has answered. */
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
  /** Without a store the question has failed. */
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
