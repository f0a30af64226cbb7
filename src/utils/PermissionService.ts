import { requestLocation } from '@/platform/Position';
import { Logger } from './Logger';

/** Asks the phone's system for a permission. Every failure is a no. */
export const PermissionService = {
  async askForLocation(): Promise<boolean> {
    try {
      return (await requestLocation()) === 'granted';
    } catch (error) {
      Logger.info('A permission could not be asked for', error);
      return false;
    }
  },
};
