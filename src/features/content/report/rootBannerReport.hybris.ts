import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import {
  type BannerReport,
  ctasOf,
  getBannerName,
  getLinkIndex,
  linkFacts,
  reportBannerPress,
  reportBannerView,
  reportOnCategory,
} from './bannerFacts';

/** Every link of a banner is a promotion of its own. */
export const rootBannerReport: BannerReport = {
  viewed(banner, { slot, index }, page) {
    const { name, linkUrlText, urlLinkList } = banner;
    const position = index + 1;
    const linkNames = [
      ...urlLinkList.map((_, at) => `Link${at + 1}`),
      ...ctasOf(banner).flatMap(({ templateCTALandingURL }, at) =>
        templateCTALandingURL ? [`CTA${at + 1}`] : [],
      ),
    ];
    for (const linkName of linkNames) {
      const title = name ? `${name}-${linkName}` : linkUrlText;
      AnalyticsServiceHelper.trackBannerViewed(linkFacts(banner, title, `Banner${position}`));
    }
    reportBannerView(page, `Slot${slot}_${linkUrlText}_${position}`);
    reportOnCategory('viewed', banner, page, `Slot${slot}_${name}_${position}`, {
      item_list_name: page.pageInfoGa4?.listName,
      promotion_name: name ? `${name}-CTA${position}` : linkUrlText,
    });
  },

  pressed(banner, link, place, page) {
    const { kind, index, row } = place;
    const at = getLinkIndex(link, banner);
    const position = kind === 'single' ? 1 : index + 1;
    const facts = linkFacts(banner, getBannerName(banner, at), `Banner${position}`);
    AnalyticsServiceHelper.trackBannerAndProductCarouselClick(facts);
    reportBannerPress(banner, page, place, kind === 'list' ? row + 1 : position, at);
  },
};
