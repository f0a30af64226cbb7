import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { join, record, text, values } from '../accessor';
import { conceptBuildName, isDebugBuild } from '../build';
import * as reading from '../reading';

/** Reading primitives and facts of the build. */
export const buildAccessors = join(
  {
    getConfigValueForKey: reading.getConfigValueForKey,
    getEnvironment: conceptBuildName,
    /** "prod" in production. */
    getXEnv: text('xEnv'),
    getDeveloperOptionConfig: record('DeveloperOptions', { isSessionPerfTrackingEnabled: false }),
    /** Starts the time for which a chosen department stays the first one. */
    saveTimestamp: (): Promise<void> => LocalStorage.set(LocalStorageKeys.deptSelectedTimeStamp, Date.now()),
  },
  values({
    isDebugMode: isDebugBuild,
    forceUpgradeMessage: text('forceUpgradeMessage'),
    forceUpgradeTitle: text('forceUpgradeTitle'),
    getMaintenanceMessage: text('maintenanceMessage'),
    appStoreLink: text('appStoreLink'),
    playStoreLink: text('playStoreLink'),
    /** Replaces the phone's store on the upgrade screen. */
    storeUrl: text('storeUrl'),
    appleAppId: text('appleAppId'),
  }),
);
