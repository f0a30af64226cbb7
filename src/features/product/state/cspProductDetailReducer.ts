import { createReducer } from '@reduxjs/toolkit';
import { sheetSlot } from './CSPProductActions';
import type { StackEntry } from './ProductActions';
import { addSlotCases, type Json, type SlotSlice } from './slotReducer';

export const initialProductState = {
  forwardStack: [] as StackEntry[],
  forwardStackOfStacks: { stacks: [] as StackEntry[][] },
  lastProductStack: null as StackEntry[] | null,
  sizeGuideCSP: null as Json | null,
  productCSP: null as Json | null,
  selectedVariantCSP: null as Json | null,
  potentialPromotionsCSP: null as Json[] | null,
  asked: { product: '', variant: '' },
  loaders: {
    sizeGuideCSP: false,
    stockDataCSP: false,
    pricePromotionCSP: false,
    // The sheet waits for its first product from the start.
    productCSP: true,
    selectedVariantCSP: false,
  } as SlotSlice['loaders'],
  error: {
    sizeGuideCSP: '',
    stockDataCSP: '',
    pricePromotionCSP: '',
    productCSP: '',
    selectedVariantCSP: '',
  } as SlotSlice['error'],
};

export type CSPProductState = typeof initialProductState;

export const cspProductDetailReducer = createReducer(initialProductState, (builder) =>
  addSlotCases(builder, sheetSlot, {
    product: 'productCSP',
    selectedVariant: 'selectedVariantCSP',
    sizeGuide: 'sizeGuideCSP',
    stockData: 'stockDataCSP',
    pricePromotion: 'pricePromotionCSP',
  }),
);
