import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { isMissing } from '@/api/isMissing';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { useListing } from '@/components/list/useListing';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import type { SearchCriteria, SearchEngine } from '@/features/search/models/SearchCriteria';
import type { SearchResponse } from '@/features/search/models/SearchResponse';
import { searchProducts } from '@/features/search/services/searchProducts';
import { currentEngine } from '@/features/search/services/usesMapper';
import { listingSearch } from '@/features/search/state/listingSearch';
import { SearchActions } from '@/features/search/state/SearchActions';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import { I18nService } from '@/i18n/I18nService';
import { FilterKeys } from '@/models/FilterKeys';
import type { SearchProduct } from '@/models/SearchProduct';
import { searchEngines } from '@/navigation/links/searchEngines';
import { CommonActions } from '@/store/CommonActions';
import { isPreparedSearch, resolveSearchKey } from '../filters/searchKeys';
import type { ListingParams } from '../ListingParams';

interface Answer {
  items: readonly SearchProduct[];
  totalHits: number;
  response: SearchResponse;
}

interface Settings {
  /** The engine, for listings that aren't opened from another one. */
  engine?: SearchEngine;
  params: ListingParams;
  onFirstPage?: (response: SearchResponse) => void;
}

const idOf = ({ id }: SearchProduct): string => id;

/** A listing over the search index: its own search in the store, its products page by page. */
export function useSearchListing({ engine, params, onFirstPage }: Settings) {
  const store = useStore<RootState>();
  // A listing is set up once, when it opens.
  const [opening] = useState({ ...params, engine: engine ?? currentEngine() });
  const [searchKey] = useState(() => resolveSearchKey(params.searchKey));
  const [first, setFirst] = useState<SearchResponse>();
  const latest = useLatest(onFirstPage);

  /** The same for all pages: otherwise a page would repeat or skip products. */
  const ranking = useRef<Pick<SearchCriteria, 'order' | 'queryFcc'>>({});

  async function load(page: number): Promise<Answer> {
    const state = store.getState();
    const active = SearchSelector.getActiveFilters(state, searchKey);
    const criteria = listingSearch(state, searchKey, active);
    if (page === 0) ranking.current = { order: criteria.order, queryFcc: criteria.queryFcc };
    try {
      const response = await searchProducts({ ...criteria, ...ranking.current, page });
      return { items: response.products, totalHits: response.totalHits, response };
    } catch (error) {
      const order = active.find(({ key }) => key === FilterKeys.Sort);
      if (!isMissing(error) || !(order || criteria.order)) throw error;
      // The index has a copy for each order, and this one is missing. The products are still there.
      if (order) {
        store.dispatch(SearchActions.removeFilter(order, searchKey));
        AlertHelper.error({ message: I18nService.t('discovery:sortMissing') });
      } else searchEngines.relevanceSuffix = '';
      return load(page);
    }
  }

  /** Header and filters use the facets of the answer, without another request. */
  function storeFirstPage({ response }: Answer, page: number): void {
    if (page > 0) return;
    store.dispatch(SearchActions.storeFacets(response, searchKey));
    setFirst(response);
    latest.current?.(response);
  }

  const [state, loader] = useListing<SearchProduct, Answer>({
    load,
    idOf,
    isExtra: ({ isSponsoredProduct }) => isSponsoredProduct,
    onResponse: storeFirstPage,
  });

  useEffect(() => {
    const { searchCriteria = {}, isResetSearchProducts, engine } = opening;
    if (!isPreparedSearch(searchKey))
      store.dispatch(SearchActions.updateSearchCriteria({ ...searchCriteria, engine }, searchKey));
    loader.reload({ isEmptied: isResetSearchProducts });
    store.dispatch(ExperimentActions.getSearchRecommendation());
    return () => {
      store.dispatch(CommonActions.forgetSearch(searchKey));
    };
  }, [opening, searchKey, store, loader]);

  // Large items come from the warehouse of the shopper's area, and another warehouse has other items.
  const warehouse = useSelector(({ areaSelection }: RootState) => areaSelection.area.warehouseCode);
  const loadedWarehouse = useRef(warehouse);
  useEffect(() => {
    if (opening.engine !== 'bloomreach' || loadedWarehouse.current === warehouse) return;
    loadedWarehouse.current = warehouse;
    loader.reload();
  }, [opening, loader, warehouse]);

  return { searchKey, first, state, loader };
}
