/*
 * Reads a message of the engagement kit and offers its nested content through flat getters, which
 * give '' for whatever the content lacks.
 */
import { any, flag, model, number, text } from '@/models/model';
import { DateUtil } from '@/utils/DateUtil';

interface Content {
  title?: string;
  message?: string;
  image?: string;
  url?: string;
  attributes?: { campaign_id?: string; campaign_url?: string };
}

/** A message that the engagement kit keeps. It has the same properties as `Notifications`. */
export class BloomreachNotifications extends model('BloomreachNotifications', {
  content: any<Content>(() => ({})),
  id: text(),
  read: flag(true).key('is_read'),
  time: number().key('create_time'),
}) {
  /**
   * The kit counts in seconds and the date helper gets milliseconds: 1700000000 becomes
   * 1700000000000. A time of 0 counts as none and gives no date.
   */
  get date(): string {
    return this.time ? DateUtil.dayMonthYear(this.time * 1000) : '';
  }
  get campaignID(): string {
    return this.content.attributes?.campaign_id ?? '';
  }
  get campaignURL(): string {
    return this.content.attributes?.campaign_url ?? '';
  }
  get deepLinkURL(): string {
    return this.content.url ?? '';
  }
  /**
   * This kit has a single address, so both names lead to it.
   */
  get link(): string {
    return this.deepLinkURL;
  }
  get imageURL(): string {
    return this.content.image ?? '';
  }
  get heading(): string {
    return this.content.title ?? '';
  }
  get description(): string {
    return this.content.message ?? '';
  }
}
