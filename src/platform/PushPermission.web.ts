import { askPhone } from './browser/askPhone';
import { pushSubscription } from './browser/pushSubscription';
import type { PushState } from './PushPermissionTypes';

export type { PushState } from './PushPermissionTypes';

/** Shows the browser's own question whether messages may come, where the sandbox panel doesn't answer it. */
export async function askForPush(): Promise<boolean> {
  const answer = await askPhone('push');
  const isAllowed =
    answer === 'yes' ||
    (answer !== 'no' && (await globalThis.Notification?.requestPermission()) === 'granted');
  pushSubscription.answered(isAllowed);
  if (isAllowed) pushSubscription.turn(true);
  return isAllowed;
}

export const pushState = async (): Promise<PushState> => ({
  hasPrompted: pushSubscription.wasAsked(),
  notificationsEnabled: pushSubscription.isOn(),
});

export const switchPush = async (isOn: boolean): Promise<void> => pushSubscription.turn(isOn);

/** A browser has no such page that could be opened: it is asked once more. */
export const openPushSettings = async (): Promise<void> => {
  await askForPush();
};
