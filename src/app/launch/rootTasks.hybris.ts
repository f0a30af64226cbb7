import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { Device } from '@/platform/Device';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const { INSTALLED_STORE } = LocalStorageKeys;

/** Stores the installer's name, which every call of an Android phone sends. */
async function saveInstaller(): Promise<void> {
  const isFirstRun = (await LocalStorage.get(INSTALLED_STORE)) === null;
  const installer = await Device.getInstallerName();
  await LocalStorage.set(INSTALLED_STORE, installer);
  AnalyticsServiceHelper.trackAppStore({ installer });
  if (isFirstRun) AnalyticsServiceHelper.trackAppInstall();
}

/** Launch tasks of this root only. */
export const rootLaunchTasks = {
  trackAppLaunch: () => AnalyticsServiceHelper.trackAppLaunch(),
  saveInstaller,
};

export const rootIdleTasks = {};
