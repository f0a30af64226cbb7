/*
 * Runs the shared slot cases on the sheet's own actions; a current product answer or failure ends
 * the initial loading state.
 */
import { createReducer } from '@reduxjs/toolkit';
import { SheetProductActions } from './SheetProductActions';
import { addSlotCases, emptySlot } from './slotReducer';

/** The sheet starts in its loading state. */
const emptySheet = { ...emptySlot, loaders: { ...emptySlot.loaders, product: true } };

export const sheetProductReducer = createReducer(emptySheet, (builder) =>
  addSlotCases(builder, SheetProductActions),
);
