import type { StorePage, StoreStock } from '@/features/product/models/StoreStock';
import { copyWith } from '@/models/model';
import type { Position } from '@/platform/PositionTypes';

export interface StoreRegion {
  isoCode: string;
  name: string;
}

/** Looks for stores around a place, in a region, or both. */
export interface Search extends Partial<Position> {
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

const startSearch = (search?: Search): Finding => ({
  view: 'stores',
  search,
  stores: [],
  indexToken: '',
  isLoading: true,
  hasFailed: false,
});

/** State of the page after each event. Answers to outdated requests change nothing. */
export const findInStoreCore = {
  startSearch,
  showRegions: (finding: Finding): Finding => ({ ...finding, view: 'regions', isLoading: false }),
  showMore: (finding: Finding): Finding => ({ ...finding, isLoading: true, hasFailed: false }),

  /** A list that a double press requested twice is added once. */
  addPage(finding: Finding, search: Search, { stores, indexToken }: StorePage, requestedToken = ''): Finding {
    if (finding.search !== search || !finding.isLoading || finding.indexToken !== requestedToken)
      return finding;
    return { ...finding, stores: [...finding.stores, ...stores], indexToken, isLoading: false };
  },
  failSearch: (finding: Finding, search: Search): Finding =>
    finding.search === search ? { ...finding, isLoading: false, hasFailed: true } : finding,

  /** Shows the list's data until the store has answered. */
  openCard: (finding: Finding, store: StoreStock): Finding => ({
    ...finding,
    view: 'card',
    card: {
      store,
      isFirst: store === finding.stores[0],
      hasFailed: false,
      from: finding.view === 'card' && finding.card ? finding.card.from : finding.view,
    },
  }),
  /** A missing store means that the request failed. */
  updateCard(finding: Finding, code: string, store?: StoreStock): Finding {
    const { card } = finding;
    if (card?.store.code !== code) return finding;
    return {
      ...finding,
      card: store
        ? { ...card, store: copyWith(store, { distance: card.store.distance }), hasFailed: false }
        : { ...card, hasFailed: true },
    };
  },
  goBack: ({ card, ...finding }: Finding): Finding => ({
    ...finding,
    view: finding.view === 'card' && card ? card.from : 'regions',
  }),
};
