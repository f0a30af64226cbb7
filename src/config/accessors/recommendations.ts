import { cached, pathsOf, setting, withPaths } from '../accessor';
import { conceptAccessors } from './concept';

const strands = setting.record('strands', {
  apiKey: '',
  homeTitle: '',
  preBasket1: '',
  preBasket2: '',
  templates: {
    basket: '',
    customerTPL: '',
    home: '',
    mpProductRecommendation: '',
    thankYou: '',
    thankyouAnonymous: '',
    youMayLikeTPL: '',
  },
  messages: {
    youMayAlsoLike: '',
    customerAlsoViewed: '',
    similarProducts: '',
    customerRecentlyBought: '',
    mylistRecommendations: '',
    freeShippingRail: '',
    internationalShipping: '',
    mpProductRecommendation: '',
  },
});

function readTitles() {
  const { homeTitle, messages } = strands();
  const { customerAlsoViewed: customersAlsoViewed, ...titles } = messages;
  return { home: homeTitle, customersAlsoViewed, ...titles };
}

const getStrandsSettings = cached(['strands.pwStrandsShow', ...pathsOf(strands)], () => {
  const { apiKey, preBasket1, preBasket2, templates } = strands();
  const { customerTPL, youMayLikeTPL } = templates;
  const isPreBasketOn = setting.raw('strands.pwStrandsShow') === 'true';
  return {
    appId: apiKey,
    templates: {
      customersViewed: { pdp: customerTPL, preBasket: isPreBasketOn ? preBasket1 : customerTPL },
      youMayAlsoLike: {
        basket: templates.basket,
        home: templates.home,
        thankYou: templates.thankYou,
        thankYouAnonymous: templates.thankyouAnonymous,
        pdp: youMayLikeTPL,
        preBasket: isPreBasketOn ? preBasket2 : youMayLikeTPL,
      },
      mpProductRecommendation: { pdp: templates.mpProductRecommendation },
    },
    titles: readTitles(),
  };
});

/** Two of the engine's switches must be the text "true"; the others may also be a boolean. */
const isTextTrue = (key: string): boolean => setting.raw(`monetate.${key}`) === 'true';
const isTextOrFlagTrue = (key: string): boolean => String(setting.raw(`monetate.${key}`)) === 'true';

const getMonetateConfig = cached(['monetate', ...pathsOf(strands)], () => ({
  isEnabled: isTextTrue('isMonetateEnabled'),
  isRailEnabled: isTextTrue('isMonetateRecommendationsEnabled'),
  channel: setting.read('monetate.channelId', ''),
  isOfferStripEnabled: isTextOrFlagTrue('isOfferStripEnabled'),
  isMonetateCartPageCtaEnabled: isTextOrFlagTrue('isMonetateCartPageCtaEnabled'),
  titles: readTitles(),
}));

export type VuePage = 'cart' | 'cat' | 'checkout' | 'listing' | 'pdp' | 'pdp_popup' | 'search' | 'wishlist';

/** Keys of each page's rails and of its list of slots. */
const VUE_PAGES: Partial<Record<VuePage, { rails: string; slots: string }>> = {
  pdp: { rails: 'pdp_RecoRails', slots: 'pdp_vue_rails' },
  cart: { rails: 'cart_RecoRails', slots: 'cart_vue_rails' },
  cat: { rails: 'plp_RecoRails', slots: 'plp_vue_rails' },
  pdp_popup: { rails: 'pdp_atc_popUp_RecoRails', slots: 'pdp_vue_atc_popup' },
};

const vueRail = (slotId: string, page: VuePage) =>
  setting.read(`vueConfig.${VUE_PAGES[page]?.rails}.${slotId}`, { diplayTitle: '', displayTabs: false });

function getSupportedVueRecoListSlotIdsForPage(page: VuePage, isWithoutCrossSelling = false): string[] {
  const slots = VUE_PAGES[page]?.slots;
  const kind = page === 'pdp' && isWithoutCrossSelling ? '_without_crossSelling' : '';
  return setting.read<string[]>(`vueConfig.${slots}${kind}`, []);
}

export interface VueFilter {
  field: string;
  value: unknown;
  operator?: string;
  type?: string;
}

let isSimplifiedPDPEnabledViaMonetate = false;

export const recommendationAccessors = {
  getMonetateConfig,
  /** Only India uses Strands. */
  getStrandsConfig: withPaths(pathsOf(getStrandsSettings), () => ({
    isEnabled: conceptAccessors.getCountryCode() === 'in',
    ...getStrandsSettings(),
  })),
  getMonetateEventActionForSlot: setting.byName('vueConfig.monetateEventActions', ''),
  getGAEventActionForSlot: setting.byName('vueConfig.gaEventActions', ''),
  /** Milliseconds that a caller waits for the shopper's segments. */
  getSegmentationAPITimeout: setting.number('segmentationApiTimeout'),
  userSegmentationEnabled: setting.flag('userSegmentationEnabled'),
  getSegmentVoucherDeliveryKey: setting.text('segmentVoucherDeliveryKey'),
  /** Set by the experiment's answer. */
  get isSimplifiedPDPEnabledViaMonetate(): boolean {
    return isSimplifiedPDPEnabledViaMonetate;
  },
  set isSimplifiedPDPEnabledViaMonetate(isEnabled: boolean) {
    isSimplifiedPDPEnabledViaMonetate = isEnabled;
  },

  getConfigForVueTabs: withPaths(
    'vueConfig',
    (slotId: string, page: VuePage) => vueRail(slotId, page).displayTabs,
  ),
  getConfigVueRecoModelDetailsForSlot: withPaths(
    'vueConfig',
    (slotId: string, page: VuePage) => vueRail(slotId, page).diplayTitle,
  ),
  getConfigVueRecoModelDisplayIndexSlot: setting.byName('vueConfig.displayIndexes', 0),
  getSupportedVueRecoListSlotIdsForPage: withPaths('vueConfig', getSupportedVueRecoListSlotIdsForPage),
  getVueUrl: setting.text('vueConfig.baseUrl'),
  getStrandsUrl: setting.text('strands.baseUrl'),
  getVueCategory: setting.text('vueConfig.categoryField'),
  getVueRecommendationCatalogFields: setting.optional<{ fields: string[]; filters: VueFilter[] }>(
    'vueConfig.catalog',
  ),
  getVueRecommendationCatalogID: setting.text('vueConfig.catalogId'),
  /** The rails' field for each facet of a listing. */
  getVueSupportedMatchingKeys: withPaths('vueConfig.matchingKeys', () =>
    setting.read<Partial<Record<string, string>>>('vueConfig.matchingKeys', {}),
  ),
  isPlpVueRailSkeletonLoadingEnabled: setting.flag('isPlpVueRailSkeletonLoadingEnabled'),
  isVueEnabled: setting.flag('isVueEnabled'),
  isVueRecoEnabledInPLP: setting.flag('isVueRecoEnabledInPLP'),
  shouldApplyFiltersToCLPVue: setting.flag('shouldApplyFiltersToCLPVue'),
  /** Tells whether that page reports only visible rails. */
  shouldSendRecoImpressionLazy: setting.inList('vueConfig.lazyImpressionPages'),
  shouldShowVueWhenOtherFiltersApplied: setting.flag('shouldShowVueWhenOtherFiltersApplied'),
  vueExactOperatorFilters: setting.list('vueConfig.exactOperatorFilters'),
  vueSupportedFilters: setting.list('vueConfig.supportedFilters'),
  isNewRecentlyViewed: setting.flag('isNewRecentlyViewed'),
};
