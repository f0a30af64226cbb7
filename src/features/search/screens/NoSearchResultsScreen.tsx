import { useMemo } from 'react';
import { View } from 'react-native';
import { NavigationNode } from '@/app/navigation/NavigationNode';
import { NavigationUtils } from '@/app/navigation/NavigationUtils';
import { StackNames } from '@/app/navigation/StackNames';
import { useAppNavigation, useParams } from '@/app/navigation/useAppNavigation';
import { SearchBar } from '@/components/form/SearchBar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CMSPageRenderer } from '@/features/home/renderer/CMSPageRenderer';
import type { PageFacts } from '@/features/home/renderer/PageContext';
import { createStyles } from '@/theme/createStyles';
import { NoResultsView } from '../components/NoResultsView';
import { useDepartmentEntries } from '../hooks/useDepartmentEntries';
import { useNoResultsContent } from '../hooks/useNoResultsContent';
import type { DepartmentEntry } from '../services/departments';

/** A search that found nothing. The bar leads back to it. */
export function NoSearchResultsScreen() {
  const navigation = useAppNavigation();
  const { searchString = '' } = useParams<{ searchString: string }>();
  const departments = useDepartmentEntries();
  const content = useNoResultsContent();
  const slotOrder = useMemo(() => ConfigHelper.getNoSearchResultSlots(), []);
  const facts = useMemo<PageFacts>(
    () => ({
      openLink: (url) => NavigationUtils.navigateToUrl(url, navigation),
      stackName: StackNames.search,
      categoryName: ConfigHelper.getCategoryName(),
    }),
    [navigation],
  );
  const open = ({ title, link }: DepartmentEntry) =>
    NavigationUtils.navigate(new NavigationNode(false, 'CATEGORY', link, title), navigation);
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <View style={styles.bar}>
        <SearchBar
          showBackArrow
          editable={false}
          isSearchHeaderEnabled
          searchString={searchString}
          showIconRight={false}
          onLeftButtonPress={navigation.goBack}
          onViewPress={navigation.goBack}
        />
      </View>
      <NoResultsView searchItem={searchString} departments={departments} onDepartmentPress={open}>
        {content && <CMSPageRenderer componentData={content} slotOrder={slotOrder} facts={facts} />}
      </NoResultsView>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  bar: { paddingTop: 8 },
}));
