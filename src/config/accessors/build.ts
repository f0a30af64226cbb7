import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { join, setting, values } from '../accessor';
import { conceptBuildName, isDebugBuild } from '../build';
import * as reading from '../reading';

/** Reading primitives and facts of the build. */
export const buildAccessors = join(
  {
    getConfigValueForKey: reading.getConfigValueForKey,
    getEnvironment: conceptBuildName,
    /** "prod" in production. */
    getXEnv: setting.text('xEnv'),
    getDeveloperOptionConfig: setting.record('DeveloperOptions', { isSessionPerfTrackingEnabled: false }),
    /** Starts the time for which a chosen department stays the first one. */
    saveTimestamp: (): Promise<void> => LocalStorage.set(LocalStorageKeys.deptSelectedTimeStamp, Date.now()),
  },
  values({
    isDebugMode: isDebugBuild,
    forceUpgradeMessage: setting.text('forceUpgradeMessage'),
    forceUpgradeTitle: setting.text('forceUpgradeTitle'),
    getMaintenanceMessage: setting.text('maintenanceMessage'),
    appStoreLink: setting.text('appStoreLink'),
    playStoreLink: setting.text('playStoreLink'),
    /** Replaces the phone's store on the upgrade screen. */
    storeUrl: setting.text('storeUrl'),
    appleAppId: setting.text('appleAppId'),
  }),
);
