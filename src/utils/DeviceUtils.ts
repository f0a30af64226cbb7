import { Device } from '@/platform/Device';
import { ScriptUpdates } from '@/platform/ScriptUpdates';
import { LocalStorage } from '@/storage/LocalStorage';
import { Logger } from './Logger';

const LAST_VERSION = 'LAST_APP_VERSION';

const parts = (version: string): number[] => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** Above 0 when the first version is the later one, 0 for the same: 4.9.2 comes before 4.10.0. */
function versionCompare(first: string, second: string): number {
  const [one, other] = [parts(first), parts(second)];
  for (let at = 0; at < Math.max(one.length, other.length); at++) {
    const difference = (one[at] ?? 0) - (other[at] ?? 0);
    if (difference !== 0) return difference;
  }
  return 0;
}

async function compareWithLastRun(): Promise<boolean> {
  try {
    const last = await LocalStorage.get<string>(LAST_VERSION);
    if (last !== Device.appVersion) await LocalStorage.set(LAST_VERSION, Device.appVersion);
    return last !== null && versionCompare(Device.appVersion, last) > 0;
  } catch (error) {
    Logger.warn('The last app version is not known', error);
    return false;
  }
}

let isUpdated: Promise<boolean> | undefined;

export const DeviceUtils = {
  /** The build number. */
  appVersion: Device.buildNumber,
  getAppVersionRaw: (): string => Device.appVersion,
  /** Version of the running scripts: an update's, or the build's. */
  codeBundleId: ScriptUpdates.running ?? Device.buildNumber,
  getPlatformIdentity: (): string => Device.os,
  getDeviceId: (): Promise<string> => Device.getUniqueId(),
  versionCompare,
  /** True on the first run of a newer version, until the app ends. */
  isAppUpdated(): Promise<boolean> {
    isUpdated ??= compareWithLastRun();
    return isUpdated;
  },
};
