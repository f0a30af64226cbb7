import { type PropsWithChildren, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Folding } from '@/components/motion/Folding';
import { PriceLast } from '@/components/product/PriceLast';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { WidgetBoundary } from '@/components/wrappers/WidgetBoundary';
import { ConfigHelper } from '@/config/ConfigHelper';
import { DeliverTo } from '@/features/address/area/DeliverTo';
import { AccountTour } from '@/features/loyalty/onboarding/AccountTour';
import { DataProcessingConsent } from '@/features/session/consent/DataProcessingConsent';
import { UserSelector } from '@/features/session/state/UserSelector';
import { firstPage } from '@/navigation/firstPage';
import { QueueItService } from '@/navigation/QueueItService';
import { fetchNextScreens } from '@/navigation/screenCode';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { cancelTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { departmentIdOf, findButton } from '../department/departments';
import { useDepartments } from '../department/useDepartments';
import { departmentMenu, menuOfPage } from '../menu/departmentMenu';
import { HomeHeaderToolbar } from '../menu/HomeHeaderToolbar';
import { AmpliencePageType } from '../models/AmpliencePageType';
import { ComponentType } from '../models/ComponentType';
import { lazySlot } from '../personal/lazySlot';
import { mergeShopperSlots } from '../personal/mergeShopperSlots';
import { PersonalContext } from '../personal/PersonalPage';
import { usePersonalPage } from '../personal/usePersonalPage';
import { ContentPageList } from '../renderer/ContentPageList';
import { createLinkOpener } from '../renderer/createLinkOpener';
import type { PageFacts } from '../renderer/PageContext';
import { hasPlaceFor } from '../renderer/pageRows';
import { ReviewPrompt } from '../reviews/ReviewPrompt';
import { PageSkeleton } from '../screens/PageSkeleton';
import { BUTTON_ROOM, FloatingButton } from '../scroll/FloatingButton';
import { type HomeScroll, homeScroll } from '../scroll/homeScroll';
import { ScrollingMenu } from '../scroll/ScrollingMenu';
import { DynamicHeroBanner } from '../widgets/DynamicHeroBanner';
import { homeStart } from './homeStart';
import { runSteps, waitBriefly } from './homeSteps';
import { useDynamicHome, useHomeDesign } from './useHomeDesign';

/** Strips above the page that fold away while the shopper scrolls down. */
function ScrollingHead({ scroll, children }: PropsWithChildren<{ scroll: HomeScroll }>) {
  const isHeadFolded = useSyncExternalStore(scroll.subscribe, () => scroll.get().isHeadFolded);
  return <Folding isOpen={!isHeadFolded}>{children}</Folding>;
}

const HeadOffers = lazySlot(({ HeadOffers }) => HeadOffers);
const LoyaltyGreeting = lazySlot(({ LoyaltyGreeting }) => LoyaltyGreeting);
const LiveChat = lazySlot(({ LiveChatButton }) => LiveChatButton);
const PageFoot = lazySlot(({ PageFoot }) => PageFoot);

/** Milliseconds before the code of other screens is fetched, so that the page's own requests go first. */
const PAGE_FIRST = 1000;

function Home() {
  const navigation = useAppNavigation();
  const openLink = useMemo(() => createLinkOpener(navigation), [navigation]);
  const [page, loader] = useDepartments({
    pageType: AmpliencePageType.AmplienceDepartmentPage,
    openLink,
    ...homeStart,
  });
  const { slotName, cmsData } = page;
  const { buttons } = page.departmentList;
  const department = departmentIdOf(slotName);
  const [scroll] = useState(homeScroll);

  useEffect(() => {
    // The trace is for launches that end at the choice of a country.
    cancelTracking(PagePerfBreakPoints.APP_LAUNCH_TO_COUNTRY_SELECTION);
    let isOpen = true;
    const ends: ((() => void) | undefined)[] = [];
    QueueItService.tryEnqueue('home').then(() => {
      if (!isOpen) return;
      ends.push(
        navigation.addListener('focus', () => loader.openSharedDepartment()),
        navigation.getParent()?.addListener('tabPress' as never, () => homeStart.onTabPress?.()),
      );
      startPerformanceTracking(PagePerfBreakPoints.HOME_PAGE_LOAD);
      const page = loader.openFirstDepartment();
      const begin = () => runSteps(homeStart.steps, () => isOpen);
      // Broadleaf begins after the first page.
      if (isHybris) begin();
      else waitBriefly(page).then(begin);
    });
    return () => {
      isOpen = false;
      for (const end of ends) end?.();
    };
  }, [navigation, loader]);

  useEffect(() => {
    if (!isHybris) departmentMenu.set(menuOfPage(cmsData));
  }, [cmsData]);

  const isPageLoaded = cmsData !== undefined;
  const [wasPageLoaded, setWasPageLoaded] = useState(false);
  if (isPageLoaded && !wasPageLoaded) setWasPageLoaded(true);
  useEffect(() => {
    if (!isPageLoaded) return;
    firstPage.markShown();
    const timer = setTimeout(fetchNextScreens, PAGE_FIRST);
    return () => clearTimeout(timer);
  }, [isPageLoaded]);

  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const personal = usePersonalPage(department, cmsData, isSignedIn);
  const content = useMemo(() => mergeShopperSlots(cmsData, personal?.slots), [cmsData, personal]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another department begins at its top.
  useEffect(() => scroll.reset(), [scroll, slotName]);
  const button = findButton(page.departmentList, slotName);
  const design = useHomeDesign(button);

  const slotOrder = useMemo(() => homeStart.slotOrder(department), [department]);
  const facts = useMemo<PageFacts>(
    () => ({
      openLink,
      screenName: 'home',
      actionName: `${department}department`,
      pageType: 'Home',
      pageInfoGa4: {
        listId: '',
        listName: ConfigHelper.getCategoryName(),
        listType: 'dept_reco',
      },
    }),
    [openLink, department],
  );

  const menu = ConfigHelper.isThemeSupport && (
    <ScrollingMenu
      scroll={scroll}
      data={buttons}
      selectedDept={slotName}
      onItemPress={loader.onDepartmentMenuPress}
      design={design.menu}
    />
  );

  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <HomeHeaderToolbar department={button} isHome />
      <ScrollingHead scroll={scroll}>
        <DeliverTo page="home" />
        {!isHybris && menu}
      </ScrollingHead>
      {isHybris && menu}
      <DataProcessingConsent page="home" />
      {wasPageLoaded && (
        <AccountTour>
          <LoyaltyGreeting />
        </AccountTour>
      )}
      <StateAwareComponent
        error={page.loadError}
        onErrorPress={loader.onRetryPress}
        loading={page.loading}
        renderLoading={<PageSkeleton hasMenu={ConfigHelper.isThemeSupport && buttons.length === 0} />}
        renderComponent={
          <PersonalContext value={personal}>
            <View style={styles.page}>
              <ContentPageList
                key={slotName}
                componentData={content}
                slotOrder={slotOrder}
                facts={facts}
                isRefreshing={page.isRefreshing}
                onRefresh={loader.refresh}
                onScroll={scroll.onScroll}
                style={styles.list}
                header={
                  <>
                    {button && design.hero && (
                      <WidgetBoundary name="The department’s own banners">
                        <DynamicHeroBanner department={button} />
                      </WidgetBoundary>
                    )}
                    {!hasPlaceFor(ComponentType.MonetatePromoStrip, content, slotOrder) && <HeadOffers />}
                  </>
                }
                footer={<PageFoot />}
              />
              <FloatingButton
                fabData={button?.fabButton}
                scroll={scroll}
                onPress={openLink}
                otherwise={isHybris && <LiveChat />}
              />
            </View>
          </PersonalContext>
        }
      />
      {isHybris && isPageLoaded && !hasPlaceFor(ComponentType.RatingsReviewsBanner, content, slotOrder) && (
        <ReviewPrompt />
      )}
    </View>
  );
}

/** The shop's first page: its departments, and the page of the selected one. */
export const HomeScreen = () => (
  <PriceLast value={useDynamicHome()}>
    <Home />
  </PriceLast>
);

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { flex: 1 },
  // Focused fields stay clear of the floating button.
  list: { ...({ scrollPaddingBottom: BUTTON_ROOM } as object) },
}));
