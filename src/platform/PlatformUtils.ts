import { Device } from './Device';
import { HostBundles } from './HostBundles';

/** Questions about the phone's system; `Device.os` has its name. */
export const PlatformUtils = {
  isAndroid: (): boolean => Device.os === 'android',
  isIOS: (): boolean => Device.os === 'ios',
  getPlatform: (): 'android' | 'ios' => Device.os,
  getPlatformWithUnderscore: (): string => `_${Device.os}`,
  /** Countries that the Broadleaf root serves, as the host reports them. */
  broadleafTerritories: (): Promise<string[]> => HostBundles.getBroadleafTerritories(),
};
