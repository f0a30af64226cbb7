import { View } from 'react-native';
import { SearchBar } from '@/components/form/SearchBar';
import { createStyles } from '@/theme/createStyles';
import { NavigationLogo } from './NavigationLogo';

interface Props {
  navigateToSearchScreen: () => void;
}

/** The shop's sign, and the way to search it. */
export function HomeHeaderToolbar({ navigateToSearchScreen }: Props) {
  return (
    <View style={styles.toolbar}>
      <NavigationLogo />
      <SearchBar
        editable={false}
        showIconRight={false}
        onViewPress={navigateToSearchScreen}
        containerStyle={styles.search}
        searchBarStyle={styles.bar}
      />
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: layout.screenPadding,
    paddingVertical: 8,
    backgroundColor: colors.white,
  },
  search: { flex: 1, borderBottomWidth: 0 },
  bar: { marginHorizontal: 0 },
}));
