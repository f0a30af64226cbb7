import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { type BannerReport, ctasOf, getBannerName, getLinkIndex, linkFacts, positionOf } from './bannerFacts';
import { reportBanner } from './reportBanner';

/** Every link of a banner is a promotion of its own. */
export const rootBannerReport: BannerReport = {
  viewed(banner, place, page) {
    const { name, linkUrlText, urlLinkList } = banner;
    const line = place.index + 1;
    const linkNames = [
      ...urlLinkList.map((_, at) => `Link${at + 1}`),
      ...ctasOf(banner).flatMap(({ templateCTALandingURL }, at) =>
        templateCTALandingURL ? [`CTA${at + 1}`] : [],
      ),
    ];
    for (const linkName of linkNames) {
      const title = name ? `${name}-${linkName}` : linkUrlText;
      AnalyticsServiceHelper.trackBannerViewed(
        linkFacts(banner, title, positionOf(`Banner${line}`, place, page)),
      );
    }
    reportBanner(
      'viewed',
      banner,
      page,
      { ...place, line },
      {
        item_list_name: page.pageInfoGa4?.listName,
        promotion_name: name ? `${name}-CTA${line}` : linkUrlText,
      },
    );
  },

  pressed(banner, link, at, page) {
    const { kind, slot, index, row } = at;
    const title = getBannerName(banner, getLinkIndex(link, banner));
    const position = kind === 'single' ? 1 : index + 1;
    AnalyticsServiceHelper.trackBannerAndProductCarouselClick(
      linkFacts(banner, title, positionOf(`Banner${position}`, at, page)),
    );
    const place =
      kind === 'list' ? { kind, slot: slot || row + 1, line: row + 1 } : { kind, slot, line: position };
    reportBanner('pressed', banner, page, place, {
      promotion_name: title,
      ...(kind === 'single' && { item_list_id: page.pageInfoGa4?.listId }),
    });
  },
};
