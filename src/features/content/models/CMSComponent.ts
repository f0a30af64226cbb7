import { any, flag, list, model, moment, one, text, texts } from '@/models/model';
import { Banner } from './Banner';
import { Media } from './Media';

/** A picture in several formats, of which the first counts. */
class MediaHolder extends model('MediaHolder', { medias: list(() => Media) }) {}

class Link extends model('Link', { linkName: text(), url: text() }) {}

export class CMSMessages extends model('CMSMessages', {
  CMSMessagesImages: list(() => Media).key('images'),
  description: text(),
  title: text(),
}) {}

export class TargetedDeptRecommendations extends model('TargetedDeptRecommendations', {
  title: text(),
  strategy: text(),
}) {}

class DepartmentRecommendations extends model('departmentRecommendations', {
  registeredDeptRecommendations: one(() => TargetedDeptRecommendations).key('registered'),
  guestDeptRecommendations: one(() => TargetedDeptRecommendations).key('guest'),
}) {}

/** An entry of an accordion. */
export class ContentItem extends model('ContentItem', {
  title: text(),
  translatedTitle: text(),
  description: text(),
  image: text(),
  subCategories: list(() => Banner).or('trendingBanners'),
  /** Shown below the categories. */
  bannersImages: list(() => Banner),
  isBottomBannerAutoScrollEnabled: flag(),
}) {}

/** A piece of a page. Its type decides which widget draws it. */
export class CMSComponent extends model('CMSComponent', {
  type: text(),
  /** Names the theme's layout for sizes and picture templates. */
  layoutName: text(),
  rotatingImagesData: list(() => Banner),
  /** The banners of every type but the rotating one. */
  trendingBanners: list(() => Banner),
  responsiveColumn: text(),
  responsiveRow: text(),
  departmentRecommendations: one(() => DepartmentRecommendations).orNothing(),
  messages: list(() => CMSMessages),
  title: text(),
  subtitle: text(),
  link: one(() => Link),
  /** Pages of the commerce back end have another name for it. */
  productCodes: texts().or('products'),
  timerStartTime: moment(),
  timerEndTime: moment(),
  showTimer: flag(),
  enableShopAllButton: flag(),
  backGroundColor: text(),
  bannerType: text(),
  railBGColor: text(),
  timerPillColor: text(),
  retailMediaAds: any<Record<string, unknown> | undefined>(),
  items: list(() => ContentItem),
  paragraph: text(),

  // Set by pages of the commerce back end. A component with a title style gets a centred heading.
  titleStyleDesign: text(),
  descStyleDesign: text(),
  header: text(),
  headerImage: one(() => MediaHolder),
  description: text(),
  /** Banners of a menu, which win over the component's own. */
  categoryBanners: list(() => Banner),
}) {}
