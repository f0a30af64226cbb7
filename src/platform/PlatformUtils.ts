import { Device } from './Device';

/** Questions about the phone's system; `Device.os` has its name. */
export const PlatformUtils = {
  isAndroid: (): boolean => Device.os === 'android',
  isIOS: (): boolean => Device.os === 'ios',
  getPlatform: (): 'android' | 'ios' => Device.os,
  getPlatformWithUnderscore: (): string => `_${Device.os}`,
};
