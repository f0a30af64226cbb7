import { byName, cached, flag, join, list, number, read, record, text, values } from '../accessor';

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
    isEnhancedSimplifiedPDPEnabled: flag('isEnhancedSimplifiedPDPEnabled'),
    isSimplifiedPDPEnabled: flag('isSimplifiedPDPEnabled'),
    isPDPRevampEnabled: flag('isPDPRevampEnabled'),
    isPdpBlockEnabled: flag('isPdpBlockEnabled'),
    isPDPPackagesEnabled: flag('isPDPpackagesEnabled'),
    /** Groups of fields that the product calls ask for. */
    getPdpOptionsForApiParams: record('pdpOptionsForApiParams', {
      staticFull: '',
      extendedProdRef: '',
      qrtGrouppedClass: '',
      dynamicFull: '',
    }),
    isAddOptionKeyValueInProductApi: flag('isAddOptionKeyValueInProductApi'),
    hasBLCProductInfoLookUpAPI: flag('useBLCProductInfoLookUpAPI'),
    getKSALearnMoreImage: text('ksaLearnMoreImage'),
    iPhoneFullImgLink: text('iPhoneFullImgLink'),
    /** The facet by which a brand's products are found. */
    getManufacturerName: text('manufacturerName'),

    getPDPZoomModalOptimizationConfig: record('pdpZoomModalOptimizationConfig', {
      isPDPZoomOptimizedUriEnabled: false,
      isProgressiveImageLoadingEnabled: false,
      isPDPZoomFullAspectRatioVideoEnabled: false,
    }),
    isPDPZoomModalEnabled: flag('isPDPZoomModalEnabled'),
    isShowingZoomModal: flag('isShowingZoomModal'),
    pdpImageOptimizationEnabled: flag('pdpImageOptimizationEnabled'),
    isPDPVideoEnabled: flag('isPDPVideoEnabled'),
    /** The type of a gallery entry that is a video. */
    getVideoFormat: text('videoFormat'),
    fastImageConfigInfo: record('fastImageConfigInfo', {
      enabled: false,
      fastImageExcludedURLs: [] as string[],
      priority: '',
      cache: '',
    }),
    getQualityTransformation: text('qualityTransformation'),
    getQualityTransformationRetina: text('qualityTransformationRetina'),
    /** Device pixels per point from which the retina form is asked for. */
    getRetinaThreshold: text('retinaThreshold'),
    isSquareImageEnabled: flag('isSquareImageEnabled'),
    categoryPrefixesForSquareImage: list('categoryPrefixesForSquareImage'),
    getTargetCategoriesForSquareImage: list('targetCategoriesForSquareImage'),
    /** Colours of a badge by its style in lower case, or by "default". */
    getReStructuredBadgeColorMap: byName('reStructuredBadgeColorMap', { backgroundColor: '', textColor: '' }),
    isShowingBrandNameInTitleRevamp: flag('isShowingBrandNameInTitleRevamp'),

    getExtendedAlphaSizes: list('extendedAlphaSizes'),
    getExtendedNumericSizes: list('extendedNumericSizes'),
    isExtendedSizesEnabled: flag('isExtendedSizesEnabled'),
    isNumericMappingEnabled: flag('isNumericMappingEnabled'),
    isDropdownSizeSelectorEnabled: flag('isDropdownSizeSelectorEnabled'),
    isDynamicSizeGuideEnabled: flag('isDynamicSizeGuideEnabled'),
    isSizeGuidePWConcept: flag('isSizeGuidePWConcept'),
    sizeGuideModalComponent: flag('sizeGuideModalComponent'),
    handleSizeDuplicationEnabled: flag('handleSizeDuplicationEnabled'),
    isHouseholdSizeVariantEnabled: flag('isHouseholdSizeVariantEnabled'),
    isGroupingSizeAndColorVariantsEnabled: flag('groupSizeAndColorVariantsModule.isEnabled'),
    shouldUseNewSizeMappingAPI: flag('shouldUseNewSizeMappingAPI'),
    isQuantitySelectorEnabled: flag('isQuantitySelectorEnabled'),
    isQuantitySelectorCTCEnabled: flag('isQuantitySelectorCTCEnabled'),
    isNonSellableProductHideComponents: flag('isNonSellableProductHideComponents'),

    getFetchReviewsPageSize: number('fetchReviewsPageSize'),
    isRateProductsOptionEnabled: flag('isRateProductsOptionEnabled'),
    isOfflineRateAndReviewEnabled: flag('isOfflineRateAndReviewEnabled'),
    /** The least counts at which the page says how many others buy, add or look. */
    getSocialProofingShowing: record('socialProofingShowing', { purchase: 0, cart: 0, view: 0 }),
    shouldShowPdpNudge: flag('shouldShowPdpNudge'),
    showPdplConfigConsentPopup: flag('showPdplConfigConsentPopup'),
    getWishlistConfig: record('wishlistConfig', { maxProductsInCart: 0 }),
    isHeartWishlistIconEnabled: flag('isHeartWishlistIconEnabled'),
    shouldEnableMyListPDP: flag('shouldEnableMyListPDP'),
    voucherOfferStripPDP: flag('voucherOfferStripPDP'),
    isSEOProductURLEnabled: flag('isSEOProductURLEnabled'),
    isProductShareTrackingEnabled: flag('isProductShareTrackingEnabled'),
    isBarCodeFlashlightEnabled: flag('isBarCodeFlashlightEnabled'),
    isScanningFeatureEnabled: flag('isScanningFeatureEnabled'),
    /** "Gdms" limits store stock to large items. */
    getStoreStockAvailabilityProductType: text('storeStockAvailabilityProductType'),
    isStoreStockDisplayed: flag('isStoreStockDisplayed'),
    isStoreStockOnboardScreenDisplayed: flag('isStoreStockOnboardScreenDisplayed'),
  },
  values({ flexMediaConfig: record('flexMediaConfig', { language: '', distributorId: '' }) }),
);
