import { Platform } from 'react-native';
import { hostModule } from './hostModule';

const host = () => hostModule('Onesignal');

/** The ids under which message services know this phone. */
export const PushDevice = {
  getUserId: async (): Promise<string> => (await host()?.getOneSignalUserId()) ?? '',
  /** Only Android phones tell it. */
  getSerialNumber: async (): Promise<string> =>
    (Platform.OS === 'android' && (await host()?.getDeviceSerialNumber?.())) || '',
};
