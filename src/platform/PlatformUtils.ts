import { Dimensions } from 'react-native';
import { Device } from './Device';
import { HostBundles } from './HostBundles';

/** The only place that features ask which phone they run on. */
export const PlatformUtils = {
  isAndroid: (): boolean => Device.os === 'android',
  isIOS: (): boolean => Device.os === 'ios',
  getPlatform: (): 'android' | 'ios' => Device.os,
  getPlatformWithUnderscore: (): string => `_${Device.os}`,
  /** The iPhone 8 Plus, 736 points high, is the tallest of the small screens. */
  isiPhoneOlderThanEqual8: (): boolean => Device.os === 'ios' && Dimensions.get('window').height <= 736,
  /** Countries that the Broadleaf root serves, as the host reports them. */
  broadleafTerritories: (): Promise<string[]> => HostBundles.getTerritories(),
};
