import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { join, recordSetting, textSetting, values } from '../accessor';
import { conceptBuildName, isDebugBuild } from '../build';
import * as reading from '../reading';

/** Reading primitives and facts of the build. */
export const buildAccessors = join(
  {
    getConfigValueForKey: reading.getConfigValueForKey,
    getEnvironment: conceptBuildName,
    /** "prod" in production. */
    getXEnv: textSetting('xEnv'),
    getDeveloperOptionConfig: recordSetting('DeveloperOptions', { isSessionPerfTrackingEnabled: false }),
    /** Starts the time for which a chosen department stays the first one. */
    saveTimestamp: (): Promise<void> => LocalStorage.set(LocalStorageKeys.deptSelectedTimeStamp, Date.now()),
  },
  values({
    isDebugMode: isDebugBuild,
    forceUpgradeMessage: textSetting('forceUpgradeMessage'),
    forceUpgradeTitle: textSetting('forceUpgradeTitle'),
    getMaintenanceMessage: textSetting('maintenanceMessage'),
    appStoreLink: textSetting('appStoreLink'),
    playStoreLink: textSetting('playStoreLink'),
    /** Replaces the phone's store on the upgrade screen. */
    storeUrl: textSetting('storeUrl'),
    appleAppId: textSetting('appleAppId'),
  }),
);
