import { useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import type { CountdownTimer } from '@/components/media/useCountdown';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import type { Filter } from '@/features/search/models/Filter';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { SearchButtonType } from '@/features/search/models/SearchButtonType';
import { isAmong, optionValue } from '@/features/search/services/facetChoices';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { SearchActions } from '@/features/search/state/SearchActions';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import { type ActiveFacet, FilterKeys, FilterType } from '@/models/FilterKeys';
import { getCategoryIdFromUrl } from '@/navigation/links/searchCriteria';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { openListingLink } from '../openListingLink';
import { type ListFacts, listingTracker } from '../reports/listingTracker';
import { prepareCategory } from './prepareCategory';
import type { RefineSession } from './useRefineSession';

interface Settings {
  searchKey: string;
  navigation: AppNavigation;
  pageTitle: string;
  pageId?: string;
  facts: ListFacts;
  /** End of the sale that the listing belongs to. */
  timer?: CountdownTimer;
  isFastOnly: boolean;
  /** Shows the products of the filters now in force, from the first page. */
  onShowAllTapped: () => void;
}

/** Place of a category in the listing. */
interface CategoryChip {
  /** Place in the row of categories, from 0. */
  index?: number;
  name?: string;
  link?: string;
}

const CLEAR_ALL = 'clearall';

/** Actions of a listing's controls: filters, order and category. */
export function useListingFilters({
  searchKey,
  navigation,
  pageTitle,
  pageId,
  facts,
  timer,
  isFastOnly,
  onShowAllTapped,
}: Settings) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  /** The facet in the open sheet. */
  const [openFacet, setOpenFacet] = useState('');
  const [isClearAllModalVisible, setClearAllModalVisible] = useState(false);
  const taps = useRef({ category: 0, refine: 0 });

  const activeFilters = (): ActiveFacet[] =>
    SearchSelector.getSearchActiveFilters(store.getState(), searchKey);
  const isApplied = (facet: ActiveFacet): boolean => isAmong(facet, activeFilters());

  /** Screens opened from a listing use its engine. */
  function getRoutes() {
    const state = store.getState();
    if (SearchSelector.getSearchCriteria(state, searchKey).engine === 'bloomreach')
      return { listing: 'productSearchBloomReach', refine: 'blrRefineRevamp' } as const;
    const isNew = ConfigHelper.isFilterRevampEnabled() || ExperimentSelector.plpNewFilter(state) !== null;
    return { listing: 'productSearch', refine: isNew ? 'refineRevamp' : 'refine' } as const;
  }

  /** Starts from the active filters, so that choices abandoned on the refine screen don't slip in. */
  function apply(...actions: { type: string }[]): void {
    dispatch(SearchActions.refineInit(searchKey));
    for (const action of actions) dispatch(action);
    dispatch(SearchActions.applyFilter(searchKey));
    onShowAllTapped();
  }

  /** Opens the listing of a search that has been prepared for it. */
  function onCategorySelected(preparedKey: string, facet: ActiveFacet): void {
    navigation.push(getRoutes().listing, { searchKey: preparedKey, pageId: facet.value, timer });
  }

  function openCategory(facet: ActiveFacet): void {
    // A second tap comes when its listing is open already.
    if (!navigation.isFocused()) return;
    onCategorySelected(prepareCategory(searchKey, facet), facet);
  }

  function onCategorySelectedInPage(facet: ActiveFacet, { index, name, link = '' }: CategoryChip = {}): void {
    // A second tap is ignored.
    if (!navigation.isFocused()) return;
    const title = name ?? facet.value;
    if (ConfigHelper.isVisualNavigationEnabled())
      listingTracker.categoryChosen(facet.value, title, index, facts);
    listingTracker.startCategoryTiming();
    listingTracker.categoryFiltered(facet.value, title);
    // The link of a category may lead to a selection or to another category.
    const isElsewhere = link !== '' && getCategoryIdFromUrl(link) !== facet.value;
    if (isElsewhere) openListingLink(link, { navigation, action: 'push' });
    else openCategory(facet);
  }

  /** Applies an option of the sheet, or removes one that was pressed in the header. */
  function onRefineFacetOptionSelect(facet: ActiveFacet, isActive: boolean): void {
    const isSort = facet.key === FilterKeys.Sort;
    if (isSort && isActive) return;
    if (isCategoryFacet(facet.key)) {
      openCategory(facet);
      return;
    }
    if (isActive) {
      apply(SearchActions.removeFilter(facet, searchKey));
      return;
    }
    listingTracker.filterChosen(facet);
    if (isSort) listingTracker.sorted(facet.value, facts);
    apply(SearchActions.addFilter(facet, searchKey));
  }

  function onButtonClick(button: string): void {
    dispatch(SearchActions.refineInit(searchKey));
    const isCategory = button === SearchButtonType.category;
    const tapKind = isCategory ? 'category' : 'refine';
    listingTracker.buttonPressed(isCategory, taps.current[tapKind]);
    taps.current[tapKind] += 1;
    const shared = { searchKey, onCategorySelectedCallback: onCategorySelected };
    if (isCategory) {
      navigation.push('categoryFilter', { ...shared, currentCategory: pageTitle });
      return;
    }
    navigation.push(getRoutes().refine, {
      ...shared,
      onShowAllTapped,
      pageId,
      pageInfoGa4: facts,
      isFastOnly,
    });
  }

  /** A button of the header: a facet, the order, or all filters. */
  function onFacetOptionSelect(facet: ActiveFacet, isActive = false): void {
    if (isActive && facet.key === CLEAR_ALL) setClearAllModalVisible(true);
    else if (isActive) onRefineFacetOptionSelect(facet, true);
    else if (facet.key === SearchButtonType.category) onButtonClick(facet.key);
    else if (facet.key === SearchButtonType.refine) {
      dispatch(ExperimentActions.sendABTestEvent(PageTypeEvents.PLP_Filter_CLICKED));
      onButtonClick(facet.key);
      listingTracker.filterOpened(facts);
    } else {
      dispatch(ExperimentActions.sendABTestEvent(PageTypeEvents.PLP_SORT_CLICKED));
      if (facet.key !== FilterKeys.Sort) listingTracker.facetOpened(facet.value, facts);
      dispatch(SearchActions.refineInit(searchKey));
      setOpenFacet(facet.key);
    }
  }

  /** An option between the products. */
  function onFilterSelected(filter: Filter, option: FilterOption): void {
    const facet = { key: filter.key, value: optionValue(option) };
    if (isCategoryFacet(filter.key)) onCategorySelectedInPage(facet);
    else if (isApplied(facet)) onShowAllTapped();
    else {
      listingTracker.inlineFilterChosen(facet);
      dispatch(ExperimentActions.sendABTestEvent(listingTracker.inlineExperiment()));
      apply(SearchActions.addFilter(facet, searchKey, filter.type === FilterType.Multiple));
    }
  }

  return {
    openFacet,
    closeFacet: () => setOpenFacet(''),
    isClearAllModalVisible,
    closeClearAll: () => setClearAllModalVisible(false),
    clearAll() {
      setClearAllModalVisible(false);
      apply(SearchActions.clearAllFilters(searchKey));
    },
    /** Applies the choices of the sheet. */
    applyChoices({ active, apply: applySession }: RefineSession) {
      setOpenFacet('');
      for (const facet of active) if (!isApplied(facet)) listingTracker.facetChosen(facet, facts);
      applySession();
      onShowAllTapped();
    },
    onFacetOptionSelect,
    openOrder: () => onFacetOptionSelect({ key: FilterKeys.Sort, value: FilterKeys.Sort }),
    openFilters: () => onFacetOptionSelect({ key: SearchButtonType.refine, value: SearchButtonType.refine }),
    onRefineFacetOptionSelect,
    onCategorySelectedInPage,
    onFilterSelected,
  };
}
