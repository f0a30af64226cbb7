import { useCallback, useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { DeliverTo } from '@/features/address/components/DeliverTo';
import { AccountTour } from '@/features/session/components/AccountTour';
import { DataProcessingConsent } from '@/features/session/consent/DataProcessingConsent';
import { UserSelector } from '@/features/session/state/UserSelector';
import { NavigationUtils } from '@/navigation/NavigationUtils';
import { QueueItService } from '@/navigation/QueueItService';
import { RouteNames } from '@/navigation/RouteNames';
import { StackNames } from '@/navigation/StackNames';
import { fetchNextScreens } from '@/navigation/screenCode';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { ListNamesForScreens } from '@/utils/AppConstants';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { cancelTracking } from '@/utils/performance/traces';
import { departmentIdOf } from '../department/departments';
import { useDepartments } from '../department/useDepartments';
import { DepartmentMenuBar } from '../menu/DepartmentMenuBar';
import { HomeHeaderToolbar } from '../menu/HomeHeaderToolbar';
import { AmpliencePageType } from '../models/AmpliencePageType';
import type { DepartmentButton } from '../models/Department';
import { ContentPageList } from '../renderer/ContentPageList';
import type { PageFacts } from '../renderer/PageContext';
import { ReviewPrompt } from '../reviews/ReviewPrompt';
import { HomeSelector } from '../state/HomeSelector';
import { homeStart } from './homeStart';
import { inTime, runSteps } from './homeSteps';
import { PageSkeleton } from './PageSkeleton';

/** What the page itself still asks for goes first, for so many milliseconds. */
const PAGE_FIRST = 1000;

/** The shop's first page: its departments, and the page of the selected one. */
export function HomeScreen() {
  const navigation = useAppNavigation();
  const isStartingAnew = useSelector(HomeSelector.getReInitialingApp);
  const openLink = useCallback((url: string) => NavigationUtils.navigateToUrl(url, navigation), [navigation]);
  const [page, loader] = useDepartments({
    pageType: AmpliencePageType.AmplienceDepartmentPage,
    openLink,
    ...homeStart,
  });
  const { slotName, cmsData } = page;
  const { buttons } = page.departmentList;
  const department = departmentIdOf(slotName);

  useEffect(() => {
    // Whoever comes here has not been asked for a country.
    cancelTracking(PagePerfBreakPoints.APP_LAUNCH_TO_COUNTRY_SELECTION);
    let isOpen = true;
    let removeFocus = () => {};
    QueueItService.tryEnqueue('home').then(() => {
      if (!isOpen) return;
      removeFocus = navigation.addListener('focus', loader.follow);
      const page = loader.fetchConceptSpecificHomePageData();
      const begin = () => runSteps(homeStart.steps, () => isOpen);
      // One root's steps leave the first page all the room.
      if (isHybris) begin();
      else inTime(page).then(begin);
    });
    return () => {
      isOpen = false;
      removeFocus();
    };
  }, [navigation, loader]);

  const isStanding = cmsData !== undefined;
  useEffect(() => {
    if (!isStanding) return;
    const timer = setTimeout(fetchNextScreens, PAGE_FIRST);
    return () => clearTimeout(timer);
  }, [isStanding]);

  // One root's pages differ for whoever has signed in or out.
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const shopper = useRef(isSignedIn);
  useEffect(() => {
    if (isHybris && shopper.current !== isSignedIn) loader.refresh();
    shopper.current = isSignedIn;
  }, [isSignedIn, loader]);

  const slotOrder = useMemo(() => homeStart.slotOrder(department), [department]);
  const facts = useMemo<PageFacts>(() => {
    const categoryName = ConfigHelper.getCategoryName();
    return {
      openLink,
      stackName: StackNames.home,
      screenName: RouteNames.home,
      categoryName,
      actionName: `${department}department`,
      pageType: ListNamesForScreens.home,
      pageInfoGa4: { listId: '', listName: categoryName, listType: 'deptReco' },
    };
  }, [openLink, department]);
  const openDepartment = useCallback(
    ({ linkUrlText }: DepartmentButton) => loader.onDepartmentMenuPress(linkUrlText),
    [loader],
  );
  const openSearch = () => NavigationUtils.navigateToScreen(navigation, RouteNames.search);

  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <HomeHeaderToolbar department={slotName} navigateToSearchScreen={openSearch} />
      <DeliverTo page="home" />
      {ConfigHelper.isThemeSupport && (
        <DepartmentMenuBar data={buttons} selectedDept={slotName} onItemPress={openDepartment} />
      )}
      <DataProcessingConsent page="home" />
      {isStanding && <AccountTour />}
      <StateAwareComponent
        error={page.loadError}
        onErrorPress={loader.onRetryPress}
        loading={page.loading || isStartingAnew}
        renderLoading={<PageSkeleton hasMenu={ConfigHelper.isThemeSupport && buttons.length === 0} />}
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
      {isHybris && isStanding && <ReviewPrompt />}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({ screen: { flex: 1, backgroundColor: colors.white } }));
