import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { setFacetNames } from '@/navigation/links/bloomreachFacets';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import type { StoredEngine } from '@/storage/deviceFacts';
import { StorageService } from '@/storage/StorageService';
import { dispatch } from '@/store/dispatch';

const STORED_ENGINES: StoredEngine[] = isHybris
  ? ['isBloomreachMapper', 'isBloomreachSuggestions', 'isProductLookup']
  : ['isBloomreachSearch'];

/** Uses the search engines of the last launch until the new answer is there. */
export async function restoreSearchEngines(): Promise<void> {
  for (const engine of STORED_ENGINES) searchEngines[engine] = await StorageService.wasSearchEngineOn(engine);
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
