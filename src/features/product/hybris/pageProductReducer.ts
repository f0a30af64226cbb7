/*
 * Keeps the state of the product page: the shared slot cases, plus key benefits, restoring saved
 * data and resetting to the empty slot.
 */
import { createReducer } from '@reduxjs/toolkit';
import { CommonActions } from '@/store/CommonActions';
import { PageProductActions } from './PageProductActions';
import { addSlotCases, emptySlot, type Slot } from './slotReducer';

/** Data of a product's page, kept while another product is open. */
export type SavedProduct = Pick<Slot, 'product' | 'selectedVariant' | 'chosenSize'>;

export const pageProductReducer = createReducer(emptySlot, (builder) => {
  addSlotCases(builder, PageProductActions);

  builder
    .addCase(PageProductActions.keyBenefitsLoaded, (state, { payload }) => {
      // Benefits come from a request of their own, so the product may be absent when they arrive;
      // they are then dropped.
      if (state.product) state.product.groupedKeyBenefits = payload;
    })
    .addCase(PageProductActions.restoreProduct, (state, { payload }) => Object.assign(state, payload))
    .addCase(CommonActions.resetProductState, () => emptySlot);
});
