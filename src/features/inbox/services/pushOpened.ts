import { ConfigHelper } from '@/config/ConfigHelper';
import { trackCampaignURL } from '@/features/analytics/services/campaigns';
import type { OpenedPush } from '@/platform/PushMessages';
import { INBOX_SCREEN, reportIfRating } from './openMessage';

/** Reports a message that the shopper has pressed outside the app. Its link opens by itself. */
export function pushOpened({ url, campaign }: OpenedPush): void {
  if (campaign) trackCampaignURL(campaign, INBOX_SCREEN, ConfigHelper.isShouldValidateTrackingObject());
  reportIfRating(url);
}
