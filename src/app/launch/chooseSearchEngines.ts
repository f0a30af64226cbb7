import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { setFacetNames } from '@/navigation/links/bloomreachFacets';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { dispatch } from '@/store/dispatch';

/** Uses the search engines of the last launch until the new answer is there. */
export async function restoreSearchEngines(): Promise<void> {
  if (!isHybris) {
    searchEngines.isBloomreachSearch = await StorageService.isBloomreachEnabledFromMonetate();
    return;
  }
  const [isMapped, isSuggesting, isLookup] = await Promise.all([
    StorageService.isBloomreachMapperEnabledFromMonetate(),
    StorageService.isBloomreachSuggestionEnabledFromMonetate(),
    StorageService.isProductLookupEnabledFromMonetate(),
  ]);
  Object.assign(searchEngines, {
    isBloomreachMapper: isMapped,
    isBloomreachSuggestions: isSuggesting,
    isProductLookup: isLookup,
  });
}

/** Loads Bloomreach's names of facets, because links use those of Algolia. */
export async function loadFacetNames(): Promise<void> {
  const { CmsPageService } = await import('@/features/content/services/CmsPageService');
  const names = await CmsPageService.getBRFacetMappingDetails();
  if (Array.isArray(names)) setFacetNames(names);
}

/** Asks which search engine answers this shopper, and how its listings look. */
export function requestSearchEngines(): void {
  dispatch(ExperimentActions.fetchFilterRevampExperience());
  dispatch(ExperimentActions.fetchHomeScreenAbTestData());
  if (isHybris) {
    dispatch(ExperimentActions.fetchBloomreachMapperABTestExperience());
    dispatch(ExperimentActions.fetchBloomreachSuggestABTestExperience());
    dispatch(ExperimentActions.fetchBLCProductLookupABTestExperience());
  } else dispatch(ExperimentActions.fetchBloomreachABTestExperience());
}
