import { any, flag, model, text } from '@/models/model';
import { DateUtil } from '@/utils/DateUtil';
import { parseJson } from '@/utils/parseJson';

interface Template {
  richPush?: { displayName?: string };
}

interface AdditionalData {
  moeFeatures?: string | Template;
  gcm_webUrl?: string;
  /** Time in milliseconds. */
  MOE_MSG_RECEIVED_TIME?: string | number;
  campaign_url?: string;
  app_extra?: { moe_deeplink?: string; screenData?: { campaign_url?: string } };
}

/** A message that the MoEngage kit keeps. */
export class Notifications extends model('Notifications', {
  id: text(),
  campaignID: text(),
  sentOn: text().key('date'),
  deepLinkURL: text().key('deepLinkUrl'),
  picture: text().key('imageURL'),
  read: flag(),
  heading: text(),
  description: text(),
  additionalData: any<AdditionalData>(() => ({})),
}) {
  /** A carousel has its pictures elsewhere. */
  get imageURL(): string {
    // On one kind of phone, the kit returns it as JSON text.
    const template = parseJson(this.additionalData?.moeFeatures) as Template | null | undefined;
    return template?.richPush?.displayName === 'SimpleImageCarousel' ? '' : this.picture;
  }

  /** Date for shoppers. */
  get date(): string {
    return DateUtil.dayMonthYear(this.sentOn);
  }

  /** The message's own link, or the one in the data for a kind of phone. */
  get link(): string {
    const { gcm_webUrl, app_extra } = this.additionalData ?? {};
    return this.deepLinkURL || gcm_webUrl || app_extra?.moe_deeplink || '';
  }

  get campaignURL(): string {
    const { campaign_url, app_extra } = this.additionalData ?? {};
    return campaign_url || app_extra?.screenData?.campaign_url || '';
  }
}
