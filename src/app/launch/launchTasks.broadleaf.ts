/*
 * Lists the work around a start in two tables of named functions without arguments, one for the
 * start itself and one for the time after the first screen. Some entries call a service directly,
 * others dispatch an action and leave the work to the store.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { areaChoice } from '@/features/address/areaChoice';
import { reportApiCalls } from '@/features/analytics/services/reportApiCalls';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { guestCartToken } from '@/features/cart/broadleaf/guestCartToken';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { signOutNotice } from '@/features/session/services/restoreSession';
import { UserActions } from '@/features/session/state/UserActions';
import { StoreLocatorActions } from '@/features/storeLocator/state/StoreLocatorActions';
import { LocaleService } from '@/i18n/LocaleService';
import { Device } from '@/platform/Device';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { GACustomDimensionKey as Key, GACustomDimensionValue as Value } from '@/utils/AppConstants';
import { CommonUtils } from '@/utils/CommonUtils';
import { askForDesigns, restoreDesigns } from './broadleaf/designRollout';
import { loadSplashVideoData } from './broadleaf/loadSplashVideoData';
import { askForSearchEngines, loadFacetNames, restoreSearchEngines } from './chooseSearchEngines';

/**
 * Looks the store up at each call, so importing this module does not need a store yet.
 */
const dispatch = (action: { type: string }) => StoreProviderService.getStore().dispatch(action);

/**
 * The steps run in order: the installer's name is awaited and reported first, then the login
 * status. If the name cannot be read, the status is not sent either.
 */
async function startUserTracking(): Promise<void> {
  dispatch(AnalyticsActions.trackAppStore({ installer: await Device.getInstallerName() }));
  const value = (await StorageService.isLoggedInUser()) ? Value.loggedIn : Value.guest;
  dispatch(AnalyticsActions.setCustomDimension({ key: Key.loginStatus, value }));
}

/**
 * Ends without a request for the Voltari concept. Otherwise it asks for the configured default
 * area, not for one the shopper chose.
 */
function fetchEstimate(): void {
  if (ConfigHelper.isConceptVoltari()) return;
  dispatch(UserActions.fetchEstimate({ areaCode: ConfigHelper.getDefaultDeliveryEstimateAreaCode() }));
}

/** What is begun at each start once the configuration holds. Nobody waits for it. */
export const launchTasks: Record<string, () => unknown> = {
  restoreArea: areaChoice.restore,
  restoreSearchEngines,
  restoreGuestToken: guestCartToken.restoreLast,
  /** The engine is asked beside the first page, and heard only before anybody has got used to it. */
  chooseDesigns: async () => askForDesigns(await restoreDesigns()),
  reportApiCalls,
  initializeEngine: RecommendationsService.initializeEngine,
  startUserTracking,
  // Wrapped in a function, because a bare dispatch would run while the table is being built.
  trackCodePushId: () => dispatch(AnalyticsActions.trackCodePushId()),
  /** Who chooses another country or language starts anew. */
  trackCountryLanguage: () => dispatch(AnalyticsActions.trackCountryLanguage(LocaleService.current())),
};

/** What can wait until the first screen is open. */
export const idleTasks: Record<string, () => unknown> = {
  explainSignOut: signOutNotice.showIfDue,
  // The import sits inside the task, so the code for reports is loaded when the task runs and does
  // not burden the start.
  reportTraces: async () => (await import('@/features/analytics/performance/reportTraces')).reportTraces(),
  changeAppIcon: CommonUtils.changeAppIconForIOS,
  askForSearchEngines,
  loadFacetNames,
  renewArea: areaChoice.renew,
  loadSplashVideoData,
  getSegmentAmplianceVoucher: () => dispatch(UserActions.getSegmentAmplianceVoucher()),
  fetchEstimate,
  // Takes no arguments and hands the action over when the task runs; the cities arrive through the
  // store, not through a return value.
  getCityList: () => dispatch(StoreLocatorActions.getCityList()),
};
