import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { Pages, ABTestSlotNode as Slots } from '../vocabulary';
import { type Experience, experience, isVisible, type Settings, shownSettings, toggle } from './experience';
import { accountExperiences } from './experiences/accountExperiences';
import { checkoutExperiences } from './experiences/checkoutExperiences';
import { searchExperiences } from './experiences/searchExperiences';

const productPage = { request: 'fetchProductExperiences', page: Pages.PDP, root: 'hybris' } as const;

/**
 * Experiences that change the app for this shopper, one for each row. The key is the selector in
 * `ExperimentSelector`, `request` the action in `ExperimentActions`. `off` holds until the engine decides
 * otherwise, and for everybody outside the experiment.
 */
export const experienceTable = {
  getCategoryNavRevampExperience: toggle(Slots.CATEGORY_NAV_REVAMP, {
    request: 'fetchCategoryNavRevampExperience',
    page: Pages.HOME,
  }),
  /** Another service draws the rails, if the configuration allows it. */
  isVueRecommendationEnabled: toggle(Slots.VUE_RECOMMENDATION, {
    request: 'getVueRecABTestData',
    page: Pages.HOME,
    onlyPages: [Pages.HOME],
    rule: (decisions, off) => ConfigHelper.isVueEnabled() && isVisible(decisions, off),
    isImpressionTracked: true,
    follow(isEnabled, { requestId }) {
      AnalyticsServiceHelper.monetateVueEnabledDidUpdateEvent({ isEnabled, monetateRequestId: requestId });
    },
  }),

  ...searchExperiences,

  // Product details
  /** If set, product details load with one call instead of two. */
  getPdpApiType: experience<string | null>({
    slots: [],
    rule: () => undefined,
    off: null,
  }),

  /** A line about an offer, in the editors' words. It comes with the page's rails. */
  offerOnProduct: experience<Settings>({
    slots: [Slots.CustomizeBlueStrip],
    rule: shownSettings,
    off: null,
  }),
  /** Pictures with words in them are left out. */
  areInfographicsLeftOut: toggle(Slots.INFOGRAPHIC_IMG_PDP, productPage),
  areSellingPointsShown: toggle(Slots.PDP_Show_USP, { ...productPage, off: true }),
  isTrustBadgeShown: toggle(Slots.PDP_Show_Trust_Badge, { ...productPage, off: true }),
  /** The delivery date of another seller. */
  isSellersDayShown: toggle(Slots.PDP_Early_Delivery_MSG_DSV, { ...productPage, off: true }),
  /** Marks the delivery date as early, for the shopper's area. */
  isDayEarly: toggle(Slots.earlyDeliveryTag, productPage),

  ...checkoutExperiences,
  ...accountExperiences,
};

type Table = typeof experienceTable;
export type ExperienceName = keyof Table;
export type ExperienceValues = { [Name in ExperienceName]: Table[Name]['off'] };

/** The same rows as a list. */
export const experienceRows = Object.entries<Experience>(experienceTable as never).map(([name, row]) => ({
  ...row,
  name: name as ExperienceName,
}));
