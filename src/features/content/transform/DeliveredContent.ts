/*
 * Describes the raw answers before the transforms turn them into what the screens use. A
 * ContentAnswer wraps the content; a page holds slots, a slot holds content types, and these hold
 * items, banners and messages. Departments carry a widget with banners of its own. The types check
 * nothing at run time, so readers have to supply their own defaults.
 */
import type { TabColours } from '../models/DynamicWidget';

/** The content-delivery service's answers, as far as the app reads them. Editors may leave out anything. */
export interface DeliveredImage {
  defaultHost?: string;
  endpoint?: string;
  name?: string;
}

export interface DeliveredMedia {
  format?: string;
  url?: string;
}

interface Named {
  _meta?: { name?: string };
}

/**
 * Fields not named here are unknown, but they aren't lost: getBannerTemplateData copies them along
 * and rewrites only the logo.
 */
interface DeliveredTemplate {
  templateId?: string;
  logo?: DeliveredImage;
  [name: string]: unknown;
}

export interface DeliveredBanner extends Named {
  name?: string;
  /**
   * The banner type has two spellings, and the types don't promise either of them.
   */
  bannerType?: string;
  banner_type?: string;
  bannerTitle?: string;
  bannerTitleColor?: string;
  selectedBannerBackgroundColor?: string;
  templateData?: DeliveredTemplate;
  linkTextList?: string[];
  urlLinkList?: string[];
  /**
   * Replaces the links above one by one, where bannerLinks uses it: ['/a', '/b'] with ['', '/x']
   * gives ['/a', '/x'].
   */
  urlLinkListAr?: string[];
  buttons?: unknown[];
  segmentation?: string;
  deliveryId?: string;
  mobileImage?: DeliveredImage;
  mobileImageShoppable?: { value?: { image?: DeliveredImage; [name: string]: unknown } };
  imageQueryParam?: string;
  /** A film in one format for each kind of phone, with its first frames. */
  videos?: DeliveredMedia[];
  /**
   * Makes the types recursive: a banner can hold a content type, which can hold banners again.
   */
  trendingCarousel?: DeliveredContentType;
  isFullHeightBanner?: boolean;
}

export interface DeliveredItem {
  subCategories?: DeliveredBanner[];
  trendingBanners?: DeliveredBanner[];
  bannersImages?: DeliveredBanner[];
  /**
   * Either an image object or a plain string, so check which before reading its fields.
   */
  image?: DeliveredImage | string;
  categoryBannerImage?: DeliveredBanner;
  [name: string]: unknown;
}

export interface DeliveredMessage {
  images?: DeliveredImage[];
  description?: string;
  title?: string;
}

export interface DeliveredContentType extends Named {
  type?: string;
  mobileLayoutname?: string;
  rotatingImagesData?: DeliveredBanner[];
  trendingBanners?: DeliveredBanner[];
  items?: DeliveredItem[];
  accordions?: DeliveredItem[];
  messages?: DeliveredMessage[];
  paragraph?: string;
  globalImageQueryParam?: string;
  templatePositionMobile?: string;
  deptRecommendations?: { registered?: object; guest?: object };
  timerStartTime?: string;
  timerEndTime?: string;
  title?: string;
  /** Fields that the component takes over unchanged. */
  [name: string]: unknown;
}

export interface DeliveredSlot {
  slotId?: string;
  contentTypes?: DeliveredContentType[];
  isSlotRestricted?: boolean;
}

export interface DeliveredPage {
  slots?: DeliveredSlot[];
}

export interface DeliveredDepartment {
  name?: string;
  url?: string;
  departmentBadges?: unknown;
  fabButton?: unknown;
  searchPlaceholderTexts?: unknown;
  dynamicWidget?: DeliveredWidget;
}

export interface DeliveredWidget {
  mobileLayoutname?: string;
  /**
   * Each entry is a banner itself and may also carry a list of rotating ones.
   */
  dynamicHeroTrendingBanner?: (DeliveredBanner & { rotatingImagesData?: DeliveredBanner[] })[];
  monetatePromoStripBanner?: { monetateBanner?: DeliveredBanner[] };
  categorySectionBanner?: { headerBanner?: DeliveredBanner };
  headerSectionBanner?: {
    headerBanner?: DeliveredBanner;
    departmentItem?: { default?: TabColours; selected?: TabColours };
  };
  [name: string]: unknown;
}

/**
 * Callers name the type of the content they expect. It may be missing altogether, so even a known
 * type needs a check before use.
 */
export interface ContentAnswer<Content = unknown> {
  content?: Content;
}
