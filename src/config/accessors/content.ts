import {
  byName,
  flagSetting,
  inList,
  numberSetting,
  recordSetting,
  setting,
  textSetting,
  withPaths,
} from '../accessor';
import { conceptAccessors } from './concept';
import { slotOrder } from './slotOrder';

const getPageSlotOrder = slotOrder('pageSlotOrder');

/** Content pages, their slots and banners, and the look around them. */
export const contentAccessors = {
  getAmplienceURL: textSetting('amplienceConfig.amplienceURL'),
  /** Content paths are appended to it unchanged. */
  getAmplienceHost: textSetting('amplienceConfig.amplienceHost'),
  // Tells whether the page comes from the content service, not from the commerce back end.
  isAmplienceBrandEnabled: inList('amplienceBrands'),
  isAmplienceCategoryEnabled: inList('amplienceCategories'),
  isAmplienceDepartmentEnabled: inList('amplienceDepartments'),
  isAmplienceOnboardingEnabled: flagSetting('isAmplienceOnboardingEnabled'),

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
  checkForEmptySlots: flagSetting('checkForEmptySlots'),
  shouldShowEmptySlotPDPPage: flagSetting('shouldShowEmptySlotPDPPage'),
  shouldShowEmptySlotPLPPage: flagSetting('shouldShowEmptySlotPLPPage'),
  shouldShowEmptySlotPreBasketPage: flagSetting('shouldShowEmptySlotPreBasketPage'),

  /** The department's address; its third segment is the id. */
  getFallbackDepartment: textSetting('fallbackDepartment'),
  hasDepartmentListing: flagSetting('hasDepartmentListing'),
  isStickyDepartmentEnabled: flagSetting('isStickyDepartmentEnabled'),
  /** Milliseconds for which a chosen department stays the first one. */
  getStickyDepartmentTimestamp: numberSetting('stickyDepartmentTimestamp'),

  isBannerBlockEnabled: flagSetting('isBannerBlockEnabled'),
  isBannerHotspotEnabled: flagSetting('isBannerHotspotEnabled'),
  isFullWidthBanner: flagSetting('isFullWidthBanner'),
  isVideoBannerEnabled: flagSetting('isVideoBannerEnabled'),
  shouldPlayVideoBannerHomePage: flagSetting('shouldPlayVideoBannerHomePage'),
  isExpressBannerEnabled: flagSetting('isExpressBannerEnabled'),
  isAutoLoopBannerEnabled: flagSetting('isAutoLoopBannerEnabled'),
  isAutoLoopForHBEnabled: flagSetting('isAutoLoopforHBEnabled'),
  isBottomBannerAutoScrollEnabled: flagSetting('isBottomBannerAutoScrollEnabled'),
  isDynamicHeroBannerEnabled: flagSetting('isDynamicHeroBannerEnabled'),
  getDynamicHeroBannerFeature: byName('dynamicHeroBannerFeature', 0) as (
    name: 'autoScrollInterval',
  ) => number,
  /** The menu that follows the app's own rows in My account; empty where editors have none. */
  getAccountMenuId: textSetting('accountMenuId'),
  getEarlyAccessBannerConfig: recordSetting('earlyAccessBannerConfig', { myAccountEnabled: false }),
  getRotatingImagesDelayTime: numberSetting('rotatingImagesDelayTime'),
  getAutoScrollTime: numberSetting('autoScrollTime'),
  getThankYouScreenScratchBanner: recordSetting('thankYouScreenScratchBanner', { imageURL: '' }),

  isVisualNavigationEnabled: flagSetting('isVisualNavigationEnabled'),
  isPLPCarouselEnabled: flagSetting('isPLPCarouselEnabled'),
  hideInfographicImage: flagSetting('hideInfographicImage'),
  /** `startIndex` counts from 1. */
  infoGraphicImageRemove: recordSetting('infoGraphicImageRemove', { startIndex: 1, deleteCount: 0 }),
  isBlogVisible: flagSetting('isBlogVisible'),
  getBlogURL: textSetting('blogUrl'),
  isRazzelDynamicHomePageEnabled: flagSetting('isRazzelDynamicHomePageEnabled'),
  isSplashVideoEnabled: flagSetting('isSplashVideoEnabled'),
  splashVideoTimeout: numberSetting('splashVideoTimeout'),

  getZentoRevampUIRolloutTimeout: numberSetting('zentoRevampUIRolloutTimeout'),
  isFontWeightEnabled: flagSetting('isFontWeightEnabled'),
  isHardwareAccelerationEnabled: flagSetting('isHardwareAccelerationEnabled'),
  isNewAndroidViewEnabled: flagSetting('isNewAndroidViewEnabled'),
  shouldCustomizeStack: flagSetting('shouldCustomizeStack'),
  isFloatingButtonEnabled: flagSetting('isFloatingButtonEnabled'),
  isInlineLoadingEnabled: flagSetting('isInlineLoadingEnabled'),
  isDummyNameEnabled: flagSetting('isDummyNameEnabled'),
  isAppIconChangeEnabled: flagSetting('isAppIconChangeEnabled'),
  getGlobalMessage: byName('globalMessages', ''),
  getSDDTitle: textSetting('sameDayDeliveryTitle'),
  showRetailMediaAds: flagSetting('showRetailMediaAds'),
  getImpressionMapperFCCURL: textSetting('bloomreachConfig.impressionMapperFCCURL'),
  isFCCFeatureEnabled: flagSetting('isFCCFeatureEnabled'),
};
