import { hostModule } from './hostModule';

interface PushHost {
  requestPermission(): Promise<boolean>;
}

/** Android asks for each permission by its name. */
interface PermissionHost {
  requestPermission(name: string): Promise<boolean>;
  /** Whether it can still be asked for. */
  checkPermission(name: string): Promise<boolean>;
  showRationaleMessage(name: string): Promise<boolean>;
}

const NAME = 'android.permission.POST_NOTIFICATIONS';
const permissions = () => hostModule<PermissionHost>('PermissionModule');

/** Shows the phone's own question whether messages may come; tells whether they may. */
export const askForPush = async (): Promise<boolean> =>
  (await (permissions()?.requestPermission(NAME) ??
    hostModule<PushHost>('PushNotifications')?.requestPermission())) ?? false;

export const canAskForPush = async (): Promise<boolean> =>
  (await permissions()?.checkPermission(NAME)) ?? false;

/** After a first refusal Android wants a reason given before it asks again, and after a second one it never does. */
export const wantsReasonForPush = async (): Promise<boolean> =>
  (await permissions()?.showRationaleMessage(NAME)) ?? false;
