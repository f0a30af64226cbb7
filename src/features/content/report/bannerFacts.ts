import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { report } from '@/features/analytics/services/report';
import { NavigationService } from '@/navigation/NavigationService';
import type { Banner } from '../models/Banner';
import type { PageFacts } from '../renderer/PageContext';

/** A banner's place. All numbers count from 0. */
export interface BannerPlace {
  /** Single banner, one in a row or grid, or one of several that take turns. */
  kind: 'single' | 'list' | 'slide';
  /** Number of the slot on the page. */
  slot: number;
  /** Number within the component. */
  index: number;
  /** Number of the row within the component. */
  row: number;
}

export interface BannerReport {
  viewed: (banner: Banner, place: BannerPlace, page: PageFacts) => void;
  pressed: (banner: Banner, link: string, place: BannerPlace, page: PageFacts) => void;
}

export const VIDEO = 'VIDEO';

export const ctasOf = ({ bannerTemplateData }: Banner) => bannerTemplateData?.templateCTAs ?? [];

/** The link's index among the banner's links, followed by those of its buttons; -1 if it is none of them. */
export function getLinkIndex(link: string, banner: Banner): number {
  const links = [
    ...banner.urlLinkList,
    ...ctasOf(banner).map(({ templateCTALandingURL }) => templateCTALandingURL),
  ];
  return links.indexOf(link);
}

/** "summer-Link1": the banner's own name, and which of its links is meant, if any. */
export function getBannerName({ name, linkUrlText, urlLinkList }: Banner, at: number): string {
  if (!name) return linkUrlText;
  if (at < 0) return name;
  const count = urlLinkList.length;
  return at < count ? `${name}-Link${at + 1}` : `${name}-CTA${at - count + 1}`;
}

export const getBannerType = ({ trackbannerType, bannerType }: Banner): string =>
  trackbannerType || bannerType.toLowerCase();

const CLICKED = { alone: 'promotion_clicks', joined: 'clicked' };
const SEEN = { alone: 'promotion_impression', joined: 'impressions' };

const actionOf = ({ actionName }: PageFacts, { alone, joined }: typeof CLICKED | typeof SEEN): string =>
  actionName ? `${actionName}_${joined}` : alone;

/** The shop's name, unless the page has one of its own. */
const categoryOf = ({ categoryName = ConfigHelper.getCategoryName() }: PageFacts): string => categoryName;

export const reportBannerView = (page: PageFacts, label: string) =>
  report(categoryOf(page), actionOf(page, SEEN), label);
export const getClickEventAction = (page: PageFacts): string => actionOf(page, CLICKED);

/** Films are reported as such, wherever they are. */
export function reportBannerPress(
  banner: Banner,
  page: PageFacts,
  { kind }: BannerPlace,
  label: string,
): void {
  if (banner.bannerType === VIDEO) {
    const action = kind === 'slide' ? 'banner_video_clicked' : 'block_video_clicked';
    report('video_banner', action, banner.linkUrlText);
  } else report(categoryOf(page), getClickEventAction(page), label);
}

const NO_LIST = { listId: '', listName: '', listType: '' };
const CATEGORY_EVENTS = {
  viewed: ['clp_banner_impression', 'clp_banner_viewed'],
  pressed: ['clp_banner_click', 'clp_banner_clicked'],
} as const;

/** Reports a banner on a category's page, to each of the two services in its own form. */
export function reportOnCategory(
  kind: keyof typeof CATEGORY_EVENTS,
  banner: Banner,
  { clpPagePath, pageInfoGa4 = NO_LIST }: PageFacts,
  label: string,
  more: { promotion_name: string; item_list_id?: string; item_list_name?: string },
): void {
  const [event, customEvent] = CATEGORY_EVENTS[kind];
  report(event, `${clpPagePath}_clp_path_category`, label);
  AnalyticsServiceHelper.trackGa4CustomEvent(customEvent, {
    category_name: pageInfoGa4.listName || banner.name,
    item_list_id: banner.urlLink,
    item_list_name: pageInfoGa4.listId,
    item_list_type: pageInfoGa4.listType,
    promotion_id: banner.componentId,
    promotion_creative_name: NavigationService.getCurrentScreenName(),
    ...more,
  });
}

export const promotionOf = (banner: Banner, index: number, { isCategoryPage }: PageFacts) =>
  AnalyticsUtils.getBannerInfo(banner, {
    index,
    type: banner.trackbannerType,
    isShopSection: isCategoryPage,
  });
