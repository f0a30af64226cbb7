import { createReducer } from '@reduxjs/toolkit';
import { sheetSlot } from './sheetSlot';
import { addSlotCases, emptySlot } from './slotReducer';

/** The sheet waits for its first product from the start. */
export const initialProductState = { ...emptySlot, loaders: { ...emptySlot.loaders, product: true } };

export type CSPProductState = typeof initialProductState;

export const cspProductDetailReducer = createReducer(initialProductState, (builder) =>
  addSlotCases(builder, sheetSlot),
);
