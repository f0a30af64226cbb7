import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { Pages } from '@/features/experiments/vocabulary';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';

/** A start goes by what the last one heard, until it hears anew. */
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
    isBRMapperEnabled: isMapped,
    isBRSuggestionEnabled: isSuggesting,
    isProductLookupEnabled: isLookup,
  });
}

/** Which engine answers is decided for each shopper. */
export function askForSearchEngines(): void {
  const { dispatch } = StoreProviderService.getStore();
  const page = { pageName: Pages.HOME };
  if (isHybris) {
    dispatch(RecommendationActions.fetchBloomreachMapperABTestExperience(page));
    dispatch(RecommendationActions.fetchBloomreachSuggestABTestExperience(page));
    dispatch(RecommendationActions.fetchBLCProductLookupABTestExperience(page));
  } else dispatch(RecommendationActions.fetchBloomreachABTestExperience(page));
}
