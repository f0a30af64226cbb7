import { byName, flag, inList, number, record, setting, text, withPaths } from '../accessor';
import { conceptAccessors } from './concept';
import { slotOrder } from './slotOrder';

const getPageSlotOrder = slotOrder('pageSlotOrder');

/** Content pages, their slots and banners, and the look around them. */
export const contentAccessors = {
  getAmplienceURL: text('amplienceConfig.amplienceURL'),
  /** Content paths are appended to it unchanged. */
  getAmplienceHost: text('amplienceConfig.amplienceHost'),
  // Tells whether the page comes from the content service, not from the commerce back end.
  isAmplienceBrandEnabled: inList('amplienceBrands'),
  isAmplienceCategoryEnabled: inList('amplienceCategories'),
  isAmplienceDepartmentEnabled: inList('amplienceDepartments'),
  isAmplienceOnboardingEnabled: flag('isAmplienceOnboardingEnabled'),

  getPageSlotOrder,
  getDepartmentPageSlotOrder: slotOrder('departmentPageSlotOrder'),
  /** Returns nothing when category pages have no content. */
  getCategoryAmplienceDataSlots: withPaths('categoryAmplienceDataSlots', (): string[] | undefined => {
    const slots = setting('categoryAmplienceDataSlots');
    return Array.isArray(slots) ? slots : undefined;
  }),
  getNoSearchResultSlots: withPaths('pageSlotOrder.noSearchResultPage', () =>
    getPageSlotOrder('noSearchResultPage').map((slot) => `${conceptAccessors.getSiteId()}-${slot}`),
  ),
  checkForEmptySlots: flag('checkForEmptySlots'),
  shouldShowEmptySlotPDPPage: flag('shouldShowEmptySlotPDPPage'),
  shouldShowEmptySlotPLPPage: flag('shouldShowEmptySlotPLPPage'),
  shouldShowEmptySlotPreBasketPage: flag('shouldShowEmptySlotPreBasketPage'),

  /** The department's address; its third segment is the id. */
  getFallbackDepartment: text('fallbackDepartment'),
  hasDepartmentListing: flag('hasDepartmentListing'),
  isStickyDepartmentEnabled: flag('isStickyDepartmentEnabled'),
  /** Milliseconds for which a chosen department stays the first one. */
  getStickyDepartmentTimestamp: number('stickyDepartmentTimestamp'),

  isBannerBlockEnabled: flag('isBannerBlockEnabled'),
  isBannerHotspotEnabled: flag('isBannerHotspotEnabled'),
  isFullWidthBanner: flag('isFullWidthBanner'),
  isVideoBannerEnabled: flag('isVideoBannerEnabled'),
  shouldPlayVideoBannerHomePage: flag('shouldPlayVideoBannerHomePage'),
  isExpressBannerEnabled: flag('isExpressBannerEnabled'),
  isAutoLoopBannerEnabled: flag('isAutoLoopBannerEnabled'),
  isAutoLoopForHBEnabled: flag('isAutoLoopforHBEnabled'),
  isBottomBannerAutoScrollEnabled: flag('isBottomBannerAutoScrollEnabled'),
  isDynamicHeroBannerEnabled: flag('isDynamicHeroBannerEnabled'),
  getDynamicHeroBannerFeature: byName('dynamicHeroBannerFeature', 0) as (
    name: 'autoScrollInterval',
  ) => number,
  /** The menu that follows the app's own rows in My account; empty where editors have none. */
  getAccountMenuId: text('accountMenuId'),
  getEarlyAccessBannerConfig: record('earlyAccessBannerConfig', { myAccountEnabled: false }),
  getRotatingImagesDelayTime: number('rotatingImagesDelayTime'),
  getAutoScrollTime: number('autoScrollTime'),
  getThankYouScreenScratchBanner: record('thankYouScreenScratchBanner', { imageURL: '' }),

  isVisualNavigationEnabled: flag('isVisualNavigationEnabled'),
  isPLPCarouselEnabled: flag('isPLPCarouselEnabled'),
  hideInfographicImage: flag('hideInfographicImage'),
  /** `startIndex` counts from 1. */
  infoGraphicImageRemove: record('infoGraphicImageRemove', { startIndex: 1, deleteCount: 0 }),
  isBlogVisible: flag('isBlogVisible'),
  getBlogURL: text('blogUrl'),
  isRazzelDynamicHomePageEnabled: flag('isRazzelDynamicHomePageEnabled'),
  isSplashVideoEnabled: flag('isSplashVideoEnabled'),
  splashVideoTimeout: number('splashVideoTimeout'),

  getZentoRevampUIRolloutTimeout: number('zentoRevampUIRolloutTimeout'),
  isFontWeightEnabled: flag('isFontWeightEnabled'),
  isHardwareAccelerationEnabled: flag('isHardwareAccelerationEnabled'),
  isNewAndroidViewEnabled: flag('isNewAndroidViewEnabled'),
  shouldCustomizeStack: flag('shouldCustomizeStack'),
  isFloatingButtonEnabled: flag('isFloatingButtonEnabled'),
  isInlineLoadingEnabled: flag('isInlineLoadingEnabled'),
  isDummyNameEnabled: flag('isDummyNameEnabled'),
  isAppIconChangeEnabled: flag('isAppIconChangeEnabled'),
  getGlobalMessage: byName('globalMessages', ''),
  getSDDTitle: text('sameDayDeliveryTitle'),
  showRetailMediaAds: flag('showRetailMediaAds'),
  getImpressionMapperFCCURL: text('bloomreachConfig.impressionMapperFCCURL'),
  isFCCFeatureEnabled: flag('isFCCFeatureEnabled'),
};
