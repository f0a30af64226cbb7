import { code, factsOf, flagFact, listOf, numberFact, scrubbedText } from '../facts/factTable';
import { GA4_PARAMETERS } from './ga4Parameters';
import { VUE_RECORD } from './vueRecord';

const words = { event: scrubbedText, eventAction: scrubbedText, eventLabel: scrubbedText };
const banner = { id: code, creative: code, name: scrubbedText, position: code, banner_type: code };
const category = factsOf({ title: code, nodeType: code });
const search = {
  searchTerm: scrubbedText,
  selectedSuggestion: scrubbedText,
  pageType: code,
  title: scrubbedText,
};
const counted = { searchString: scrubbedText, searchCount: numberFact };
const shownCategory = {
  categoryId: code,
  categoryName: code,
  /** The categories that contain this one, from the top. */
  above: listOf(factsOf({ code, name: code })),
  products: listOf(code),
  filters: listOf(factsOf({ key: code, value: scrubbedText })),
};

/** Events about pages and presses, with the facts that may be sent. */
export const pageKinds = {
  OpenScreen: { ga: code, screen_class: code, cs: code },
  TrackEvent: words,
  TrackPerformance: words,
  TrackPLPCarouselSwipe: words,
  Ga4Event: { event: code, eventData: factsOf(GA4_PARAMETERS) },
  SetCustomDimension: { key: code, value: scrubbedText },

  BannerViewed: banner,
  bannerClicked: banner,
  TrackCampaigns: {
    campaignSource: code,
    campaignMedium: code,
    campaignName: code,
    campaignContent: code,
    campaignTerm: scrubbedText,
  },
  widgetViewed: { widgetUniqId: code, widgetQuery: scrubbedText, widgetId: code, widgetType: code },

  departmentOpened: { department: code },
  CategoryClick: { category },
  SubCategoryClick: { category },
  categoryPageViewed: { categoryName: code, categoryId: code, title: code },
  CDP_CategoryView: shownCategory,

  search: counted,
  CDP_Search: counted,
  ProductSearch: { searchString: scrubbedText, isSuccess: flagFact },
  searchPageViewed: { searchTerm: scrubbedText, title: scrubbedText },
  searchSubmitClicked: search,
  suggestionClicked: search,
  TrackAlgoliaClickEvent: {
    /** Id of the installation, never of the shopper. */
    userToken: code,
    queryID: code,
    objectIDs: listOf(code),
    /** Code of the product that all colours belong to. */
    baseCode: code,
    positions: listOf(numberFact),
  },
  TrackConversionEvent: { productCode: code, baseCode: code },

  VueEvent: VUE_RECORD,
  pageViewed: VUE_RECORD,
  VueEnableChanged: { isEnabled: flagFact, monetateRequestId: code },
};
