import { checkLocation, requestLocation } from '@/platform/Position';
import type { LocationPermission } from '@/platform/PositionTypes';
import { Logger } from './Logger';

/** Permissions that the app asks for: the exact position on Android, the position while in use on iOS. */
const PERMISSIONS = { location: { check: checkLocation, request: requestLocation } };

export type Permission = keyof typeof PERMISSIONS;
type Told = (isGranted: boolean) => void;

const validate = (result: LocationPermission): boolean => result === 'granted';

async function requestPermission(permission: Permission, callback: Told): Promise<void> {
  callback(await PERMISSIONS[permission].request().then(validate, refuse));
}

function refuse(error: unknown): false {
  Logger.info('A permission could not be asked for', error);
  return false;
}

/** Asks the phone's system for a permission. Every failure is a no. */
export const PermissionService = {
  /** Shows the system's question only when there is no permission yet. */
  async permissionChecker(permission: Permission, callback: Told): Promise<void> {
    const isGranted = await PERMISSIONS[permission].check().then(validate, refuse);
    if (isGranted) callback(true);
    else await requestPermission(permission, callback);
  },
};
