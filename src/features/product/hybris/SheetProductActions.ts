import { slotActions } from './slotActions';

/** Actions of the sheet over the product page. They don't change the page's own product. */
export const SheetProductActions = slotActions('CSPProduct/');
