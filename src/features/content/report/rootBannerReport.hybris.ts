import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { IGA4EventCustomEvents } from '@/utils/constants/ga4Events';
import { GAActions } from '@/utils/constants/gaActions';
import {
  type BannerReport,
  categoryFacts,
  creative,
  ctasOf,
  getBannerName,
  getBannerType,
  getLinkIndex,
  reportOnCategory,
  reportPress,
  reportView,
} from './bannerFacts';

const { CLP_Banner_Clicked, CLP_Banner_Viewed } = IGA4EventCustomEvents;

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
        creative: creative(),
        name: name ? `${name}-${linkName}` : linkUrlText,
        position: `Banner${position}`,
        banner_type: getBannerType(banner),
      };
      AnalyticsServiceHelper.trackBannerViewed(facts);
    }
    reportView(page, `Slot${slot}_${linkUrlText}_${position}`);
    if (!page.clpPagePath) return;
    const label = `Slot${slot}_${name}_${position}`;
    reportOnCategory(page, GAActions.CLP_Banner_Impression, label);
    AnalyticsServiceHelper.trackGa4CustomEvent(CLP_Banner_Viewed, {
      ...categoryFacts(banner, page),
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
      creative: creative(),
      name: getBannerName(banner, at),
      position: `Banner${position}`,
      banner_type: getBannerType(banner),
    };
    AnalyticsServiceHelper.trackBannerAndProductCarouselClick(facts);
    const shownSlot = kind === 'list' ? slot || line : slot;
    reportPress(banner, page, place, `Slot${shownSlot}_${linkUrlText}_${line}`);
    if (!page.clpPagePath) return;
    const label = `Slot${shownSlot}_${name}_${line}`;
    reportOnCategory(page, GAActions.CLP_Banner_Click, label);
    AnalyticsServiceHelper.trackGa4CustomEvent(CLP_Banner_Clicked, {
      ...categoryFacts(banner, page),
      promotion_name: getBannerName(banner, at),
    });
  },
};
