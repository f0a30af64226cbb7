import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { trackCampaignURL } from '@/features/analytics/services/campaigns';
import type { OpenedPush } from '@/platform/PushMessages';
import { isHybris } from '@/root';
import { GAEvents } from '@/utils/AppConstants';
import { INBOX_SCREEN } from './openMessage';

const ASKS_FOR_RATING = 'type=ORDER_DELIVERY';

/** Reports a message that the shopper has pressed outside the app. Its link opens by itself. */
export function pushOpened({ url, campaign }: OpenedPush): void {
  if (campaign) trackCampaignURL(campaign, INBOX_SCREEN, ConfigHelper.isShouldValidateTrackingObject());
  if (isHybris && url.includes(ASKS_FOR_RATING)) {
    AnalyticsServiceHelper.trackGa4CustomEvent(GAEvents.Delivery_NPS_Notification_clicked, {
      source: 'PUSH NOTIFICATION',
    });
  }
}
