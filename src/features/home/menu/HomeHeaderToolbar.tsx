import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { SearchBar } from '@/components/form/SearchBar';
import { barLook } from '@/components/toolbar/barLook';
import { NotificationBell } from '@/features/inbox/components/NotificationBell';
import { createStyles } from '@/theme/createStyles';
import { HomeSelector } from '../state/HomeSelector';
import { NavigationLogo } from './NavigationLogo';

interface Props {
  /** Whose search suggestions take turns in the bar. */
  department?: string;
  navigateToSearchScreen: () => void;
}

type Suggestions = Partial<Record<string, { value: string | null }[]>> | null;

/** The shop's sign, and the way to search it. */
export function HomeHeaderToolbar({ department = '', navigateToSearchScreen }: Props) {
  const suggestions = useSelector(HomeSelector.getSearchDynamicPlaceholders) as Suggestions;
  const { ground, ink } = barLook();
  return (
    <View style={[styles.toolbar, { backgroundColor: ground }]}>
      <NavigationLogo />
      <SearchBar
        editable={false}
        showIconRight={false}
        searchPlaceholderTexts={suggestions?.[department]}
        onViewPress={navigateToSearchScreen}
        containerStyle={styles.search}
        searchBarStyle={styles.bar}
      />
      <NotificationBell color={ink} />
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: layout.screenPadding,
    paddingVertical: 8,
  },
  search: { flex: 1, borderBottomWidth: 0 },
  bar: { marginHorizontal: 0, height: 36, minHeight: 36 },
}));
