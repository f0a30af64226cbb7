import { type ReactNode, useMemo, useState } from 'react';
import { View } from 'react-native';
import { SearchBar } from '@/components/form/SearchBar';
import { EmptyStateView } from '@/components/state/EmptyStateView';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { isFound } from '@/utils/foldText';
import { type Place, PlaceList } from './PlaceList';

interface Props {
  places: Place[];
  title: string;
  /** The screen is closed by then. */
  onPress: (place: Place) => void;
  /** Shown when nothing fits the text. */
  nothingFor?: (text: string) => ReactNode;
}

/** A whole screen that finds a place of a list by typing. */
export function PlaceSearch({ places, title, onPress, nothingFor }: Props) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const [text, setText] = useState('');
  const found = useMemo(() => places.filter(({ name }) => isFound(text, name)), [places, text]);

  return (
    <View style={styles.screen}>
      <StatusBarColor barColor={theme.colors.white} />
      <NavToolbar title={title} displayBackArrow onBackPress={goBack} />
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
      {found.length > 0 ? (
        <PlaceList
          places={found}
          testPrefix="foundPlace"
          onPress={(place) => {
            goBack();
            onPress(place);
          }}
        />
      ) : (
        (nothingFor?.(text) ?? (
          <EmptyStateView text={t('common:noPlaceFound', { text })} testId="txtNoPlace" />
        ))
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  bar: { paddingHorizontal: layout.screenPadding, paddingVertical: 8 },
  plain: { borderBottomWidth: 0 },
  field: { marginHorizontal: 0 },
}));
