import { IGA4EventCustomEvents as GA4 } from '@/utils/AppConstants';
import { DeviceUtils } from '@/utils/DeviceUtils';
import AnalyticsLabelConstants from '../AnalyticsLabelConstants';
import type { AnalyticsEvent, EventKind } from '../EventType';
import { eventOf, eventWith, ga4Event } from './event';

const { productRailAndBanners } = AnalyticsLabelConstants.Categories;

interface TrackedText {
  event?: string;
  eventAction?: string;
  eventLabel?: string;
}

/** What the shopper sees, presses and looks for. */
export const pageEvents = {
  trackScreenName: eventWith('OpenScreen', 'ga', 'screen_class', 'cs'),
  trackEvent: eventWith('TrackEvent', 'event', 'eventAction', 'eventLabel'),
  setCustomDimension: eventWith('SetCustomDimension', 'key', 'value'),
  trackGa4Event: ({ event, eventData }: { event: string; eventData?: object }) => ga4Event(event, eventData),

  trackBannerViewed: eventOf('BannerViewed'),
  trackPromoViewed: eventOf('PromotionViewed'),
  trackBannerAndProductCarouselClick: eventOf('bannerClicked', productRailAndBanners),
  trackPromoClicked: eventOf('PromotionClicked', productRailAndBanners),
  trackPLPCarouselSwipe: eventWith('TrackPLPCarouselSwipe', 'event', 'eventAction', 'eventLabel'),
  /** For the pixel, under the kind that it is given. */
  trackBlrPixelEvent: (payload: object, kind: EventKind) => eventOf(kind)(payload),
  /** Nobody takes these. */
  trackYandexMetricaEvent: (_name: string, _facts: object) => undefined,

  trackCategoryPageViewed: eventWith('categoryPageViewed', 'categoryName', 'categoryId', 'title'),
  trackSearchPageViewed: eventWith('searchPageViewed', 'searchTerm', 'title'),
  trackSearchEvent: (facts: object) => ga4Event(GA4.SEARCH, facts),
  trackProductSearch: (searchString: string, isSuccess: boolean) =>
    eventOf('ProductSearch')({ searchString, isSuccess }),
  trackCategoryClick: eventOf('CategoryClick'),
  trackAlgoliaClickEvent: eventWith(
    'TrackAlgoliaClickEvent',
    'userToken',
    'queryID',
    'objectIDs',
    'positions',
  ),
  trackConversionEvent: (productCode: string) => eventOf('TrackConversionEvent')({ productCode }),
  trackCdpSearchEvent: eventOf('CDP_Search'),
  trackSearchEventForCDP: eventOf('CDP_Search'),
  trackCdpCategoryView: eventOf('CDP_CategoryView'),

  monetateVueEnebleDidUpdateEvent: eventWith('VueEnableChanged', 'isEnabled', 'monetateRequestId'),

  trackPerformanceEvent: eventWith('TrackPerformance', 'event', 'eventAction', 'eventLabel'),
  /** The same for one tracker, under the event's own name. */
  trackPerformanceEvents({ payload = {} }: Pick<AnalyticsEvent, 'payload'>) {
    const { event, eventAction, eventLabel } = payload as TrackedText;
    if (!event || !eventLabel) return undefined;
    return ga4Event(event, {
      perfAction: eventAction,
      perfValue: eventLabel,
      codePushIdentifier: DeviceUtils.codeBundleId,
    });
  },
};
