import { askSandbox } from './browser/askSandbox';
import { browserStore } from './browser/browserStore';
import { Device } from './Device';

const store = browserStore('tracking');
const AUTHORIZED = 'authorized';

/** The sandbox panel answers for the shopper. */
export const ATTTrackingManager = {
  getATTTrackingStatus: async (): Promise<string> =>
    Device.os === 'ios' ? (store.get('status') ?? 'notDetermined') : AUTHORIZED,
  getAdvertisingId: Device.getUniqueId,
  async promptForATTTrackingPermission(): Promise<boolean> {
    if (Device.os !== 'ios') return true;
    const answer = await askSandbox('tracking');
    if (answer === AUTHORIZED || answer === 'denied') store.set('status', answer);
    return answer === AUTHORIZED;
  },
};
