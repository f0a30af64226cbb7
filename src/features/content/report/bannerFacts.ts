import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { report } from '@/features/analytics/services/report';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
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

const getBannerType = ({ trackbannerType, bannerType }: Banner): string =>
  trackbannerType || bannerType.toLowerCase();

const CLICKED = { alone: 'promotion_clicks', joined: 'clicked' };
const SEEN = { alone: 'promotion_impression', joined: 'impressions' };

const actionOf = ({ actionName }: PageFacts, { alone, joined }: typeof CLICKED | typeof SEEN): string =>
  actionName ? `${actionName}_${joined}` : alone;

/** The shop's name, unless the page has one of its own. */
const categoryOf = ({ categoryName = ConfigHelper.getCategoryName() }: PageFacts): string => categoryName;

export const reportBannerView = (page: PageFacts, label: string) =>
  report(categoryOf(page), actionOf(page, SEEN), label);

const NO_LIST = { listId: '', listName: '', listType: '' };
const CATEGORY_EVENTS = {
  viewed: ['clp_banner_impression', 'clp_banner_viewed'],
  pressed: ['clp_banner_click', 'clp_banner_clicked'],
} as const;

/** Reports a banner to each of the two services in its own form, if it is on a category's page. */
export function reportOnCategory(
  kind: keyof typeof CATEGORY_EVENTS,
  banner: Banner,
  { clpPagePath, pageInfoGa4 = NO_LIST }: PageFacts,
  label: string,
  more: { promotion_name: string; item_list_id?: string; item_list_name?: string },
): void {
  if (!clpPagePath) return;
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

/**
 * Reports a press on a link. Films are reported as such, wherever they are. `line` is the place as the root counts it,
 * `linkAt` the link's index.
 */
export function reportBannerPress(
  banner: Banner,
  page: PageFacts,
  { kind, slot }: BannerPlace,
  line: number,
  linkAt: number,
): void {
  const { name, linkUrlText } = banner;
  const action = actionOf(page, CLICKED);
  const labelWith = (title: string) => `Slot${kind === 'list' ? slot || line : slot}_${title}_${line}`;
  if (banner.bannerType === VIDEO) {
    report('video_banner', kind === 'slide' ? 'banner_video_clicked' : 'block_video_clicked', linkUrlText);
  } else report(categoryOf(page), action, labelWith(linkUrlText));
  if (!isHybris && kind === 'list' && page.clpPagePath) {
    const choice = { item_list_name: labelWith(name), item_list_type: action };
    AnalyticsServiceHelper.trackGa4CustomEvent('clp_category_selection', choice);
  }
  reportOnCategory('pressed', banner, page, labelWith(name), {
    promotion_name: getBannerName(banner, linkAt),
    ...(kind === 'single' && { item_list_id: page.pageInfoGa4?.listId }),
  });
}

/** A banner's link as a promotion. */
export const linkFacts = (banner: Banner, name: string, position: string) => ({
  id: banner.componentId,
  creative: NavigationService.getCurrentScreenName(),
  name,
  position,
  banner_type: getBannerType(banner),
});

/** The products on a banner's picture: editors keep them beside the picture or inside it. */
export function hotspotsOf<Spot>({ mobileImageShoppable }: Banner): Spot[] {
  const image: { hotspots?: Spot[]; value?: { hotspots?: Spot[] } } = mobileImageShoppable ?? {};
  return image.hotspots ?? image.value?.hotspots ?? [];
}

const slug = (text: string): string => text.trim().toLowerCase().replace(/\s+/g, '-');

/** A banner as a promotion of its page. */
export function promotionOf(banner: Banner, index: number, { isCategoryPage }: PageFacts) {
  const department = AnalyticsUtils.getSelectedDepartment().toLowerCase();
  const page_name = `${department}-${isCategoryPage ? 'shop-section' : 'department-page'}`;
  const promotion_name = slug(banner.promotionName.replace('-', ''));
  const kind = slug(banner.trackbannerType || 'not specified');
  const creative_slot = String(index);
  return {
    banner_type: hotspotsOf(banner).length > 0 ? `${kind}-hotspot` : kind,
    creative_slot,
    promotion_name,
    page_name,
    location_id: page_name,
    promotion_id: [kind, creative_slot, page_name, promotion_name].join('-').toLowerCase(),
  };
}
