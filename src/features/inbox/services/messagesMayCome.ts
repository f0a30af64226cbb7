import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { openPushSettings } from '@/platform/PushPermission';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { getState } from '@/store/getState';
import { Logger } from '@/utils/Logger';
import { NotificationsActions } from '../state/NotificationsActions';
import { NotificationManager } from './NotificationManager';

/** Reports the phone's permission to the back end and the trackers. */
async function tellWhetherMessagesMayCome(isAllowed: boolean): Promise<void> {
  const profile = UserSelector.getUserProfile(getState()) ?? undefined;
  AnalyticsServiceHelper.trackCDPEvent({ profile, push_notification_subscription: isAllowed });
  await NotificationManager.updateNotificationStatusToServer(isAllowed);
}

/** Reads the phone's permission, and passes it on to all listeners. It holds even if the back end can't be told. */
export async function syncPushPermission(): Promise<boolean> {
  const { status } = await dispatchAndWait<{ status: boolean }>((callback) =>
    NotificationsActions.getNotificationsEnableStatus({ callback }),
  );
  await tellWhetherMessagesMayCome(status).catch((error) =>
    Logger.warn('Sending the notification permission failed', error),
  );
  return status;
}

const reportSwitch = (isOn: boolean) => AnalyticsServiceHelper.trackEnableDisablePN(isOn);

/** The phone asks once only; later its own settings decide. */
export async function allowMessages(): Promise<void> {
  await NotificationManager.switchPushOnPhone(true);
  const { hasPrompted, notificationsEnabled } = await NotificationManager.getPermissionSubscriptionState();
  if (!notificationsEnabled)
    await (hasPrompted ? openPushSettings() : NotificationManager.promptForPushNotification());
  reportSwitch(await syncPushPermission());
}

export async function stopMessages(): Promise<void> {
  await NotificationManager.switchPushOnPhone(false);
  reportSwitch(await syncPushPermission());
}
