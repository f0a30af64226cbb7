import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import type { Banner } from '../models/Banner';
import type { PageFacts } from '../renderer/PageContext';
import {
  type BannerReport,
  getBannerName,
  getLinkIndex,
  hotspotsOf,
  linkFacts,
  positionOf,
} from './bannerFacts';
import { actionOf, reportBanner } from './reportBanner';

const slug = (text: string): string => text.trim().toLowerCase().replace(/\s+/g, '-');

/** A banner as a promotion of its page. */
function promotionOf(banner: Banner, index: number, { isCategoryPage }: PageFacts) {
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

/** A banner is one promotion, which later events of lists and basket name too. */
export const rootBannerReport: BannerReport = {
  viewed(banner, place, page) {
    const { name, linkUrlText } = banner;
    const { index } = place;
    const title = name ? `${name}-Link1` : linkUrlText;
    AnalyticsServiceHelper.trackBannerViewed(
      linkFacts(banner, title, positionOf(`Banner${index + 1}`, place, page)),
    );
    reportBanner(
      'viewed',
      banner,
      page,
      { ...place, line: index },
      {
        promotion_name: name ? `${name}-CTA${index + 1}` : linkUrlText,
      },
    );
    if (ConfigHelper.isTrackingV2())
      AnalyticsServiceHelper.trackGa4CustomEvent('view_promotion', promotionOf(banner, index, page));
  },

  pressed(banner, link, at, page) {
    const { kind, slot, index, row } = at;
    const promotion = promotionOf(banner, kind === 'slide' ? index + 1 : index, page);
    AnalyticsUtils.setPromotionId(promotion.promotion_id);
    if (ConfigHelper.isTrackingV2())
      AnalyticsServiceHelper.trackGa4CustomEvent('select_promotion', promotion);

    const title = getBannerName(banner, getLinkIndex(link, banner));
    const place = {
      single: { position: 'Slot 0', slot, line: 0 },
      list: { position: `Slot${row}`, slot: slot || row, line: row },
      slide: { position: `Banner${index + 1}`, slot, line: index + 1 },
    }[kind];
    const { banner_type, ...facts } = linkFacts(
      banner,
      kind === 'single' ? banner.linkUrlText : title,
      positionOf(place.position, at, page),
    );
    AnalyticsServiceHelper.trackBannerAndProductCarouselClick({
      ...facts,
      ...(kind !== 'slide' && { banner_type }),
    });
    if (kind === 'list' && page.clpPagePath)
      AnalyticsServiceHelper.trackGa4CustomEvent('clp_category_selection', {
        item_list_name: `Slot${place.slot}_${banner.name}_${row}`,
        item_list_type: actionOf('pressed', page),
      });
    reportBanner(
      'pressed',
      banner,
      page,
      { kind, ...place },
      {
        promotion_name: title,
        ...(kind === 'single' && { item_list_id: page.pageInfoGa4?.listId }),
      },
    );
  },
};
