import { Device } from './Device';
import { HostBundles } from './HostBundles';

/** The only place that features ask which phone they run on. */
export const PlatformUtils = {
  isAndroid: (): boolean => Device.os === 'android',
  isIOS: (): boolean => Device.os === 'ios',
  getPlatform: (): 'android' | 'ios' => Device.os,
  getPlatformWithUnderscore: (): string => `_${Device.os}`,
  /** Countries that the Broadleaf root serves, as the host reports them. */
  broadleafTerritories: (): Promise<string[]> => HostBundles.getBroadleafTerritories(),
};
