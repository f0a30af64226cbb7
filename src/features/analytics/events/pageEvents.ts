import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { codeBundleId } from '@/utils/codeBundleId';
import type { AnalyticsEvent, GivenFor } from '../EventType';
import { event, ga4Event } from './event';

export const pageEvents = {
  trackScreenName: event('OpenScreen'),
  trackEvent: event('TrackEvent'),
  setCustomDimension: event('SetCustomDimension'),
  trackGa4CustomEvent: ga4Event,

  trackBannerViewed: event('BannerViewed'),
  trackBannerAndProductCarouselClick: event('bannerClicked', 'Product Rail and Banners'),
  trackPLPCarouselSwipe: event('TrackPLPCarouselSwipe'),
  /** An event for the pixel, of the given kind. */
  trackBlrPixelEvent: <Kind extends 'widgetViewed' | 'suggestionClicked' | 'searchSubmitClicked'>(
    payload: GivenFor<Kind>,
    kind: Kind,
  ) => event(kind)(payload),

  trackCategoryPageViewed: event('categoryPageViewed'),
  trackSearchPageViewed: event('searchPageViewed'),
  trackProductSearch: (searchString: string, isSuccess: boolean) =>
    event('ProductSearch')({ searchString, isSuccess }),
  trackSearchResult: event('search'),
  trackDepartmentOpened: event('departmentOpened'),
  trackCategoryClick: event('CategoryClick'),
  trackSubCategoryClick: event('SubCategoryClick'),
  trackAlgoliaClickEvent: event('TrackAlgoliaClickEvent'),
  trackConversionEvent: event('TrackConversionEvent'),
  trackCdpSearchEvent: event('CDP_Search'),
  trackCdpCategoryView: event('CDP_CategoryView'),

  /** A record for the Vue recommendation service, while that draws the rails. Only Hybris has it. */
  trackVueEvent: (record: GivenFor<'VueEvent'>) =>
    isHybris && ConfigHelper.isVueEnabled() ? event('VueEvent')(record) : undefined,
  /** A record of a whole page for the Vue recommendation service. */
  trackViewPageViewEvent: event('pageViewed'),
  monetateVueEnabledDidUpdateEvent: event('VueEnableChanged'),

  trackPerformanceEvent: event('TrackPerformance'),
  /** A measured time as an event of its own, for Google's tracker. */
  trackPerformanceEvents({ payload }: Pick<AnalyticsEvent<'TrackPerformance'>, 'payload'>) {
    const { event: name, eventAction, eventLabel } = payload;
    if (!name || !eventLabel) return undefined;
    return ga4Event(name, {
      perfAction: eventAction,
      perfValue: eventLabel,
      codePushIdentifier: codeBundleId,
    });
  },
};
