import { ConfigHelper } from '@/config/ConfigHelper';
import { UserRepository } from '@/features/session/services/UserRepository';
import { keyValueStore } from '@/platform/KeyValueStore';
import { PushDevice } from '@/platform/PushDevice';
import { askForPush, pushState, switchPush } from '@/platform/PushPermission';
import type { PushState } from '@/platform/PushPermissionTypes';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { StorageService } from '@/storage/StorageService';
import { lateResponseGuard } from '@/utils/lateResponseGuard';

const REGISTERED = LocalStorageKeys.IS_PUSH_DEVICE_REGISTERED;
const ignoreEarlier = lateResponseGuard();

/** Tells the back end whether the signed-in shopper's messages go to this phone. Guests have none. */
async function updateNotificationStatusToServer(isEnabled: boolean): Promise<void> {
  if (!isEnabled && !(await LocalStorage.get(REGISTERED))) return;
  if (!(await StorageService.isLoggedInUser())) return;
  const [notifDeviceId, deviceId] = await Promise.all([PushDevice.getUserId(), PushDevice.getSerialNumber()]);
  // A new phone gets its id only after a while. Messages for an empty one would go nowhere.
  if (!notifDeviceId) throw new Error('The phone has no id for messages yet');
  const isCurrent = ignoreEarlier();
  // Set before the call: the back end may know the phone although its answer never came.
  if (isEnabled) await LocalStorage.set(REGISTERED, true);
  const tell = isEnabled ? UserRepository.addNotificationDevice : UserRepository.removeNotificationDevice;
  await tell({
    data: { appId: ConfigHelper.getAppId(), notifDeviceId, deviceId },
  });
  if (!isEnabled && isCurrent()) await LocalStorage.set(REGISTERED, false);
}

/** The switch in the app, which isn't part of the phone's permission. Stored for both roots. */
const choice = () => keyValueStore('push');

async function getPermissionSubscriptionState(): Promise<PushState> {
  const { hasPrompted, notificationsEnabled } = await pushState();
  return { hasPrompted, notificationsEnabled: notificationsEnabled && !choice().get('isOff') };
}

async function switchPushOnPhone(isOn: boolean): Promise<void> {
  choice().set('isOff', isOn ? '' : 'yes');
  await switchPush(isOn);
}

/** Allowing messages in the phone's dialog also switches them on in the app. */
async function promptForPushNotification(): Promise<boolean> {
  const isAllowed = await askForPush();
  if (isAllowed) await switchPushOnPhone(true);
  return isAllowed;
}

/** Tells the message services whether this phone takes messages, and whose it is. */
export const NotificationManager = {
  getPermissionSubscriptionState,
  switchPushOnPhone,
  promptForPushNotification,
  updateNotificationStatusToServer,
  /** Tries twice: once the session has ended, nobody can take the phone from its shopper's messages. */
  removeNotificationIdFromServer: (): Promise<void> =>
    updateNotificationStatusToServer(false).catch(() => updateNotificationStatusToServer(false)),
};
