import { createReducer } from '@reduxjs/toolkit';
import { CommonActions } from '@/store/CommonActions';
import { PageProductActions } from './PageProductActions';
import { addSlotCases, emptySlot, type Json } from './slotReducer';

const emptyPage = {
  ...emptySlot,
  /** The pieces of the product's look. */
  look: null as Json | null,
};

/** Data of a product's page, kept while another product is open. */
export type SavedProduct = Pick<typeof emptyPage, 'product' | 'selectedVariant' | 'chosenSize' | 'look'>;

export const pageProductReducer = createReducer(emptyPage, (builder) => {
  addSlotCases(builder, PageProductActions);

  builder
    .addCase(PageProductActions.keyBenefitsLoaded, (state, { payload }) => {
      if (state.product) state.product.groupedKeyBenefits = payload.groupedKeyBenefits;
    })
    .addCase(PageProductActions.lookLoaded, (state, { payload }) => {
      state.look = payload;
    })
    .addCase(PageProductActions.restoreProduct, (state, { payload }) => Object.assign(state, payload))
    .addCase(CommonActions.resetProductState, () => emptyPage);
});
