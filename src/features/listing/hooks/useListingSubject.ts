import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import type { SearchResponse } from '@/features/search/models/SearchResponse';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import type { StoredCriteria } from '@/features/search/state/SearchState';
import type { ActiveFacet } from '@/models/FilterKeys';
import { titleOfListing } from '../heading/listingTitle';
import type { ListingParams } from '../ListingParams';
import { createListFacts } from '../reports/createListFacts';

/** Code that stands for no category. */
const EVERYTHING = 'Home';

/** The category of a listing, as the search wants it; empty for a search through everything. */
function getCategorySelected({ categoryId = '' }: StoredCriteria, active: readonly ActiveFacet[]): string {
  const categoryFacet = active.find(({ key, value }) => isCategoryFacet(key) && value !== EVERYTHING);
  return categoryFacet?.value || categoryId;
}

interface OpenListing {
  searchKey: string;
  params: ListingParams;
  first?: SearchResponse;
  active: readonly ActiveFacet[];
}

/** The listing's subject: its name for shoppers, and its facts for analytics. */
export function useListingSubject({ searchKey, params, first, active }: OpenListing) {
  const criteria = useSelector((root: RootState) => SearchSelector.getSearchCriteria(root, searchKey));
  const { query = '', categoryId } = criteria;
  const category = getCategorySelected(criteria, active);
  const pageTitle = titleOfListing(params, criteria, first, category, active);
  return {
    query,
    pageTitle,
    category,
    pageId: params.pageId ?? categoryId,
    facts: useMemo(
      () => createListFacts(category, pageTitle, query, active),
      [category, pageTitle, query, active],
    ),
  };
}
