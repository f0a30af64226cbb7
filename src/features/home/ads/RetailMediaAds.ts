import { flag, model, number, one, text, values } from '@/models/model';
import { PlatformUtils } from '@/platform/PlatformUtils';

/** A place that is let to an advertiser. */
export class RetailMediaItem extends model('RetailMediaItem', {
  enabled: flag(),
  /** Among the products of a listing. */
  adPosition: number(),
  adUnitId: text(),
  /** "300x250" */
  adSize: text(),
  validAdSizes: values(),
  adProvider: text(),
  adFoxOwnerId: text(),
  adFoxP1: text(),
}) {}

export class RetailMediaHomeContent extends model('RetailMediaHomeContent', {
  adInfo: one(() => RetailMediaItem),
}) {}

/** One page's place, on each kind of phone. */
export class RetailMediaHome extends model('RetailMediaHome', {
  ios: one(() => RetailMediaHomeContent),
  android: one(() => RetailMediaHomeContent),
}) {
  getAd(platform: string): RetailMediaItem | null {
    if (platform === 'ios') return this.ios.adInfo;
    return platform === 'android' ? this.android.adInfo : null;
  }
}

/** Where the shop lets places, by page. */
export class RetailMediaGlobal extends model('RetailMediaGlobal', {
  home: one(() => RetailMediaHome),
  plp: one(() => RetailMediaHome),
  pdp: one(() => RetailMediaHome),
  myAccount: one(() => RetailMediaHome).key('my_account'),
}) {}

export type AdPage = 'home' | 'plp' | 'pdp' | 'myAccount';

export const phoneOf = (): string => (PlatformUtils.isIOS() ? 'ios' : 'android');
