/*
 * Reads the product page's slot of the store, `pageProduct`. The selectors made by `slotSelectors`
 * are bound to that slot, and the page's own loading flags, error and saved content are added to
 * them. The saved content is memoised, so it stays the same object until the product, variant or
 * chosen size changes, and it has the shape that `restoreProduct` takes back.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store/createStore';
import type { SavedProduct } from './pageProductReducer';
import { slotSelectors } from './slotSelectors';

/** The product page's product and choice. */
export const PageProductSelector = {
  ...slotSelectors(({ pageProduct }) => pageProduct),
  getProductLoading: ({ pageProduct }: RootState): boolean => pageProduct.loaders.product,
  getVariantLoading: ({ pageProduct }: RootState): boolean => pageProduct.loaders.selectedVariant,
  getProductError: ({ pageProduct }: RootState): string => pageProduct.error,
  /** Content that the page restores when it is shown again. */
  getSavedProduct: createSelector(
    ({ pageProduct }: RootState) => pageProduct.product,
    ({ pageProduct }: RootState) => pageProduct.selectedVariant,
    ({ pageProduct }: RootState) => pageProduct.chosenSize,
    (product, selectedVariant, chosenSize): SavedProduct => ({ product, selectedVariant, chosenSize }),
  ),
};
