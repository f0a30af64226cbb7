import { Linking, Platform } from 'react-native';
import type { HostModules, PushPermission } from './HostModules';
import { hostModule } from './hostModule';
import type { PushState } from './PushPermissionTypes';

const NAME = 'android.permission.POST_NOTIFICATIONS';
const ALLOWED = 2;

const push = () => hostModule('Onesignal');
const permissions = () => hostModule('PermissionModule');

const prompt = (host: HostModules['Onesignal']): Promise<boolean> =>
  new Promise((answer) => host.promptForPushNotificationPermission(answer));

/** Shows the phone's prompt for notifications; tells whether they are allowed. */
export async function askForPush(): Promise<boolean> {
  const host = push();
  return (await (permissions()?.requestPermission(NAME) ?? (host && prompt(host)))) ?? false;
}

export const canAskForPush = async (): Promise<boolean> =>
  (await permissions()?.checkPermission(NAME)) ?? false;

/** Tells whether Android wants a reason to be shown first: after one refusal it does, after two it never asks again. */
export const wantsReasonForPush = async (): Promise<boolean> =>
  (await permissions()?.showRationaleMessage(NAME)) ?? false;

export async function pushState(): Promise<PushState> {
  const host = push();
  const state =
    host && (await new Promise<PushPermission | undefined>((answer) => host.getPermissionState(answer)));
  const { hasPrompted = false, status } = (Platform.OS === 'ios' ? state?.permissionStatus : state) ?? {};
  return { hasPrompted, notificationsEnabled: status === ALLOWED };
}

export const switchPush = async (isOn: boolean): Promise<void> => push()?.setSubscription(isOn);

export const openPushSettings = (): Promise<void> => Linking.openSettings();
