import { createReducer } from '@reduxjs/toolkit';
import { sheetSlot } from './sheetSlot';
import { addSlotCases, emptySlot } from './slotReducer';

/** The sheet starts in its loading state. */
const emptySheet = { ...emptySlot, loaders: { ...emptySlot.loaders, product: true } };

export const sheetProductReducer = createReducer(emptySheet, (builder) => addSlotCases(builder, sheetSlot));
