import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { Device } from '@/platform/Device';
import { StorageService } from '@/storage/StorageService';
import { dispatch } from '@/store/dispatch';
import { requestDesigns, restoreDesigns } from './broadleaf/designRollout';
import { loadSplashVideoData } from './broadleaf/loadSplashVideoData';
import { loadFacetNames } from './chooseSearchEngines';

async function reportInstallerAndLogin(): Promise<void> {
  AnalyticsServiceHelper.trackAppStore({ installer: await Device.getInstallerName() });
  const value = (await StorageService.isLoggedInUser()) ? 'logged_in' : 'guest';
  AnalyticsServiceHelper.setCustomDimension({ key: 'login_status', value });
}

function fetchEstimate(): void {
  if (ConfigHelper.isConceptVoltari()) return;
  dispatch(UserActions.fetchEstimate({ areaCode: ConfigHelper.getDefaultDeliveryEstimateAreaCode() }));
}

/** Launch tasks of this root only. */
export const rootLaunchTasks = {
  /**
   * Asks the engine beside the first page. A late answer is ignored, because the shopper has seen the design by then.
   */
  chooseDesigns: async () => requestDesigns(await restoreDesigns()),
  /** Before the first page: a link that starts the app opens right after it, and needs the names. */
  loadFacetNames,
  reportInstallerAndLogin,
};

export const rootIdleTasks = {
  loadSplashVideoData,
  fetchEstimate,
};
