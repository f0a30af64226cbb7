import { hostModule } from './hostModule';

interface PushHost {
  requestPermission(): Promise<boolean>;
}

/** Shows the phone's own question whether messages may come. */
export async function askForPush(): Promise<void> {
  await hostModule<PushHost>('PushNotifications')?.requestPermission();
}
