import { Platform } from 'react-native';
import DeviceInfo from 'react-native-device-info';

export const Device = {
  os: Platform.OS as 'android' | 'ios',
  systemVersion: DeviceInfo.getSystemVersion(),
  appVersion: DeviceInfo.getVersion(),
  buildNumber: DeviceInfo.getBuildNumber(),
  getUniqueId: (): Promise<string> => DeviceInfo.getUniqueId(),
  getInstallerName: (): Promise<string> => DeviceInfo.getInstallerPackageName(),
  languages: (): string[] => [Intl.DateTimeFormat().resolvedOptions().locale],
};
