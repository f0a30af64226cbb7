import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { trackCampaignURL } from '@/features/analytics/services/campaigns';
import { openFromOutside } from '@/navigation/incomingLinks';
import { PlatformUtils } from '@/platform/PlatformUtils';
import type { OpenedPush } from '@/platform/PushMessagesTypes';
import { INBOX_SCREEN, reportDeliveryRating } from './openMessage';

/** Reports a message that the shopper has pressed outside the app. Its link opens by itself. */
export function reportPushPress({ url, campaign }: OpenedPush): void {
  if (campaign) {
    trackCampaignURL(campaign, INBOX_SCREEN, ConfigHelper.isShouldValidateTrackingObject());
    // Reports about Android phones have no such event.
    if (PlatformUtils.isIOS())
      AnalyticsServiceHelper.trackGa4CustomEvent('notification_clicked_outside', { params: campaign });
  }
  if (url?.includes('type=ORDER_DELIVERY')) reportDeliveryRating();
}

/** Opens the target of a message over the app. Its address also names the campaign. */
export function pressedInApp(url: string): void {
  trackCampaignURL(url, INBOX_SCREEN, ConfigHelper.isShouldValidateTrackingObject());
  openFromOutside(url);
}
