import { Linking, Platform } from 'react-native';
import { hostModule } from './hostModule';
import type { PushState } from './PushPermissionTypes';

export type { PushState } from './PushPermissionTypes';

interface Permission {
  hasPrompted?: boolean;
  status?: number;
}

interface PushHost {
  getPermissionState(answer: (state?: Permission & { permissionStatus?: Permission }) => void): void;
  promptForPushNotificationPermission(answer: (isGranted: boolean) => void): void;
  setSubscription(isOn: boolean): Promise<void>;
}

const ALLOWED = 2;

const host = () => hostModule<PushHost>('Onesignal');

/** Shows the phone's own question whether messages may come. */
export const askForPush = async (): Promise<boolean> => {
  const its = host();
  return its ? new Promise((answer) => its.promptForPushNotificationPermission(answer)) : false;
};

export async function pushState(): Promise<PushState> {
  const its = host();
  const state =
    its &&
    (await new Promise<Parameters<Parameters<PushHost['getPermissionState']>[0]>[0]>((answer) =>
      its.getPermissionState(answer),
    ));
  const { hasPrompted = false, status } = (Platform.OS === 'ios' ? state?.permissionStatus : state) ?? {};
  return { hasPrompted, notificationsEnabled: status === ALLOWED };
}

export const switchPush = async (isOn: boolean): Promise<void> => host()?.setSubscription(isOn);

export const openPushSettings = (): Promise<void> => Linking.openSettings();
