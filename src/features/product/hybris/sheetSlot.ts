import { slotActions } from './slotActions';

/** The slot of the sheet over the product page, which leaves the page's own product alone. */
export const sheetSlot = slotActions('CSPProduct/');
