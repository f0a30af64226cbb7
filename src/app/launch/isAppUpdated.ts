/*
 * Compares the running version with the stored one, then stores the running one.
 */
import { Device } from '@/platform/Device';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { versionCompare } from '@/utils/versionCompare';

const LAST_VERSION = LocalStorageKeys.LAST_APP_VERSION;

async function compareWithLastRun(): Promise<boolean> {
  const lastVersion = await LocalStorage.get<string>(LAST_VERSION);
  if (lastVersion !== Device.appVersion) await LocalStorage.set(LAST_VERSION, Device.appVersion);
  // Nothing stored means no update, and neither does a downgrade: after 99.0.0 the result is
  // false.
  return lastVersion !== null && versionCompare(Device.appVersion, lastVersion) > 0;
}

let isUpdated: Promise<boolean> | undefined;

/** True on the first run of a newer version, until the app ends. */
export function isAppUpdated(): Promise<boolean> {
  // Keeps the promise, not the result, so simultaneous callers share one comparison. A second one
  // would find the version already overwritten.
  isUpdated ??= compareWithLastRun();
  return isUpdated;
}
