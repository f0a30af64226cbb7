import { pageNow } from './pageNow';

/** Fields of a content banner that its promotion facts are made from. */
export interface PromotedBanner {
  promotionName: string;
  type?: string;
  mobileImageShoppable?: unknown;
}

interface BannerPlace {
  /** Place on the page, counted from 0. */
  index: number;
  type?: string;
  isShopSection?: boolean;
}

const slug = (text: string): string => text.trim().toLowerCase().replace(/\s+/g, '-');

/** The products on a picture: editors keep them beside the picture or inside it. */
export function hotspotsOf<Spot>(image: unknown): Spot[] {
  const { hotspots, value } = (image ?? {}) as { hotspots?: Spot[]; value?: { hotspots?: Spot[] } };
  return hotspots ?? value?.hotspots ?? [];
}

const last = { department: '', promotionId: '', startPoint: '' };

/** Remembers what led the shopper to the current page, for the events that follow. */
export const AnalyticsUtils = {
  /** Stores the open department. The promotion of another one no longer counts. */
  setSelectedDepartment(name: string): void {
    if (name !== last.department) last.promotionId = '';
    last.department = name;
  },
  getSelectedDepartment: (): string => last.department,
  setPromotionId(id: string): void {
    last.promotionId = id;
  },
  getPromotionId: (): string => last.promotionId,
  getPageName: pageNow,
  /** Notes the page from which the shopper went to sign in or sign up. */
  setStartPoint(name: string): void {
    last.startPoint = name;
  },
  getStartPoint: (): string => last.startPoint,

  /** A banner as a promotion of its page. */
  getBannerInfo(banner: PromotedBanner, { index, type = '', isShopSection = false }: BannerPlace) {
    const page_name = `${last.department.toLowerCase()}-${isShopSection ? 'shop-section' : 'department-page'}`;
    const promotion_name = slug(banner.promotionName.replace('-', ''));
    const kind = slug(type || 'not specified');
    const creative_slot = String(index);
    return {
      banner_type: hotspotsOf(banner.mobileImageShoppable).length > 0 ? `${kind}-hotspot` : kind,
      creative_slot,
      promotion_name,
      page_name,
      location_id: page_name,
      promotion_id: [kind, creative_slot, page_name, promotion_name].join('-').toLowerCase(),
    };
  },
};
