/*
 * Maps accessor names to configuration paths for content pages, banners and page design; the
 * string passed to a helper decides which setting is read, and the property name only serves
 * callers. The two differ in places: isAutoLoopForHBEnabled reads 'isAutoLoopforHBEnabled' and
 * getBlogURL reads 'blogUrl', so renaming a property must leave its string alone. Two accessors do
 * work of their own: one returns category slots only if they form a list, the other joins the site
 * id from the concept accessors to the slots of the page without search results. Both go through
 * withPaths, which names the setting they depend on beside the function.
 */
import { setting, withPaths } from '../accessor';
import { conceptAccessors } from './concept';
import { slotOrder } from './slotOrder';

/**
 * Kept outside the object because it serves twice: callers get it as an accessor, and
 * getNoSearchResultSlots calls it with 'noSearchResultPage' and maps over the result directly, so
 * it has to return an array for that page. With the slots 'top' and 'end' and the site id 's1',
 * the mapped list is 's1-top', 's1-end', in the same order; an empty list stays empty.
 */
const getPageSlotOrder = slotOrder('pageSlotOrder');

/** Content pages, their slots and banners, and the design around them. */
export const contentAccessors = {
  getAmplienceURL: setting.text('amplienceConfig.amplienceURL'),
  /** Content paths are appended to it unchanged. */
  getAmplienceHost: setting.text('amplienceConfig.amplienceHost'),
  // Tells whether the page comes from the content service, not from the commerce back end.
  isAmplienceBrandEnabled: setting.inList('amplienceBrands'),
  isAmplienceCategoryEnabled: setting.inList('amplienceCategories'),
  isAmplienceDepartmentEnabled: setting.inList('amplienceDepartments'),
  isAmplienceOnboardingEnabled: setting.flag('isAmplienceOnboardingEnabled'),

  getPageSlotOrder,
  getDepartmentPageSlotOrder: slotOrder('departmentPageSlotOrder'),
  /** Returns nothing when category pages have no content. */
  getCategoryAmplienceDataSlots: withPaths('categoryAmplienceDataSlots', (): string[] | undefined => {
    // Read raw, with no fallback passed, so that a shop without this setting can be told from one
    // that has an empty list. The value has no dependable type at this point and must pass the
    // array test below before it is returned.
    const slots = setting.raw('categoryAmplienceDataSlots');
    // An empty array passes the test and comes back as [], while a missing value, null, a string
    // or an object gives undefined; callers must handle both outcomes. Only the outer type is
    // tested, and the entries are taken to be strings.
    return Array.isArray(slots) ? slots : undefined;
  }),
  getNoSearchResultSlots: withPaths('pageSlotOrder.noSearchResultPage', () =>
    getPageSlotOrder('noSearchResultPage').map((slot) => `${conceptAccessors.getSiteId()}-${slot}`),
  ),
  checkForEmptySlots: setting.flag('checkForEmptySlots'),
  shouldShowEmptySlotPDPPage: setting.flag('shouldShowEmptySlotPDPPage'),
  shouldShowEmptySlotPLPPage: setting.flag('shouldShowEmptySlotPLPPage'),
  shouldShowEmptySlotPreBasketPage: setting.flag('shouldShowEmptySlotPreBasketPage'),

  /** The department's address; its third segment is the id. */
  getFallbackDepartment: setting.text('fallbackDepartment'),
  hasDepartmentListing: setting.flag('hasDepartmentListing'),
  isStickyDepartmentEnabled: setting.flag('isStickyDepartmentEnabled'),
  /** Milliseconds for which a chosen department stays the first one. */
  getStickyDepartmentTimestamp: setting.number('stickyDepartmentTimestamp'),

  isBannerBlockEnabled: setting.flag('isBannerBlockEnabled'),
  isBannerHotspotEnabled: setting.flag('isBannerHotspotEnabled'),
  isFullWidthBanner: setting.flag('isFullWidthBanner'),
  isVideoBannerEnabled: setting.flag('isVideoBannerEnabled'),
  shouldPlayVideoBannerHomePage: setting.flag('shouldPlayVideoBannerHomePage'),
  isExpressBannerEnabled: setting.flag('isExpressBannerEnabled'),
  isAutoLoopBannerEnabled: setting.flag('isAutoLoopBannerEnabled'),
  isAutoLoopForHBEnabled: setting.flag('isAutoLoopforHBEnabled'),
  isBottomBannerAutoScrollEnabled: setting.flag('isBottomBannerAutoScrollEnabled'),
  isDynamicHeroBannerEnabled: setting.flag('isDynamicHeroBannerEnabled'),
  getDynamicHeroBannerFeature: setting.byName('dynamicHeroBannerFeature', 0) as (
    name: 'autoScrollInterval',
  ) => number,
  /** The menu that follows the app's own rows in My account; empty where editors have none. */
  getAccountMenuId: setting.text('accountMenuId'),
  getEarlyAccessBannerConfig: setting.record('earlyAccessBannerConfig', { myAccountEnabled: false }),
  getRotatingImagesDelayTime: setting.number('rotatingImagesDelayTime'),
  getAutoScrollTime: setting.number('autoScrollTime'),
  getThankYouScreenScratchBanner: setting.record('thankYouScreenScratchBanner', { imageURL: '' }),

  isVisualNavigationEnabled: setting.flag('isVisualNavigationEnabled'),
  isPLPCarouselEnabled: setting.flag('isPLPCarouselEnabled'),
  hideInfographicImage: setting.flag('hideInfographicImage'),
  /** `startIndex` counts from 1. */
  infoGraphicImageRemove: setting.record('infoGraphicImageRemove', { startIndex: 1, deleteCount: 0 }),
  isBlogVisible: setting.flag('isBlogVisible'),
  getBlogURL: setting.text('blogUrl'),
  isRazzelDynamicHomePageEnabled: setting.flag('isRazzelDynamicHomePageEnabled'),
  isSplashVideoEnabled: setting.flag('isSplashVideoEnabled'),
  splashVideoTimeout: setting.number('splashVideoTimeout'),

  getZentoRevampUIRolloutTimeout: setting.number('zentoRevampUIRolloutTimeout'),
  isFontWeightEnabled: setting.flag('isFontWeightEnabled'),
  isHardwareAccelerationEnabled: setting.flag('isHardwareAccelerationEnabled'),
  isNewAndroidViewEnabled: setting.flag('isNewAndroidViewEnabled'),
  shouldCustomizeStack: setting.flag('shouldCustomizeStack'),
  isFloatingButtonEnabled: setting.flag('isFloatingButtonEnabled'),
  isInlineLoadingEnabled: setting.flag('isInlineLoadingEnabled'),
  isDummyNameEnabled: setting.flag('isDummyNameEnabled'),
  isAppIconChangeEnabled: setting.flag('isAppIconChangeEnabled'),
  getGlobalMessage: setting.byName('globalMessages', ''),
  getSDDTitle: setting.text('sameDayDeliveryTitle'),
  showRetailMediaAds: setting.flag('showRetailMediaAds'),
  getImpressionMapperFCCURL: setting.text('bloomreachConfig.impressionMapperFCCURL'),
  isFCCFeatureEnabled: setting.flag('isFCCFeatureEnabled'),
};
