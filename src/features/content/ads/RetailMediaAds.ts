import { flag, list, model, number, one, text, texts } from '@/models/model';
import { PlatformUtils } from '@/platform/PlatformUtils';

/** A place that is sold to an advertiser. */
export class RetailMediaItem extends model('RetailMediaItem', {
  enabled: flag(),
  /** A numbered place on the product page and in the account; in a listing the number of product rows above it. */
  adPosition: number().orNothing(),
  adUnitId: text(),
  adSize: text(),
  validAdSizes: texts(),
  adProvider: text(),
  adFoxOwnerId: text(),
  adFoxP1: text(),
}) {}

class RetailMediaHomeContent extends model('RetailMediaHomeContent', {
  /** A page with only one sends it as an object instead of a list. */
  adInfo: list(() => RetailMediaItem),
}) {}

/** Places of one page, by kind of phone. */
class RetailMediaHome extends model('RetailMediaHome', {
  ios: one(() => RetailMediaHomeContent),
  android: one(() => RetailMediaHomeContent),
}) {
  /** The complete ones. */
  get ads(): RetailMediaItem[] {
    return (PlatformUtils.isIOS() ? this.ios : this.android).adInfo.filter(
      ({ enabled, adUnitId, adSize }) => enabled && adUnitId.trim() !== '' && /^\d+x\d+$/.test(adSize),
    );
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
