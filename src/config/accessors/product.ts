import {
  byName,
  cached,
  flagSetting,
  join,
  listSetting,
  numberSetting,
  read,
  recordSetting,
  textSetting,
  values,
} from '../accessor';

/** Design and behaviour of the details page. The configuration may add fields. */
export interface PDPBehaviour {
  colorVariantMode: string;
  productScrollBehaviourMode: string;
  productBadges: string;
  swapDeliveryPromotion?: boolean;
  productDetails?: unknown;
  PDPNavBarTransparentBg?: string;
}

const DEFAULT_BEHAVIOUR: PDPBehaviour = {
  colorVariantMode: 'Circle',
  productScrollBehaviourMode: 'Sticky',
  productBadges: 'Overlay',
};

/** Product details: look, pictures, sizes, reviews. */
export const productAccessors = join(
  {
    fetchPDPBehaviour: cached(
      'designToken',
      (): PDPBehaviour => ({
        ...DEFAULT_BEHAVIOUR,
        ...(read('designToken.isEnabled', false) && read<Partial<PDPBehaviour>>('designToken.pdp', {})),
      }),
    ),
    isEnhancedSimplifiedPDPEnabled: flagSetting('isEnhancedSimplifiedPDPEnabled'),
    isSimplifiedPDPEnabled: flagSetting('isSimplifiedPDPEnabled'),
    isPDPRevampEnabled: flagSetting('isPDPRevampEnabled'),
    isPdpBlockEnabled: flagSetting('isPdpBlockEnabled'),
    isPDPPackagesEnabled: flagSetting('isPDPpackagesEnabled'),
    /** Groups of fields that the product calls ask for. */
    getPdpOptionsForApiParams: recordSetting('pdpOptionsForApiParams', {
      staticFull: '',
      extendedProdRef: '',
      qrtGrouppedClass: '',
      dynamicFull: '',
    }),
    isAddOptionKeyValueInProductApi: flagSetting('isAddOptionKeyValueInProductApi'),
    hasBLCProductInfoLookUpAPI: flagSetting('useBLCProductInfoLookUpAPI'),
    getKSALearnMoreImage: textSetting('ksaLearnMoreImage'),
    iPhoneFullImgLink: textSetting('iPhoneFullImgLink'),
    /** The facet by which a brand's products are found. */
    getManufacturerName: textSetting('manufacturerName'),

    getPDPZoomModalOptimizationConfig: recordSetting('pdpZoomModalOptimizationConfig', {
      isPDPZoomOptimizedUriEnabled: false,
      isProgressiveImageLoadingEnabled: false,
      isPDPZoomFullAspectRatioVideoEnabled: false,
    }),
    isPDPZoomModalEnabled: flagSetting('isPDPZoomModalEnabled'),
    isShowingZoomModal: flagSetting('isShowingZoomModal'),
    pdpImageOptimizationEnabled: flagSetting('pdpImageOptimizationEnabled'),
    isPDPVideoEnabled: flagSetting('isPDPVideoEnabled'),
    /** The type of a gallery entry that is a video. */
    getVideoFormat: textSetting('videoFormat'),
    fastImageConfigInfo: recordSetting('fastImageConfigInfo', {
      enabled: false,
      fastImageExcludedURLs: [] as string[],
      priority: '',
      cache: '',
    }),
    getQualityTransformation: textSetting('qualityTransformation'),
    getQualityTransformationRetina: textSetting('qualityTransformationRetina'),
    /** Device pixels per point from which the retina form is asked for. */
    getRetinaThreshold: textSetting('retinaThreshold'),
    isSquareImageEnabled: flagSetting('isSquareImageEnabled'),
    categoryPrefixesForSquareImage: listSetting('categoryPrefixesForSquareImage'),
    getTargetCategoriesForSquareImage: listSetting('targetCategoriesForSquareImage'),
    /** Colours of a badge by its style in lower case, or by "default". */
    getReStructuredBadgeColorMap: byName('reStructuredBadgeColorMap', { backgroundColor: '', textColor: '' }),
    isShowingBrandNameInTitleRevamp: flagSetting('isShowingBrandNameInTitleRevamp'),

    getExtendedAlphaSizes: listSetting('extendedAlphaSizes'),
    getExtendedNumericSizes: listSetting('extendedNumericSizes'),
    isExtendedSizesEnabled: flagSetting('isExtendedSizesEnabled'),
    isNumericMappingEnabled: flagSetting('isNumericMappingEnabled'),
    isDropdownSizeSelectorEnabled: flagSetting('isDropdownSizeSelectorEnabled'),
    isDynamicSizeGuideEnabled: flagSetting('isDynamicSizeGuideEnabled'),
    isSizeGuidePWConcept: flagSetting('isSizeGuidePWConcept'),
    sizeGuideModalComponent: flagSetting('sizeGuideModalComponent'),
    handleSizeDuplicationEnabled: flagSetting('handleSizeDuplicationEnabled'),
    isHouseholdSizeVariantEnabled: flagSetting('isHouseholdSizeVariantEnabled'),
    isGroupingSizeAndColorVariantsEnabled: flagSetting('groupSizeAndColorVariantsModule.isEnabled'),
    shouldUseNewSizeMappingAPI: flagSetting('shouldUseNewSizeMappingAPI'),
    isQuantitySelectorEnabled: flagSetting('isQuantitySelectorEnabled'),
    isQuantitySelectorCTCEnabled: flagSetting('isQuantitySelectorCTCEnabled'),
    isNonSellableProductHideComponents: flagSetting('isNonSellableProductHideComponents'),

    getFetchReviewsPageSize: numberSetting('fetchReviewsPageSize'),
    isRateProductsOptionEnabled: flagSetting('isRateProductsOptionEnabled'),
    isOfflineRateAndReviewEnabled: flagSetting('isOfflineRateAndReviewEnabled'),
    /** The least counts at which the page says how many others buy, add or look. */
    getSocialProofingShowing: recordSetting('socialProofingShowing', { purchase: 0, cart: 0, view: 0 }),
    shouldShowPdpNudge: flagSetting('shouldShowPdpNudge'),
    showPdplConfigConsentPopup: flagSetting('showPdplConfigConsentPopup'),
    getWishlistConfig: recordSetting('wishlistConfig', { maxProductsInCart: 0 }),
    isHeartWishlistIconEnabled: flagSetting('isHeartWishlistIconEnabled'),
    shouldEnableMyListPDP: flagSetting('shouldEnableMyListPDP'),
    voucherOfferStripPDP: flagSetting('voucherOfferStripPDP'),
    isSEOProductURLEnabled: flagSetting('isSEOProductURLEnabled'),
    isProductShareTrackingEnabled: flagSetting('isProductShareTrackingEnabled'),
    isBarCodeFlashlightEnabled: flagSetting('isBarCodeFlashlightEnabled'),
    isScanningFeatureEnabled: flagSetting('isScanningFeatureEnabled'),
    /** "Gdms" limits store stock to large items. */
    getStoreStockAvailabilityProductType: textSetting('storeStockAvailabilityProductType'),
    isStoreStockDisplayed: flagSetting('isStoreStockDisplayed'),
    isStoreStockOnboardScreenDisplayed: flagSetting('isStoreStockOnboardScreenDisplayed'),
  },
  values({ flexMediaConfig: recordSetting('flexMediaConfig', { language: '', distributorId: '' }) }),
);
