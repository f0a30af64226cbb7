import { useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { SearchBar } from '@/components/form/SearchBar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { departmentMenu } from '@/features/content/menu/departmentMenu';
import { useDepartmentEntries } from '@/features/listing/hooks/useDepartmentEntries';
import {
  type RecentSearch,
  recentSearches as searchHistory,
} from '@/features/search/services/recentSearches';
import { hasSearchTab } from '@/navigation/hasSearchTab';
import { isOnBloomreach } from '@/navigation/links/searchEngines';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { BLRChangeLanguageMessage } from '../components/BLRChangeLanguageMessage';
import { DefaultSearchList } from '../components/DefaultSearchList';
import { SearchSuggestionList } from '../components/SearchSuggestionList';
import { SpeechToText } from '../components/SpeechToText';
import { TrendingRails } from '../components/TrendingRails';
import { useOpenSearchResult } from '../hooks/useOpenSearchResult';
import { useSuggestions } from '../hooks/useSuggestions';
import { useTrending } from '../hooks/useTrending';
import { reportRecentSearch, trendingPresses } from '../trendingPresses';

/** The electronics shop shows none, because its shoppers search for models. */
const hasDepartments = () => isHybris || !ConfigHelper.isConceptVoltari();

/** The search screen: earlier searches and departments first, suggestions while the shopper types. */
export function SearchScreen() {
  const navigation = useAppNavigation();
  const { shouldFocusKeyboard = false, ...origin } = useParams<'search'>();
  const topCategories = useDepartmentEntries();
  const editorsMenu = useSyncExternalStore(departmentMenu.subscribe, departmentMenu.get);
  const entries = editorsMenu.length > 0 ? editorsMenu : topCategories;
  const departments = hasDepartments() ? entries : [];
  const { searchString, matches, changeSearchString, endSearch } = useSuggestions();
  const [recentSearches, setRecentSearches] = useState<RecentSearch[]>();
  const trending = useTrending();
  const [isListening, setListening] = useState(false);
  useEffect(() => {
    const show = () => void searchHistory.load().then(setRecentSearches);
    show();
    // The shopper may have searched again from a listing above.
    return navigation.addListener('focus', show);
  }, [navigation]);

  const openResult = useOpenSearchResult({
    navigation,
    searchString,
    matches,
    addRecentSearch: async (text) => setRecentSearches(await searchHistory.add(text)),
    onLeave: endSearch,
  });
  const search = (text: string) => changeSearchString(text, true);
  const clearRecentSearches = () => {
    setRecentSearches([]);
    searchHistory.clear();
  };

  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <AboveKeyboard>
        <View style={styles.bar} testID="savContainer">
          <SearchBar
            searchString={searchString}
            canCancel={isHybris && !PlatformUtils.isIOS()}
            onChangeText={changeSearchString}
            onSubmit={openResult.onSubmit}
            onBackPress={
              ConfigHelper.isSearchHeaderEnabled() || !hasSearchTab() ? navigation.goBack : undefined
            }
            onVoicePress={ConfigHelper.isMicFeatureEnabled() ? () => setListening(true) : undefined}
            onScanPress={
              ConfigHelper.isScanningFeatureEnabled()
                ? () => NavigationService.navigationToScreen('scanScreen')
                : undefined
            }
            shouldFocusKeyboard={shouldFocusKeyboard && recentSearches !== undefined}
          />
        </View>
        {isOnBloomreach() && <BLRChangeLanguageMessage searchString={searchString} />}
        {matches.query === '' ? (
          <DefaultSearchList
            recentSearches={recentSearches ?? []}
            departments={departments}
            onRecentSearchClicked={(text) => {
              reportRecentSearch(text);
              search(text);
            }}
            clearRecentSearches={clearRecentSearches}
            onDepartmentPress={openResult.onDepartmentPress}
          >
            {trending && (
              <TrendingRails
                trending={trending}
                presses={trendingPresses(navigation, search, trending.page, origin)}
              />
            )}
          </DefaultSearchList>
        ) : (
          <SearchSuggestionList
            {...openResult}
            searchQuery={searchString}
            matches={matches}
            updateSearchString={search}
          />
        )}
      </AboveKeyboard>
      <SpeechToText
        isModalVisible={isListening}
        onClose={() => setListening(false)}
        updateSearchString={search}
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  // The hint about the scanner hangs over the page below.
  bar: { paddingTop: 8, zIndex: 1 },
}));
