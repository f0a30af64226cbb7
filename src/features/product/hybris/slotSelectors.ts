/*
 * Builds the selectors for whichever slot `getSlot` picks. The state holds plain JSON, and models
 * are made from it only when the memoized inputs change.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store/createStore';
import { ProductDetail } from '@/models/ProductDetail';
import { readModel } from './readModel';
import { applyChosenSize, type Slot } from './slotReducer';

/** Selectors of one product slot in the store. */
export function slotSelectors(getSlot: (state: RootState) => Slot) {
  // Shared by both selectors of the variant below, so the chosen size is applied once per change
  // of colour or choice.
  const selectedVariant = createSelector(
    (state: RootState) => getSlot(state).selectedVariant,
    (state: RootState) => getSlot(state).chosenSize,
    applyChosenSize,
  );
  return {
    getProduct: createSelector((state: RootState) => getSlot(state).product, readModel(ProductDetail)),
    getSelectedVariant: createSelector(selectedVariant, readModel(ProductDetail)),
    // Reads the code from the JSON without building a model; null means that no colour is shown.
    currentVariantCode: (state: RootState) => (selectedVariant(state)?.code as string | undefined) ?? null,
    /** The codes that the slot waits for. */
    getRequested: (state: RootState) => getSlot(state).requested,
  };
}
