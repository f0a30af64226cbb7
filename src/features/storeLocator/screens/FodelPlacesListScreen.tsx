import { ActivityIndicator, View } from 'react-native';
import type { PlaceDetail, PlaceSuggestion } from '@/api/placeSearch';
import { Touchable } from '@/components/button/Touchable';
import { Divider } from '@/components/list/Divider';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { FlatList } from '@/platform/FlatList';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { SearchPage } from '../components/SearchPage';
import { usePlaceSearch } from '../hooks/usePlaceSearch';

export interface PlaceSearchParams {
  /** True when searching for an address, not for a store. */
  isAddressPlacesSearchPage?: boolean;
  /** Called with the chosen place, once the search has closed. */
  onPlaceSelectedCallback: (place: PlaceDetail) => void;
}

/** Finds a place on the map by its name. */
export function FodelPlacesListScreen() {
  const { t } = useTranslation();
  const { goBack, isFocused } = useAppNavigation();
  const { isAddressPlacesSearchPage = false, onPlaceSelectedCallback } = useParams<'fodelPlacesList'>();
  const search = usePlaceSearch((place) => {
    // The map must not move after the shopper has gone back.
    if (!isFocused()) return;
    goBack();
    onPlaceSelectedCallback?.(place);
  });
  const { state, suggestions, text } = search;

  const renderPlace = ({ item }: { item: PlaceSuggestion }) => {
    const [name, ...rest] = item.description.split(/[,،]\s*/);
    return (
      <Touchable onPress={() => search.pick(item.place_id)} style={styles.place} testID="placeSuggestion">
        {search.pendingId === item.place_id ? (
          <ActivityIndicator size={20} color={theme.colors.gray} />
        ) : (
          <FontIcon name="marker" size={20} color={theme.colors.gray} />
        )}
        <View style={styles.names}>
          <Text textType="bold">{name}</Text>
          <Text type="small" isQuiet>
            {wordList(rest)}
          </Text>
        </View>
      </Touchable>
    );
  };

  return (
    <SearchPage
      title={t(isAddressPlacesSearchPage ? 'fodel:searchDeliveryLocation' : 'checkOut:selectPickupPoint')}
      hint={t('fodel:searchStorePlaceHolderDefault')}
      text={text}
      onChangeText={search.setText}
    >
      <StateAwareComponent
        error={state === 'failed' ? t('fodel:placesFailed') : ''}
        onErrorPress={search.retry}
        loading={state === 'searching' && suggestions.length === 0}
        empty={suggestions.length === 0}
        renderEmpty={
          <Text isQuiet style={styles.hint} testID="placesHint">
            {t(state === 'found' ? 'fodel:noPlaces' : 'fodel:typeMore')}
          </Text>
        }
        renderComponent={
          <FlatList
            data={suggestions}
            renderItem={renderPlace}
            keyExtractor={({ place_id }) => place_id}
            ItemSeparatorComponent={Divider}
            keyboardDismissMode="on-drag"
          />
        }
      />
    </SearchPage>
  );
}

const styles = createStyles(() => ({
  place: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 14 },
  names: { flex: 1, gap: 2 },
  hint: { textAlign: 'center', padding: 32 },
}));
