import { any, flag, model, number, one, text } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import { PlatformUtils } from '@/platform/PlatformUtils';

/** A place that is let to an advertiser. */
export class RetailMediaItem extends model('RetailMediaItem', {
  enabled: flag(),
  /** A numbered place on the product page and in the account; in a listing the number of product rows above it. */
  adPosition: number().orNothing(),
  adUnitId: text(),
  /** "300x250" */
  adSize: text(),
}) {}

class RetailMediaHomeContent extends model('RetailMediaHomeContent', {
  /** One place, or a list of them. */
  adInfo: any<object | object[]>(() => []),
}) {
  get ads(): RetailMediaItem[] {
    return ObjectMapper.deserializeArray(RetailMediaItem, [this.adInfo].flat());
  }
}

/** Places of one page, by kind of phone. */
class RetailMediaHome extends model('RetailMediaHome', {
  ios: one(() => RetailMediaHomeContent),
  android: one(() => RetailMediaHomeContent),
}) {
  get ads(): RetailMediaItem[] {
    return (PlatformUtils.isIOS() ? this.ios : this.android).ads;
  }
}

/** Places for advertisements, by page. */
export class RetailMediaGlobal extends model('RetailMediaGlobal', {
  home: one(() => RetailMediaHome),
  plp: one(() => RetailMediaHome),
  pdp: one(() => RetailMediaHome),
  myAccount: one(() => RetailMediaHome).key('my_account'),
}) {}

export type AdPage = 'home' | 'plp' | 'pdp' | 'myAccount';
