/*
 * Supplies the settings of the product details page, joined from two groups. The first holds
 * accessors that are called; the second passes flexMediaConfig through values, so it is read as a
 * property instead. fetchPDPBehaviour is the one that computes: it lays the configured design over
 * DEFAULT_BEHAVIOUR, and only when 'designToken.isEnabled' is on. Its result is cached under
 * 'designToken', the group that holds both paths it reads, so a setting from outside that group
 * would not be covered by this key. getRetinaThreshold yields text, which needs converting before
 * it is compared with a pixel ratio.
 */
import { cached, join, setting, values } from '../accessor';

/** Design and behaviour of the details page. The configuration may add fields. */
export interface PDPBehaviour {
  /**
   * A plain string and not a union, because the configured value replaces the default without
   * being checked against a list. Code that branches on it needs a fallback for values it does not
   * know.
   */
  colorVariantMode: string;
  productScrollBehaviourMode: string;
  /**
   * Independent of the other modes: the merge works field by field, so a configuration that sets
   * only this one leaves the colour and scrolling defaults in place.
   */
  productBadges: string;
  /**
   * Has no entry in DEFAULT_BEHAVIOUR, so it is undefined whenever the design token is off or
   * leaves it out. Treat undefined like false.
   */
  swapDeliveryPromotion?: boolean;
  /**
   * Typed unknown because its shape is not fixed here; narrow it before use. The merge is shallow,
   * so a configured object arrives whole.
   */
  productDetails?: unknown;
}

/**
 * Base of fetchPDPBehaviour, and the complete answer while the design token is off, since
 * spreading false adds nothing. With the token on and a `pdp` of { productBadges: 'Below' }, the
 * result is 'Circle', 'Sticky' and 'Below'. Every required field of the type needs a value here,
 * because the configured part is a Partial and may omit it. The object is spread into a new one
 * and so is not itself handed to callers.
 */
const DEFAULT_BEHAVIOUR: PDPBehaviour = {
  colorVariantMode: 'Circle',
  productScrollBehaviourMode: 'Sticky',
  productBadges: 'Overlay',
};

/** Product details: design, pictures, sizes, reviews. */
export const productAccessors = join(
  {
    fetchPDPBehaviour: cached(
      'designToken',
      (): PDPBehaviour => ({
        ...DEFAULT_BEHAVIOUR,
        ...(setting.read('designToken.isEnabled', false) &&
          setting.read<Partial<PDPBehaviour>>('designToken.pdp', {})),
      }),
    ),
    isEnhancedSimplifiedPDPEnabled: setting.flag('isEnhancedSimplifiedPDPEnabled'),
    isSimplifiedPDPEnabled: setting.flag('isSimplifiedPDPEnabled'),
    isPDPRevampEnabled: setting.flag('isPDPRevampEnabled'),
    isPdpBlockEnabled: setting.flag('isPdpBlockEnabled'),
    isPDPPackagesEnabled: setting.flag('isPDPpackagesEnabled'),
    /** Groups of fields that the product calls ask for. */
    getPdpOptionsForApiParams: setting.record('pdpOptionsForApiParams', {
      staticFull: '',
      extendedProdRef: '',
      qrtGrouppedClass: '',
      dynamicFull: '',
    }),
    isAddOptionKeyValueInProductApi: setting.flag('isAddOptionKeyValueInProductApi'),
    hasBLCProductInfoLookUpAPI: setting.flag('useBLCProductInfoLookUpAPI'),
    getKSALearnMoreImage: setting.text('ksaLearnMoreImage'),
    iPhoneFullImgLink: setting.text('iPhoneFullImgLink'),
    /** The facet by which a brand's products are found. */
    getManufacturerName: setting.text('manufacturerName'),

    getPDPZoomModalOptimizationConfig: setting.record('pdpZoomModalOptimizationConfig', {
      isPDPZoomOptimizedUriEnabled: false,
      isProgressiveImageLoadingEnabled: false,
      isPDPZoomFullAspectRatioVideoEnabled: false,
    }),
    isPDPZoomModalEnabled: setting.flag('isPDPZoomModalEnabled'),
    isShowingZoomModal: setting.flag('isShowingZoomModal'),
    pdpImageOptimizationEnabled: setting.flag('pdpImageOptimizationEnabled'),
    isPDPVideoEnabled: setting.flag('isPDPVideoEnabled'),
    /** The type of a gallery entry that is a video. */
    getVideoFormat: setting.text('videoFormat'),
    fastImageConfigInfo: setting.record('fastImageConfigInfo', {
      enabled: false,
      fastImageExcludedURLs: [] as string[],
      priority: '',
      cache: '',
    }),
    getQualityTransformation: setting.text('qualityTransformation'),
    getQualityTransformationRetina: setting.text('qualityTransformationRetina'),
    /** Device pixels per point from which the retina form is asked for. */
    getRetinaThreshold: setting.text('retinaThreshold'),
    isSquareImageEnabled: setting.flag('isSquareImageEnabled'),
    categoryPrefixesForSquareImage: setting.list('categoryPrefixesForSquareImage'),
    getTargetCategoriesForSquareImage: setting.list('targetCategoriesForSquareImage'),
    /** Colours of a badge by its style in lower case, or by "default". */
    getReStructuredBadgeColorMap: setting.byName('reStructuredBadgeColorMap', {
      backgroundColor: '',
      textColor: '',
    }),
    isShowingBrandNameInTitleRevamp: setting.flag('isShowingBrandNameInTitleRevamp'),

    getExtendedAlphaSizes: setting.list('extendedAlphaSizes'),
    getExtendedNumericSizes: setting.list('extendedNumericSizes'),
    isExtendedSizesEnabled: setting.flag('isExtendedSizesEnabled'),
    isNumericMappingEnabled: setting.flag('isNumericMappingEnabled'),
    isDropdownSizeSelectorEnabled: setting.flag('isDropdownSizeSelectorEnabled'),
    isDynamicSizeGuideEnabled: setting.flag('isDynamicSizeGuideEnabled'),
    isSizeGuidePWConcept: setting.flag('isSizeGuidePWConcept'),
    handleSizeDuplicationEnabled: setting.flag('handleSizeDuplicationEnabled'),
    isHouseholdSizeVariantEnabled: setting.flag('isHouseholdSizeVariantEnabled'),
    isGroupingSizeAndColorVariantsEnabled: setting.flag('groupSizeAndColorVariantsModule.isEnabled'),
    shouldUseNewSizeMappingAPI: setting.flag('shouldUseNewSizeMappingAPI'),
    isQuantitySelectorEnabled: setting.flag('isQuantitySelectorEnabled'),
    isQuantitySelectorCTCEnabled: setting.flag('isQuantitySelectorCTCEnabled'),
    isNonSellableProductHideComponents: setting.flag('isNonSellableProductHideComponents'),

    getFetchReviewsPageSize: setting.number('fetchReviewsPageSize'),
    isRateProductsOptionEnabled: setting.flag('isRateProductsOptionEnabled'),
    isOfflineRateAndReviewEnabled: setting.flag('isOfflineRateAndReviewEnabled'),
    /** The least counts at which the page says how many others buy, add or look. */
    getSocialProofingShowing: setting.record('socialProofingShowing', { purchase: 0, cart: 0, view: 0 }),
    shouldShowPdpNudge: setting.flag('shouldShowPdpNudge'),
    showPdplConfigConsentPopup: setting.flag('showPdplConfigConsentPopup'),
    getWishlistConfig: setting.record('wishlistConfig', { maxProductsInCart: 0 }),
    isHeartWishlistIconEnabled: setting.flag('isHeartWishlistIconEnabled'),
    shouldEnableMyListPDP: setting.flag('shouldEnableMyListPDP'),
    voucherOfferStripPDP: setting.flag('voucherOfferStripPDP'),
    isSEOProductURLEnabled: setting.flag('isSEOProductURLEnabled'),
    isProductShareTrackingEnabled: setting.flag('isProductShareTrackingEnabled'),
    isBarCodeFlashlightEnabled: setting.flag('isBarCodeFlashlightEnabled'),
    isScanningFeatureEnabled: setting.flag('isScanningFeatureEnabled'),
    /** "Gdms" limits store stock to large items. */
    getStoreStockAvailabilityProductType: setting.text('storeStockAvailabilityProductType'),
    isStoreStockDisplayed: setting.flag('isStoreStockDisplayed'),
    isStoreStockOnboardScreenDisplayed: setting.flag('isStoreStockOnboardScreenDisplayed'),
  },
  values({ flexMediaConfig: setting.record('flexMediaConfig', { language: '', distributorId: '' }) }),
);
