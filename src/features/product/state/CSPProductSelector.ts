import { createSelector } from '@reduxjs/toolkit';
import { ProductDetail } from '@/models/ProductDetail';
import { type CSPProductState, initialProductState } from './cspProductDetailReducer';
import { readFrom } from './ProductSelector';
import { withChosenSize } from './slotReducer';

/** Only the Hybris store has this slice. */
type State = object;

const sliceOf = (state: State) =>
  (state as { productCSP?: CSPProductState }).productCSP ?? initialProductState;
const product = (state: State) => sliceOf(state).product;
const selectedVariant = createSelector(
  (state: State) => sliceOf(state).selectedVariant,
  (state: State) => sliceOf(state).chosenSize,
  withChosenSize,
);

/** The product of the sheet over the product page. */
export const CSPProductSelector = {
  getCSPProductDataReselect: createSelector(product, readFrom(ProductDetail)),
  getCSPSelectedVariantReselect: createSelector(selectedVariant, readFrom(ProductDetail)),
  getCSPAsked: (state: State) => sliceOf(state).asked,
};
