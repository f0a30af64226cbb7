import { askSandbox } from './browser/askSandbox';
import { pushSubscription } from './browser/pushSubscription';
import type { PushState } from './PushPermissionTypes';

const answers: Partial<Record<string, boolean>> = { yes: true, no: false };

/** Shows the browser's prompt for notifications, unless the sandbox panel answers it. */
export async function askForPush(): Promise<boolean> {
  const isAllowed =
    answers[await askSandbox('push')] ?? (await globalThis.Notification?.requestPermission()) === 'granted';
  pushSubscription.answered(isAllowed);
  if (isAllowed) pushSubscription.turn(true);
  return isAllowed;
}

export async function canAskForPush(): Promise<boolean> {
  return (await askSandbox('push')) in answers || globalThis.Notification?.permission === 'default';
}

/** Browsers need no reason. */
export const wantsReasonForPush = async (): Promise<boolean> => false;

export const pushState = async (): Promise<PushState> => ({
  hasPrompted: pushSubscription.wasAsked(),
  notificationsEnabled: pushSubscription.isAllowed(),
});

export const switchPush = async (isOn: boolean): Promise<void> => pushSubscription.turn(isOn);

/** Browsers have no such settings page, so the question is repeated. */
export const openPushSettings = async (): Promise<void> => {
  await askForPush();
};
