/*
 * Keeps the app's own switch, the phone's permission, the store, analytics and the back end in
 * agreement on whether messages may come. Turning messages on or off changes the switch first and
 * then runs the sync, which reads the resulting state through the store and passes it on. That
 * order matters, because the sync reports whatever state it finds.
 */
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { openPushSettings } from '@/platform/PushPermission';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { getState } from '@/store/getState';
import { rememberShopperNow } from '@/store/shopperNow';
import { untilDone } from '@/store/untilDone';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { AndroidOptIn } from '../invitation/AndroidOptIn';
import { NotificationsActions } from '../state/NotificationsActions';
import { NotificationManager } from './NotificationManager';

const ignoreEarlier = lateResponseGuard();

/** Reads the phone's permission, and passes it on to all listeners. It holds even if the back end can't be told yet. */
export async function syncPushPermission(): Promise<boolean> {
  const { status } = await dispatchAndWait<{ status: boolean }>((callback) =>
    NotificationsActions.getNotificationsEnableStatus({ callback }),
  );
  const profile = UserSelector.getUserProfile(getState()) ?? undefined;
  AnalyticsServiceHelper.trackCDPEvent({ profile, push_notification_subscription: status });
  // Both marks are taken before the first attempt, so a newer sync or a change of shopper during
  // that attempt already rules out repeating it.
  const [isCurrent, hasShopperChanged] = [ignoreEarlier(), rememberShopperNow()];
  const tellBackEnd = () => NotificationManager.updateNotificationStatusToServer(status);
  await tellBackEnd().catch(() => {
    // Not awaited, so the caller gets the status while the repeats are still open. Without the
    // condition, an old status could overwrite a newer one or be sent for another shopper.
    untilDone('Sending the notification permission', tellBackEnd, () => isCurrent() && !hasShopperChanged());
  });
  return status;
}

/** The phone asks once or twice, and an older one never; otherwise its own settings decide. */
export async function allowMessages(): Promise<void> {
  // Must come before the state is read: notificationsEnabled also depends on this switch, and
  // would be false even for a phone that already allows messages.
  await NotificationManager.switchPushOnPhone(true);
  const { hasPrompted, notificationsEnabled } = await NotificationManager.getPermissionSubscriptionState();
  const canAsk = !hasPrompted && (PlatformUtils.isIOS() || (await AndroidOptIn.noteWhetherSystemAsks()));
  if (!notificationsEnabled)
    await (canAsk ? NotificationManager.promptForPushNotification() : openPushSettings());
  AnalyticsServiceHelper.trackEnableDisablePN(await syncPushPermission());
}

export async function stopMessages(): Promise<void> {
  await NotificationManager.switchPushOnPhone(false);
  AnalyticsServiceHelper.trackEnableDisablePN(await syncPushPermission());
}
