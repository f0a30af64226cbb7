import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store/createStore';
import { ProductDetail } from '@/models/ProductDetail';
import { readFrom } from './readFrom';
import { applyChosenSize } from './slotReducer';

const selectedVariant = createSelector(
  ({ sheetProduct }: RootState) => sheetProduct.selectedVariant,
  ({ sheetProduct }: RootState) => sheetProduct.chosenSize,
  applyChosenSize,
);

/** The product of the sheet over the product page. */
export const SheetProductSelector = {
  getProduct: createSelector(({ sheetProduct }: RootState) => sheetProduct.product, readFrom(ProductDetail)),
  getSelectedVariant: createSelector(selectedVariant, readFrom(ProductDetail)),
  getRequested: ({ sheetProduct }: RootState) => sheetProduct.requested,
};
