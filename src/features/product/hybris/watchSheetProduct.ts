/*
 * Connects the shared product watcher to the sheet's actions and selectors, without load handlers.
 */
import { createProductWatcher } from './createProductWatcher';
import { SheetProductActions } from './SheetProductActions';
import { SheetProductSelector } from './SheetProductSelector';

export const watchSheetProduct = createProductWatcher({
  actions: SheetProductActions,
  ...SheetProductSelector,
});
