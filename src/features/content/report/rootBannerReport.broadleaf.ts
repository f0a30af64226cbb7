import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type BannerReport,
  getBannerName,
  getBannerType,
  getClickEventAction,
  getLinkIndex,
  promotionOf,
  reportBannerPress,
  reportBannerView,
  reportOnCategory,
} from './bannerFacts';

/** A banner is one promotion, which later events of lists and basket name too. */
export const rootBannerReport: BannerReport = {
  viewed(banner, { slot, index }, page) {
    const { componentId: id, name, linkUrlText } = banner;
    const facts = {
      id,
      creative: NavigationService.getCurrentScreenName(),
      name: name ? `${name}-Link1` : linkUrlText,
      position: `Banner${index + 1}`,
      banner_type: getBannerType(banner),
    };
    AnalyticsServiceHelper.trackBannerViewed(facts);
    reportBannerView(page, `Slot${slot}_${linkUrlText}_${index}`);
    if (page.clpPagePath) {
      reportOnCategory('viewed', banner, page, `Slot${slot}_${name}_${index}`, {
        promotion_name: name ? `${name}-CTA${index + 1}` : linkUrlText,
      });
    }
    if (ConfigHelper.isTrackingV2()) {
      AnalyticsServiceHelper.trackGa4CustomEvent('view_promotion', promotionOf(banner, index, page));
    }
  },

  pressed(banner, link, place, page) {
    const { componentId: id, name, linkUrlText } = banner;
    const { kind, slot, index, row } = place;
    const promotion = promotionOf(banner, kind === 'slide' ? index + 1 : index, page);
    AnalyticsUtils.setPromotionId(promotion.promotion_id);
    if (ConfigHelper.isTrackingV2())
      AnalyticsServiceHelper.trackGa4CustomEvent('select_promotion', promotion);

    const at = getLinkIndex(link, banner);
    const facts = {
      id,
      creative: NavigationService.getCurrentScreenName(),
      name: kind === 'single' ? linkUrlText : getBannerName(banner, at),
      position: { single: 'Slot 0', list: `Slot${row}`, slide: `Banner${index + 1}` }[kind],
      ...(kind !== 'slide' && { banner_type: getBannerType(banner) }),
    };
    AnalyticsServiceHelper.trackBannerAndProductCarouselClick(facts);

    const line = { single: 0, list: row, slide: index + 1 }[kind];
    const shownSlot = kind === 'list' ? slot || row : slot;
    reportBannerPress(banner, page, place, `Slot${shownSlot}_${linkUrlText}_${line}`);
    if (!page.clpPagePath) return;
    const label = `Slot${shownSlot}_${name}_${line}`;
    if (kind === 'list') {
      const choice = { item_list_name: label, item_list_type: getClickEventAction(page) };
      AnalyticsServiceHelper.trackGa4CustomEvent('clp_category_selection', choice);
    }
    reportOnCategory('pressed', banner, page, label, {
      promotion_name: getBannerName(banner, at),
      ...(kind === 'single' && { item_list_id: page.pageInfoGa4?.listId }),
    });
  },
};
