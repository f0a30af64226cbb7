import { loadErrorTexts } from '@/config/errorTexts';
import { areaChoice } from '@/features/address/area/areaChoice';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { reportApiCalls } from '@/features/analytics/services/reportApiCalls';
import { HomeActions } from '@/features/content/state/HomeActions';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { signOutNotice } from '@/features/session/services/restoreSession';
import { LocaleService } from '@/i18n/LocaleService';
import { appRoot } from '@/root';
import { SharedStorage } from '@/storage/SharedStorage';
import { SharedStorageKeys } from '@/storage/SharedStorageKeys';
import { loadIntoStore } from '@/store/loadIntoStore';
import { requestSearchEngines, restoreSearchEngines } from './chooseSearchEngines';
import { isStepDone } from './launchFacts';
import { rootIdleTasks, rootLaunchTasks } from './rootTasks';
import { changeAppIcon } from './seasonalIcon';

/** Tasks of each start once the configuration is loaded. Nothing waits for them. */
export const launchTasks: Record<string, () => unknown> = {
  restoreArea: areaChoice.restore,
  saveRootTag: () => SharedStorage.set(SharedStorageKeys.APP_ROOT_TAG, appRoot),
  restoreSearchEngines,
  reportApiCalls,
  initializeEngine: RecommendationsService.initializeEngine,
  ...rootLaunchTasks,
  trackCodePushId: () => AnalyticsServiceHelper.trackCodePushId(),
  /** Reported at each start, since a change restarts the app. Until the first choice, both are only a guess. */
  trackCountryLanguage: async () =>
    (await isStepDone('countryLanguage')) &&
    AnalyticsServiceHelper.trackCountryLanguage(LocaleService.current()),
};

/** Tasks that can wait until the first page is shown. */
export const idleTasks: Record<string, () => unknown> = {
  loadErrorTexts,
  explainSignOut: signOutNotice.showIfDue,
  reportTraces: async () => (await import('@/features/analytics/performance/reportTraces')).reportTraces(),
  changeAppIcon,
  requestSearchEngines,
  renewArea: areaChoice.reloadArea,
  getSegmentVouchers: () => loadIntoStore(HomeActions.getSegmentVouchers()),
  ...rootIdleTasks,
};
