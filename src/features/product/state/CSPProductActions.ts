import { slotActions } from './slotActions';

/** The slot of the sheet over the product page, which leaves the page's own product alone. */
export const sheetSlot = slotActions('CSPProduct/');

export const CSPProductActionTypes = {
  CSPPRODUCT: { FETCH: sheetSlot.load.type, FETCH_VARIANT_DETAILS: sheetSlot.loadVariant.type },
} as const;

export const CSPProductActions = {
  getCSPProductDetailData: sheetSlot.load,
  getCSPVariantDetails: sheetSlot.loadVariant,
  getCSPStockData: sheetSlot.loadStock,
};
