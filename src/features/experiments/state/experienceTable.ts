import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { Pages, ABTestSlotNode as Slots } from '../vocabulary';
import { trackExperienceImpression } from './decisions';
import { experience, isVisible, type Settings, type Slot, shownSettings } from './experience';
import { accountExperiences } from './experiences/accountExperiences';
import { checkoutExperiences } from './experiences/checkoutExperiences';
import { searchExperiences } from './experiences/searchExperiences';

/** A part of a product's page that is there until the engine hides it for this product. */
const partOfProduct = <const Result extends string>(result: Result, slot: Slot) =>
  experience({
    request: 'fetchProductExperiences',
    result,
    root: 'hybris',
    slots: [slot],
    rule: isVisible,
    off: true,
  });

/**
 * Experiences that change the app for this shopper, one for each row. The key is the selector in
 * `ExperimentSelector`; `request` and `result` are actions in `ExperimentActions`. `off` holds until the
 * engine decides otherwise, and for everybody outside the experiment.
 */
export const experienceTable = {
  getCategoryNavRevampExperience: experience({
    request: 'fetchCategoryNavRevampExperience',
    result: 'setCategoryNavRevampExperience',
    slots: [Slots.CATEGORY_NAV_REVAMP],
    rule: isVisible,
    off: false,
  }),
  /** Another service draws the rails, if the configuration allows it. */
  isVueRecommendationEnabled: experience({
    request: 'getVueRecABTestData',
    result: 'getVueRecABTestDataDone',
    page: Pages.HOME,
    onlyPages: [Pages.HOME],
    slots: [Slots.VUE_RECOMMENDATION],
    rule: (decisions, off) => ConfigHelper.isVueEnabled() && isVisible(decisions, off),
    off: false,
    callbackArgument: () => '',
    follow(isEnabled, answer) {
      trackExperienceImpression(Slots.VUE_RECOMMENDATION, answer);
      const monetateRequestId = answer.requestId;
      return [AnalyticsActions.monetateVueEnabledDidUpdateEvent({ isEnabled, monetateRequestId })];
    },
  }),

  ...searchExperiences,

  // Product details
  /** If set, product details load with one call instead of two. */
  getPdpApiType: experience<string | null, never, 'setPdpApiType'>({
    result: 'setPdpApiType',
    slots: [],
    rule: () => undefined,
    off: null,
  }),

  /** A line about an offer, in the editors' words. It comes with the page's rails. */
  offerOnProduct: experience<Settings, never, 'setOfferOnProduct'>({
    result: 'setOfferOnProduct',
    page: Pages.PDP,
    slots: [Slots.CustomizeBlueStrip],
    rule: shownSettings,
    off: null,
  }),
  /** Pictures with words in them are left out. */
  areInfographicsLeftOut: experience({
    request: 'fetchProductExperiences',
    result: 'fetchInfographicImagesDone',
    root: 'hybris',
    slots: [Slots.INFOGRAPHIC_IMG_PDP],
    rule: isVisible,
    off: false,
  }),
  areSellingPointsShown: partOfProduct('setSellingPointsShown', Slots.PDP_Show_USP),
  isTrustBadgeShown: partOfProduct('setTrustBadgeShown', Slots.PDP_Show_Trust_Badge),
  /** The delivery date of another seller. */
  isSellersDayShown: partOfProduct('setSellersDayShown', Slots.PDP_Early_Delivery_MSG_DSV),

  ...checkoutExperiences,
  ...accountExperiences,
};

export type ExperienceTable = typeof experienceTable;
export type ExperienceName = keyof ExperienceTable;
export type ExperienceValue<Name extends ExperienceName> = ExperienceTable[Name]['off'];
