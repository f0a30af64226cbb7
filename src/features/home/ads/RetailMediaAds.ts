import { any, flag, model, number, one, text, values } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import { PlatformUtils } from '@/platform/PlatformUtils';

/** A place that is let to an advertiser. */
export class RetailMediaItem extends model('RetailMediaItem', {
  enabled: flag(),
  /** On the product page and in the account a numbered place, in a listing the rows of products above it. */
  adPosition: number().orNothing(),
  adUnitId: text(),
  /** "300x250" */
  adSize: text(),
  validAdSizes: values(),
}) {}

class RetailMediaHomeContent extends model('RetailMediaHomeContent', {
  /** One place, or a list of them. */
  adInfo: any<object | object[]>(() => []),
}) {
  get ads(): RetailMediaItem[] {
    return ObjectMapper.deserializeArray(RetailMediaItem, [this.adInfo].flat());
  }
}

/** One page's places, on each kind of phone. */
class RetailMediaHome extends model('RetailMediaHome', {
  ios: one(() => RetailMediaHomeContent),
  android: one(() => RetailMediaHomeContent),
}) {
  get ads(): RetailMediaItem[] {
    return (PlatformUtils.isIOS() ? this.ios : this.android).ads;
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
