import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store/createStore';
import { ProductDetail } from '@/models/ProductDetail';
import { readModel } from './readModel';
import { applyChosenSize } from './slotReducer';

const selectedVariant = createSelector(
  ({ sheetProduct }: RootState) => sheetProduct.selectedVariant,
  ({ sheetProduct }: RootState) => sheetProduct.chosenSize,
  applyChosenSize,
);

/** The product of the sheet over the product page. */
export const SheetProductSelector = {
  getProduct: createSelector(({ sheetProduct }: RootState) => sheetProduct.product, readModel(ProductDetail)),
  getSelectedVariant: createSelector(selectedVariant, readModel(ProductDetail)),
  getRequested: ({ sheetProduct }: RootState) => sheetProduct.requested,
};
