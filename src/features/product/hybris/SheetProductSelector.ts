import { slotSelectors } from './slotSelectors';

/** The product of the sheet over the product page. */
export const SheetProductSelector = slotSelectors(({ sheetProduct }) => sheetProduct);
