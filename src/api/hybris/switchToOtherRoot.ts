import { ConfigHelper } from '@/config/ConfigHelper';
import { Device } from '@/platform/Device';
import { HostBundles } from '@/platform/HostBundles';
import { LocalStorage } from '@/storage/LocalStorage';
import { Logger } from '@/utils/Logger';
import { apiReports } from '../reportApiFailure';

async function clearAndSwitch(): Promise<void> {
  try {
    const deviceID = (await Device.getUniqueId()) || 'not available';
    await apiReports.send({ kind: 'unsupportedBackEnd', deviceID });
    // Must be read before the store is emptied.
    const country = ConfigHelper.getCountryCode();
    await LocalStorage.reset();
    await HostBundles.resetBundleOnBadBackend(country, ConfigHelper.getLanguage());
  } catch (error) {
    Logger.error('The app could not be handed to the other root', error);
    runningSwitch = undefined;
  }
}

let runningSwitch: Promise<void> | undefined;

/** Asks the host, once, to switch to the other root, because this back end does not serve the country. */
export function switchToOtherRoot(): Promise<void> {
  runningSwitch ??= clearAndSwitch();
  return runningSwitch;
}
