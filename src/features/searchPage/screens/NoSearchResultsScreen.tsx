import { View } from 'react-native';
import { SearchFace } from '@/components/form/SearchFace';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { NoResultsView } from '@/features/listing/components/NoResultsView';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';

/** A search that found nothing. Pressing the search bar goes back to it. */
export function NoSearchResultsScreen() {
  const navigation = useAppNavigation();
  const { searchString = '' } = useParams<'noSearchResultsScreen'>();
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <View style={styles.bar}>
        <SearchFace searchString={searchString} onBackPress={navigation.goBack} onPress={navigation.goBack} />
      </View>
      <NoResultsView searchItem={searchString} />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  bar: { paddingTop: 8 },
}));
