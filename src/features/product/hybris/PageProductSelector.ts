import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store/createStore';
import { ProductDetail } from '@/models/ProductDetail';
import { ModularProducts } from '../models/ModularProducts';
import type { SavedProduct } from './pageProductReducer';
import { readModel } from './readModel';
import { applyChosenSize } from './slotReducer';

const product = ({ pageProduct }: RootState) => pageProduct.product;
const colour = ({ pageProduct }: RootState) => pageProduct.selectedVariant;
const chosenSize = ({ pageProduct }: RootState) => pageProduct.chosenSize;
const look = ({ pageProduct }: RootState) => pageProduct.look;
const selectedVariant = createSelector(colour, chosenSize, applyChosenSize);

/** The product page's product and choice. */
export const PageProductSelector = {
  getProduct: createSelector(product, readModel(ProductDetail)),
  getSelectedVariant: createSelector(selectedVariant, readModel(ProductDetail)),
  currentVariantCode: (state: RootState) => (selectedVariant(state)?.code as string | undefined) ?? null,
  getLook: createSelector(look, readModel(ModularProducts)),
  getProductLoading: ({ pageProduct }: RootState): boolean => pageProduct.loaders.product,
  getVariantLoading: ({ pageProduct }: RootState): boolean => pageProduct.loaders.selectedVariant,
  getProductError: ({ pageProduct }: RootState): string => pageProduct.error.product,
  /** Content that the page restores when it is shown again. */
  getSavedProduct: createSelector(
    product,
    colour,
    chosenSize,
    look,
    (product, selectedVariant, chosenSize, look): SavedProduct => ({
      product,
      selectedVariant,
      chosenSize,
      look,
    }),
  ),
  /** The codes that the page waits for. */
  getRequested: ({ pageProduct }: RootState) => pageProduct.requested,
};
