import { useTranslation } from '@/i18n/useTranslation';
import type { NavigationNode } from '@/navigation/NavigationNode';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { childrenOrBrands } from '../menu/childrenOrBrands';
import { NavigationRows } from '../menu/NavigationRows';

export interface NodeListParams {
  navigationNode?: NavigationNode;
}

/** The children of a menu entry: a department's categories, or the group's brands. */
export function NodeListScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { navigationNode } = useParams<'departmentListing'>();
  return (
    <ToolbarPage title={navigationNode?.title || t('screenTitle:brands')}>
      <ScrollView testID="nodeList">
        <NavigationRows nodes={childrenOrBrands(navigationNode)} navigation={navigation} />
      </ScrollView>
    </ToolbarPage>
  );
}
