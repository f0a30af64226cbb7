import { readAddress } from '@/navigation/links/address';
import { decodeLink } from '@/utils/decodeAddress';
import { event } from '../events/event';
import { AnalyticsService } from './AnalyticsService';
import { AnalyticsServiceHelper } from './AnalyticsServiceHelper';

/** The campaign that an address names, if any. `isStrict` also wants a source. */
function campaignIn(address: string, isStrict: boolean) {
  // Campaigns are written with "+" for a blank.
  const { parameter } = readAddress(decodeLink(address).replaceAll('+', ' '));
  const fact = (name: string): string => parameter(`utm_${name}`);
  if (!fact('medium') || !fact('campaign') || (isStrict && !fact('source'))) return undefined;
  return event('TrackCampaigns')({
    campaignSource: fact('source'),
    campaignMedium: fact('medium'),
    campaignName: fact('campaign'),
    campaignContent: fact('content'),
    campaignTerm: fact('term'),
  });
}

/** Reports the campaign that has led the shopper here, and the place where it was met. */
export function trackCampaignURL(address: string, screen: string, isStrict: boolean): void {
  const campaign = campaignIn(address, isStrict);
  if (campaign) AnalyticsService.trackEvent(campaign);
  AnalyticsServiceHelper.trackScreenName({ ga: screen });
}
