import { checkLocation, requestLocation } from '@/platform/Position';
import type { LocationPermission } from '@/platform/PositionTypes';
import { Logger } from './Logger';

async function isGranted(request: () => Promise<LocationPermission>): Promise<boolean> {
  try {
    return (await request()) === 'granted';
  } catch (error) {
    Logger.info('A permission could not be asked for', error);
    return false;
  }
}

/** Asks the phone's system for a permission. Every failure is a no. */
export const PermissionService = {
  /** Shows the system's question only when there is no permission yet. */
  askForLocation: async (): Promise<boolean> =>
    (await isGranted(checkLocation)) || (await isGranted(requestLocation)),
};
