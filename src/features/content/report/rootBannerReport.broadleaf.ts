import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import {
  type BannerReport,
  getBannerName,
  getLinkIndex,
  linkFacts,
  promotionOf,
  reportBannerPress,
  reportBannerView,
  reportOnCategory,
} from './bannerFacts';

/** A banner is one promotion, which later events of lists and basket name too. */
export const rootBannerReport: BannerReport = {
  viewed(banner, { slot, index }, page) {
    const { name, linkUrlText } = banner;
    const title = name ? `${name}-Link1` : linkUrlText;
    AnalyticsServiceHelper.trackBannerViewed(linkFacts(banner, title, `Banner${index + 1}`));
    reportBannerView(page, `Slot${slot}_${linkUrlText}_${index}`);
    reportOnCategory('viewed', banner, page, `Slot${slot}_${name}_${index}`, {
      promotion_name: name ? `${name}-CTA${index + 1}` : linkUrlText,
    });
    if (ConfigHelper.isTrackingV2()) {
      AnalyticsServiceHelper.trackGa4CustomEvent('view_promotion', promotionOf(banner, index, page));
    }
  },

  pressed(banner, link, place, page) {
    const { kind, index, row } = place;
    const promotion = promotionOf(banner, kind === 'slide' ? index + 1 : index, page);
    AnalyticsUtils.setPromotionId(promotion.promotion_id);
    if (ConfigHelper.isTrackingV2())
      AnalyticsServiceHelper.trackGa4CustomEvent('select_promotion', promotion);

    const at = getLinkIndex(link, banner);
    const name = kind === 'single' ? banner.linkUrlText : getBannerName(banner, at);
    const position = { single: 'Slot 0', list: `Slot${row}`, slide: `Banner${index + 1}` }[kind];
    const { banner_type, ...facts } = linkFacts(banner, name, position);
    AnalyticsServiceHelper.trackBannerAndProductCarouselClick({
      ...facts,
      ...(kind !== 'slide' && { banner_type }),
    });
    reportBannerPress(banner, page, place, { single: 0, list: row, slide: index + 1 }[kind], at);
  },
};
