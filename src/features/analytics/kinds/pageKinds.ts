import { code, factsOf, flag, listOf, number, text } from '../facts/factTable';
import { GA4_PARAMETERS } from './ga4Parameters';
import { VUE_RECORD } from './vueRecord';

const words = { event: text, eventAction: text, eventLabel: text };
const banner = { id: code, creative: code, name: text, position: code, banner_type: code };
const category = factsOf({ title: code, nodeType: code });
const search = { searchTerm: text, selectedSuggestion: text, pageType: code, title: text };
const counted = { searchString: text, searchCount: number };
const shownCategory = {
  categoryId: code,
  categoryName: code,
  /** The categories that contain this one, from the top. */
  above: listOf(factsOf({ code, name: code })),
  products: listOf(code),
  filters: listOf(factsOf({ key: code, value: text })),
};

/** Events about pages and presses, with the facts that may be sent. */
export const pageKinds = {
  OpenScreen: { ga: code, screen_class: code, cs: code },
  TrackEvent: words,
  TrackPerformance: words,
  TrackPLPCarouselSwipe: words,
  Ga4Event: { event: code, eventData: factsOf(GA4_PARAMETERS) },
  SetCustomDimension: { key: code, value: text },

  BannerViewed: banner,
  bannerClicked: banner,
  TrackCampaigns: {
    campaignSource: code,
    campaignMedium: code,
    campaignName: code,
    campaignContent: code,
    campaignTerm: text,
  },
  widgetViewed: { widgetUniqId: code, widgetQuery: text, widgetId: code, widgetType: code },

  departmentOpened: { department: code },
  CategoryClick: { category },
  SubCategoryClick: { category },
  categoryPageViewed: { categoryName: code, categoryId: code, title: code },
  CDP_CategoryView: shownCategory,

  search: counted,
  CDP_Search: counted,
  ProductSearch: { searchString: text, isSuccess: flag },
  searchPageViewed: { searchTerm: text, title: text },
  searchSubmitClicked: search,
  suggestionClicked: search,
  TrackAlgoliaClickEvent: {
    /** Id of the installation, never of the shopper. */
    userToken: code,
    queryID: code,
    objectIDs: listOf(code),
    /** Code of the product that all colours belong to. */
    baseCode: code,
    positions: listOf(number),
  },
  TrackConversionEvent: { productCode: code, baseCode: code },

  VueEvent: VUE_RECORD,
  pageViewed: VUE_RECORD,
  VueEnableChanged: { isEnabled: flag, monetateRequestId: code },
};
