import { Platform } from 'react-native';
import { hostModule } from './hostModule';

const host = () => hostModule('RNATTUtility');

/** Tells whether other companies may track the shopper across apps. Only iOS asks this. */
export const ATTTrackingManager = {
  async getATTTrackingStatus(): Promise<string> {
    if (Platform.OS !== 'ios') return 'authorized';
    const tracking = host();
    return tracking ? new Promise((answer) => tracking.getATTTrackingStatus(answer)) : 'notDetermined';
  },
  getAdvertisingId: async (): Promise<string> => (await host()?.getAdvertisingId()) ?? '',
  async promptForATTTrackingPermission(): Promise<boolean> {
    if (Platform.OS !== 'ios') return true;
    return (
      (await host()
        ?.promptForATTTrackingPermission()
        .catch(() => false)) ?? false
    );
  },
};
