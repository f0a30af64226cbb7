import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { trackCampaignURL } from '@/features/analytics/services/campaigns';
import { openFromOutside } from '@/navigation/incomingLinks';
import { isHybris } from '@/root';
import { dispatch } from '@/store/dispatch';
import { Logger } from '@/utils/Logger';
import { withTimeout } from '@/utils/withTimeout';
import { NotificationsActions } from '../state/NotificationsActions';
import { markAsRead } from './inboxKits';
import type { InboxMessage } from './NotificationRepository';

/** Trackers' name for the inbox. */
export const INBOX_SCREEN = 'notification';

const TIMEOUT_MS = 1000;

/** Headings of the messages that ask about a delivery. */
const RATING_HEADINGS = ['Your Feedback matters!', 'رأيك يهمنا!'];

/** Reports the answer to such a message. Only Hybris counts them. */
export function reportDeliveryRating(): void {
  if (!isHybris) return;
  AnalyticsServiceHelper.trackGa4CustomEvent('delivery_nps_notification_clicked', {
    source: 'PUSH NOTIFICATION',
  });
}

/** A message counts as read once it was pressed, also when it leads nowhere or its kit is down. */
export async function openMessage(message: InboxMessage): Promise<void> {
  const { campaignURL, heading, link, read } = message;
  const isStrict = !isHybris || ConfigHelper.isShouldValidateTrackingObject();
  if (RATING_HEADINGS.includes(heading)) reportDeliveryRating();
  if (campaignURL) trackCampaignURL(campaignURL, INBOX_SCREEN, isStrict);
  const marking = read ? undefined : withTimeout(TIMEOUT_MS, markAsRead(message));
  openFromOutside(link);
  // Awaited for a moment, so that the reloaded inbox shows the message as read.
  await marking?.catch((error) => Logger.info('Marking a message as read failed', error));
  dispatch(NotificationsActions.getNotifications());
  dispatch(NotificationsActions.getNotificationsCount());
}
