import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type BannerReport,
  ctasOf,
  getBannerName,
  getBannerType,
  getLinkIndex,
  reportBannerPress,
  reportBannerView,
  reportOnCategory,
} from './bannerFacts';

/** Every link of a banner is a promotion of its own. */
export const rootBannerReport: BannerReport = {
  viewed(banner, { slot, index }, page) {
    const { componentId: id, name, linkUrlText, urlLinkList } = banner;
    const position = index + 1;
    const linkNames = [
      ...urlLinkList.map((_, at) => `Link${at + 1}`),
      ...ctasOf(banner).flatMap(({ templateCTALandingURL }, at) =>
        templateCTALandingURL ? [`CTA${at + 1}`] : [],
      ),
    ];
    for (const linkName of linkNames) {
      const facts = {
        id,
        creative: NavigationService.getCurrentScreenName(),
        name: name ? `${name}-${linkName}` : linkUrlText,
        position: `Banner${position}`,
        banner_type: getBannerType(banner),
      };
      AnalyticsServiceHelper.trackBannerViewed(facts);
    }
    reportBannerView(page, `Slot${slot}_${linkUrlText}_${position}`);
    if (!page.clpPagePath) return;
    reportOnCategory('viewed', banner, page, `Slot${slot}_${name}_${position}`, {
      item_list_name: page.pageInfoGa4?.listName,
      promotion_name: name ? `${name}-CTA${position}` : linkUrlText,
    });
  },

  pressed(banner, link, place, page) {
    const { componentId: id, name, linkUrlText } = banner;
    const { kind, slot, index, row } = place;
    const at = getLinkIndex(link, banner);
    const position = kind === 'single' ? 1 : index + 1;
    const line = kind === 'list' ? row + 1 : position;
    const facts = {
      id,
      creative: NavigationService.getCurrentScreenName(),
      name: getBannerName(banner, at),
      position: `Banner${position}`,
      banner_type: getBannerType(banner),
    };
    AnalyticsServiceHelper.trackBannerAndProductCarouselClick(facts);
    const shownSlot = kind === 'list' ? slot || line : slot;
    reportBannerPress(banner, page, place, `Slot${shownSlot}_${linkUrlText}_${line}`);
    if (!page.clpPagePath) return;
    reportOnCategory('pressed', banner, page, `Slot${shownSlot}_${name}_${line}`, {
      promotion_name: getBannerName(banner, at),
      ...(kind === 'single' && { item_list_id: page.pageInfoGa4?.listId }),
    });
  },
};
