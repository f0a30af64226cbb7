import type { IVueEventPageTypes } from '@/utils/constants/recommendations';
import {
  byName,
  cached,
  flag,
  inList,
  list,
  number,
  optional,
  read,
  setting,
  text,
  withPaths,
} from '../accessor';
import { conceptAccessors } from './concept';

const readTitles = () => ({
  home: read('strands.homeTitle', ''),
  youMayAlsoLike: read('strands.messages.youMayAlsoLike', ''),
  customersAlsoViewed: read('strands.messages.customerAlsoViewed', ''),
  similarProducts: read('strands.messages.similarProducts', ''),
  customerRecentlyBought: read('strands.messages.customerRecentlyBought', ''),
  mylistRecommendations: read('strands.messages.mylistRecommendations', ''),
  freeShippingRail: read('strands.messages.freeShippingRail', ''),
  internationalShipping: read('strands.messages.internationalShipping', ''),
  mpProductRecommendation: read('strands.messages.mpProductRecommendation', ''),
});

const getStrandsSettings = cached('strands', () => {
  const template = (name: string) => read(`strands.templates.${name}`, '');
  const customersViewed = template('customerTPL');
  const youMayLike = template('youMayLikeTPL');
  const isPreBasketOn = setting('strands.pwStrandsShow') === 'true';
  return {
    appId: read('strands.apiKey', ''),
    templates: {
      customersViewed: {
        pdp: customersViewed,
        preBasket: isPreBasketOn ? read('strands.preBasket1', '') : customersViewed,
      },
      youMayAlsoLike: {
        basket: template('basket'),
        home: template('home'),
        thankYou: template('thankYou'),
        thankYouAnonymous: template('thankyouAnonymous'),
        pdp: youMayLike,
        preBasket: isPreBasketOn ? read('strands.preBasket2', '') : youMayLike,
      },
      mpProductRecommendation: { pdp: template('mpProductRecommendation') },
    },
    titles: readTitles(),
  };
});

/** Two of the engine's switches must be the text "true"; the others may also be a boolean. */
const isTextTrue = (key: string): boolean => setting(`monetate.${key}`) === 'true';
const isTextOrFlagTrue = (key: string): boolean => String(setting(`monetate.${key}`)) === 'true';

const getMonetateConfig = cached(['monetate', 'strands'], () => ({
  isEnabled: isTextTrue('isMonetateEnabled'),
  isRailEnabled: isTextTrue('isMonetateRecommendationsEnabled'),
  channel: read('monetate.channelId', ''),
  isOfferStripEnabled: isTextOrFlagTrue('isOfferStripEnabled'),
  isMonetateCartPageCtaEnabled: isTextOrFlagTrue('isMonetateCartPageCtaEnabled'),
  titles: readTitles(),
}));

type VuePage = (typeof IVueEventPageTypes)[keyof typeof IVueEventPageTypes];

/** Keys of each page's rails and of its list of slots. */
const VUE_PAGES: Partial<Record<VuePage, { rails: string; slots: string }>> = {
  pdp: { rails: 'pdp_RecoRails', slots: 'pdp_vue_rails' },
  cart: { rails: 'cart_RecoRails', slots: 'cart_vue_rails' },
  cat: { rails: 'plp_RecoRails', slots: 'plp_vue_rails' },
  pdp_popup: { rails: 'pdp_atc_popUp_RecoRails', slots: 'pdp_vue_atc_popup' },
};

const vueRail = (slotId: string, page: VuePage) =>
  read(`vueConfig.${VUE_PAGES[page]?.rails}.${slotId}`, { diplayTitle: '', displayTabs: false });

function getSupportedVueRecoListSlotIdsForPage(page: VuePage, isWithoutCrossSelling = false): string[] {
  const slots = VUE_PAGES[page]?.slots;
  const kind = page === 'pdp' && isWithoutCrossSelling ? '_without_crossSelling' : '';
  return read<string[]>(`vueConfig.${slots}${kind}`, []);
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
  getStrandsConfig: withPaths('strands', () => ({
    isEnabled: conceptAccessors.getCountryCode() === 'in',
    ...getStrandsSettings(),
  })),
  getMonetateEventActionForSlot: byName('vueConfig.monetateEventActions', ''),
  getGAEventActionForSlot: byName('vueConfig.gaEventActions', ''),
  /** Milliseconds that a caller waits for the shopper's segments. */
  getSegmentationAPITimeout: number('segmentationApiTimeout'),
  userSegmentationEnabled: flag('userSegmentationEnabled'),
  getSegmentVoucherDeliveryKey: text('segmentVoucherDeliveryKey'),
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
  getConfigVueRecoModelDisplayIndexSlot: byName('vueConfig.displayIndexes', 0),
  getSupportedVueRecoListSlotIdsForPage: withPaths('vueConfig', getSupportedVueRecoListSlotIdsForPage),
  getVueUrl: text('vueConfig.baseUrl'),
  getStrandsUrl: text('strands.baseUrl'),
  getVueCategory: text('vueConfig.categoryField'),
  getVueRecommendationCatalogFields: optional<{ fields: string[]; filters: VueFilter[] }>(
    'vueConfig.catalog',
  ),
  getVueRecommendationCatalogID: text('vueConfig.catalogId'),
  /** The rails' field for each facet of a listing. */
  getVueSupportedMatchingKeys: withPaths('vueConfig.matchingKeys', () =>
    read<Partial<Record<string, string>>>('vueConfig.matchingKeys', {}),
  ),
  isPlpVueRailSkeletonLoadingEnabled: flag('isPlpVueRailSkeletonLoadingEnabled'),
  isVueEnabled: flag('isVueEnabled'),
  isVueRecoEnabledInPLP: flag('isVueRecoEnabledInPLP'),
  shouldApplyFiltersToCLPVue: flag('shouldApplyFiltersToCLPVue'),
  /** Tells whether that page reports only visible rails. */
  shouldSendRecoImpressionLazy: inList('vueConfig.lazyImpressionPages'),
  shouldShowVueWhenOtherFiltersApplied: flag('shouldShowVueWhenOtherFiltersApplied'),
  vueExactOperatorFilters: list('vueConfig.exactOperatorFilters'),
  vueSupportedFilters: list('vueConfig.supportedFilters'),
  isNewRecentlyViewed: flag('isNewRecentlyViewed'),
};
