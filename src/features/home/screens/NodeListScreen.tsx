import { ScrollView, View } from 'react-native';
import { NothingYet } from '@/components/state/NothingYet';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationNode } from '@/navigation/NavigationNode';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { MenuBanners } from '../menu/MenuBanners';
import type { MenuContent } from '../menu/menuContent';
import { menuOf } from '../menu/menuOf';
import { NavigationSectionList } from '../menu/NavigationSectionList';
import { useLoadedPage } from './useLoadedPage';

interface Params {
  navigationNode?: NavigationNode;
  title?: string;
  department?: string;
  /** Names a menu that editors keep. */
  deliveryId?: string;
}

const NOTHING: MenuContent = { sections: [], banners: [] };

/** The entries below one of a menu: a department's shelves, or the group's brands. */
export function NodeListScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { navigationNode, title, department, deliveryId } = useParams<Params>();
  const node = navigationNode ?? new NavigationNode();
  const id = deliveryId || node.deliveryId || '';
  const menu = useLoadedPage(() => menuOf(node, id), id || node.navigationData);
  const { sections, banners } = menu.content ?? NOTHING;
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar
        title={title || department || node.title || t('screenTitle:brands')}
        displayBackArrow
        onBackPress={navigation.goBack}
      />
      <StateAwareComponent
        error={menu.error}
        onErrorPress={menu.reload}
        loading={menu.loading}
        empty={sections.length === 0 && banners.length === 0}
        renderEmpty={<NothingYet icon="search" title={t('common:noData')} />}
        renderComponent={
          <ScrollView testID="nodeList">
            <MenuBanners banners={banners} navigation={navigation} />
            <NavigationSectionList nodes={sections} navigation={navigation} />
          </ScrollView>
        }
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({ screen: { flex: 1, backgroundColor: colors.white } }));
