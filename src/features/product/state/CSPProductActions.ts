import { slotActions } from './slotActions';

/** The slot of the sheet over the product page, which leaves the page's own product alone. */
export const sheetSlot = slotActions('CSPProduct/');

export const CSPProductActionTypes = {
  CSPPRODUCT: { FETCH: sheetSlot.load.type, FETCH_VARIANT_DETAILS: sheetSlot.loadVariant.type },
  CSPSIZE_GUIDE: { FETCH_SIZE_GUIDE: sheetSlot.loadSizeGuide.type },
} as const;

export const CSPProductActions = {
  getCSPProductDetailData: sheetSlot.load,
  getCSPProductDetailSuccess: sheetSlot.loaded,
  getCSPProductDetailFailure: sheetSlot.failed,
  getCSPVariantDetails: sheetSlot.loadVariant,
  getCSPVariantDetailsSuccess: sheetSlot.variantLoaded,
  getCSPVariantDetailsFailure: sheetSlot.variantFailed,
  getCSPPricePromotionSuccess: sheetSlot.pricesLoaded,
  getCSPPricePromotionFailure: sheetSlot.pricesFailed,
  updateCSPSize: sheetSlot.updateSize,
  getCSPStockData: sheetSlot.loadStock,
  getCSPStockDataSuccess: sheetSlot.stockLoaded,
  getCSPStockDataFailure: sheetSlot.stockFailed,
  getCSPSizeGuide: sheetSlot.loadSizeGuide,
  getCSPSizeGuideSuccess: sheetSlot.sizeGuideLoaded,
  getCSPSizeGuideFailure: sheetSlot.sizeGuideFailed,
};
