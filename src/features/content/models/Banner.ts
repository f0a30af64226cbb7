import { any, flag, list, type ModelClass, model, moment, one, text, texts, values } from '@/models/model';
import { BannerTemplate } from './BannerTemplate';
import { CMSComponent } from './CMSComponent';
import { Media } from './Media';

/** A picture, a film or a link tile of a component. */
export class Banner extends model('Banner', {
  /** "VIDEO" for a film. */
  bannerType: text(),
  bannerTitle: text(),
  bannerTemplateData: one(() => BannerTemplate)
    .key('templateData')
    .orNothing(),
  /** All banners of one component share it: analytics knows the promotion by it. */
  componentId: text(),
  endTime: moment(),
  linkTextList: texts(),
  linkUrlText: text(),
  medias: list(() => Media),
  name: text(),
  buttons: values<Record<string, unknown>>(),
  startTime: moment(),
  /** Pages of the commerce back end have another name for it. */
  urlLink: text().or('linkUrl'),
  urlLinkList: texts(),
  /** The picture with its hotspots, as delivered. */
  mobileImageShoppable: any<Record<string, unknown> | undefined>(),

  // Written in the Broadleaf root only.
  /** Id of the menu that a department of a menu opens. */
  deliveryId: text(),
  bannerTitleColor: text(),
  selectedBannerBackgroundColor: text(),
  promotionName: text(),
  trendingCarousel: one((): ModelClass<CMSComponent> => CMSComponent).orNothing(),
  trackbannerType: text(),
  isFullHeightBanner: flag(),
}) {
  /** Set once its impression has been reported. It says nothing about the content, so pages are compared without it. */
  isTrackSent?: boolean;

  /** Empty when the content names no picture. A film is none. */
  get imageUrl(): string {
    return this.medias.find(({ format }) => !format.endsWith('-stream'))?.url ?? '';
  }
}
