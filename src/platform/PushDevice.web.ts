import { Device } from './Device';

export const PushDevice = {
  getUserId: Device.getUniqueId,
  getSerialNumber: async (): Promise<string> => (Device.os === 'android' ? Device.getUniqueId() : ''),
};
