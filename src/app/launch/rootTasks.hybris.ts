import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { Device } from '@/platform/Device';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { dispatch } from '@/store/dispatch';

const { INSTALLED_STORE } = LocalStorageKeys;

/** Stores the installer's name, which every call of an Android phone sends. */
async function saveInstaller(): Promise<void> {
  const isFirstRun = (await LocalStorage.get(INSTALLED_STORE)) === null;
  const installer = await Device.getInstallerName();
  await LocalStorage.set(INSTALLED_STORE, installer);
  dispatch(AnalyticsActions.trackAppStore({ installer }));
  if (isFirstRun) dispatch(AnalyticsActions.trackAppInstall());
}

/** Launch tasks of this root only. */
export const rootLaunchTasks = {
  trackAppLaunch: () => dispatch(AnalyticsActions.trackAppLaunch()),
  saveInstaller,
};

export const rootIdleTasks = {};
