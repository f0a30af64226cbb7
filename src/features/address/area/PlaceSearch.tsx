import { type ReactNode, useMemo, useState } from 'react';
import { View } from 'react-native';
import { SearchBar } from '@/components/form/SearchBar';
import { EmptyStateView } from '@/components/state/EmptyStateView';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { matchesSearch } from '@/utils/matchesSearch';
import { type Place, PlaceList } from './PlaceList';

interface Props {
  places: Place[];
  title: string;
  /** Called after the screen has closed. */
  onPress: (place: Place) => void;
  /** Shown when nothing fits the text. */
  renderEmpty?: (text: string) => ReactNode;
}

/** A whole screen that finds a place of a list by typing. */
export function PlaceSearch({ places, title, onPress, renderEmpty }: Props) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const [text, setText] = useState('');
  const matchingPlaces = useMemo(
    () => places.filter(({ name }) => matchesSearch(text, name)),
    [places, text],
  );

  return (
    <ToolbarPage title={title} barColor={theme.colors.white}>
      <View style={styles.bar}>
        <SearchBar
          searchString={text}
          onChangeText={setText}
          searchHint={title}
          shouldFocusKeyboard
          containerStyle={styles.plain}
          searchBarStyle={styles.field}
        />
      </View>
      {matchingPlaces.length > 0 ? (
        <PlaceList
          places={matchingPlaces}
          testPrefix="foundPlace"
          onPress={(place) => {
            goBack();
            onPress(place);
          }}
        />
      ) : (
        (renderEmpty?.(text) ?? (
          <EmptyStateView text={t('common:noPlaceFound', { text })} testId="txtNoPlace" />
        ))
      )}
    </ToolbarPage>
  );
}

const styles = createStyles(({ layout }) => ({
  bar: { paddingHorizontal: layout.screenPadding, paddingVertical: 8 },
  plain: { borderBottomWidth: 0 },
  field: { marginHorizontal: 0 },
}));
