import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import { getHostname, isRootUrl, linkTests } from './links/linkTests';
import { categoryShopKeyword, meaningOf } from './links/meaningOf';
import * as productLinks from './links/productLinks';
import * as searchCriteria from './links/searchCriteria';
import { isOnBloomreach, listingRoute, searchEngines } from './links/searchEngines';
import * as memberScreens from './memberScreens';
import { type Mover, routeInStack } from './mover';
import { NavigationNode } from './NavigationNode';
import { NavigationService } from './NavigationService';
import { navigateToLink, navigateToUrl } from './openLink';
import { navigate } from './openMenuNode';
import { navigateToConceptsPDP } from './openProduct';
import * as otherApps from './otherApps';
import { RouteNames } from './RouteNames';
import type { AppNavigation } from './useAppNavigation';

const FIRST_SCREENS: Partial<Record<string, string>> = {
  [RouteNames.shopStack]: RouteNames.shop,
  [RouteNames.myListStack]: RouteNames.myLists,
  [RouteNames.myAccountStack]: RouteNames.myAccount,
  [RouteNames.basketStack]: RouteNames.basket,
};

/** The router of links, menu entries and screens that several stacks have. */
export const NavigationUtils = {
  // Screens and stacks
  /** The name under which the stack of a screen has another one. */
  getRouteForStack: routeInStack,
  getInitialScreensByStack: (stack: string): string => FIRST_SCREENS[stack] ?? RouteNames.home,
  navigateToScreen: (navigation: Mover, route: string): void =>
    navigation.navigate(routeInStack(route, navigation)),
  navigateToScreenWith: NavigationService.navigationToScreen,
  /** Closes the stack that a screen belongs to, with all its screens. */
  closeModalNavigation: (navigation: AppNavigation): void => (navigation.getParent() ?? navigation).goBack(),
  hideTabBarForNavigation: (navigation: AppNavigation, isHidden: boolean): void =>
    navigation.getParent()?.setOptions({ tabBarStyle: isHidden ? { display: 'none' } : undefined }),

  // Links and menu entries
  navigate,
  navigateToUrl,
  navigateToLink,

  // What an address is and holds
  ...linkTests,
  isRootUrl,
  getHostname,
  ...productLinks,
  ...searchCriteria,
  categoryShopKeyword,
  getDepartmentId: ({ navigationData }: NavigationNode): string => {
    const { kind, id } = meaningOf(navigationData);
    return kind === 'department' ? id : '';
  },
  /** The app opens on this department, for as long as the choice holds. */
  async saveDepartment(path: string): Promise<void> {
    await LocalStorage.set(LocalStorageKeys.defaultDepartment, path.split(/[?#]/)[0]);
    await ConfigHelper.saveTimestamp();
  },
  getBrand: (): string => ConfigHelper.getConceptName(),

  // Products and listings
  navigateToConceptsPDP,
  navigateToProductSearchScreen(
    navigation: Mover,
    stackName: string,
    params: { isCategoryPage?: boolean } = {},
  ): void {
    const trace = params.isCategoryPage ? 'CATEGORY_TO_PLP' : 'HOME_TO_PLP';
    startPerformanceTracking(PagePerfBreakPoints[isOnBloomreach() ? (`${trace}_BLR` as const) : trace]);
    navigation.push(routeInStack(listingRoute(), navigation), { ...params, stackName });
  },
  get isBloomreachSearch(): boolean {
    return searchEngines.isBloomreachSearch;
  },
  isBRMapperEnabled: (): boolean => searchEngines.isBRMapperEnabled,
  isBRSuggestionEnabled: (): boolean => searchEngines.isBRSuggestionEnabled,
  isFCCFeatureEnabled: (): boolean => searchEngines.isFCCFeatureEnabled,
  shouldUseBLCProductLookUpInfoService: (): boolean => searchEngines.isProductLookupEnabled,

  // Pages that several features open
  ...memberScreens,
  ...otherApps,
  getContactUsNavigationNode: (): NavigationNode =>
    new NavigationNode(
      false,
      'STATIC',
      ConfigHelper.getContactUsUrl(),
      I18nService.tComputed('myAccount:contactUs'),
    ),
  navigateToMenuNavigationScreen: (navigation: Mover, title: string, deliveryId: string): void =>
    navigation.push(routeInStack(RouteNames.menuNavigation, navigation), { title, deliveryId }),
  invoiceDetailScreen: (): void =>
    NavigationService.navigationToScreenByStackAction('push', RouteNames.invoiceDetail),
  invoiceDetailRevampScreen: (): void =>
    NavigationService.navigationToScreenByStackAction('push', RouteNames.invoiceDetailRevamp),
};
