import { useEffect, useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useOpened } from '@/components/base/useOpened';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { departmentIdOf, findButton } from '../department/departments';
import { useDepartments } from '../department/useDepartments';
import { DepartmentMenuBar } from '../menu/DepartmentMenuBar';
import { DepartmentSideBar, SIDE_BAR_WIDTH } from '../menu/DepartmentSideBar';
import { isDrawn } from '../menu/departmentChoice';
import { HomeHeaderToolbar } from '../menu/HomeHeaderToolbar';
import { AmpliencePageType } from '../models/AmpliencePageType';
import { ContentPageList } from '../renderer/ContentPageList';
import { createLinkOpener } from '../renderer/createLinkOpener';
import type { PageFacts } from '../renderer/PageContext';
import { CategoriesSkeleton } from './CategoriesSkeleton';
import { PageSkeleton } from './PageSkeleton';
import { shopStart } from './shopStart';

/** The shop by category: its departments, and the categories of the selected one. */
export function ShopScreen() {
  const navigation = useAppNavigation();
  const openLink = useMemo(() => createLinkOpener(navigation, 'CATEGORY'), [navigation]);
  const [page, loader] = useDepartments({
    pageType: AmpliencePageType.AmplienceCategoryPage,
    openLink,
    ...shopStart,
  });
  const { slotName, cmsData } = page;
  const { buttons } = page.departmentList;
  const department = departmentIdOf(slotName);
  const useMenuBeside = shopStart.useMenuBeside();
  // Small shops have one page and no departments.
  const isBeside = useMenuBeside && (page.loading || buttons.some(isDrawn));
  const { width } = useWindowDimensions();

  useOpened(shopStart.onScreenOpened);
  useEffect(() => {
    loader.openFirstDepartment();
    return navigation.addListener('focus', () => loader.openSharedDepartment());
  }, [navigation, loader]);

  const slotOrder = useMemo(() => ConfigHelper.getDynamicCategoryPageSlotOrder(department), [department]);
  const facts = useMemo<PageFacts>(
    () => ({
      openLink,
      screenName: 'Categories',
      actionName: `${department}_category`,
      pageType: 'Category',
      isCategoryPage: true,
      width: isBeside ? width - SIDE_BAR_WIDTH : undefined,
    }),
    [openLink, department, isBeside, width],
  );

  const menu = { data: buttons, selectedDept: slotName, onItemPress: loader.onDepartmentMenuPress };
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <HomeHeaderToolbar department={findButton(page.departmentList, slotName)} />
      <View style={isBeside ? styles.beside : styles.below}>
        {isBeside ? <DepartmentSideBar {...menu} /> : <DepartmentMenuBar {...menu} />}
        <View style={styles.content}>
          <StateAwareComponent
            error={page.loadError}
            onErrorPress={loader.onRetryPress}
            loading={page.loading}
            renderLoading={
              isBeside ? <CategoriesSkeleton /> : <PageSkeleton hasMenu={buttons.length === 0} />
            }
            renderComponent={
              <ContentPageList
                key={slotName}
                componentData={cmsData}
                slotOrder={slotOrder}
                facts={facts}
                isRefreshing={page.isRefreshing}
                onRefresh={loader.refresh}
              />
            }
          />
        </View>
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  beside: { flex: 1, flexDirection: 'row' },
  below: { flex: 1 },
  content: { flex: 1 },
}));
