import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { mergeStock } from './mergeStock';
import type { SlotActions } from './slotActions';

export type Json = Record<string, unknown>;

/** The names under which a slice keeps the parts of its slot. */
export interface SlotNames {
  product: string;
  selectedVariant: string;
  sizeGuide: string;
  stockData: string;
  pricePromotion: string;
}

/** Codes last asked for: only answers about them count. */
export interface Asked {
  product: string;
  variant: string;
}

export interface SlotSlice {
  asked: Asked;
  loaders: Partial<Record<string, boolean>>;
  error: Partial<Record<string, string>>;
}

interface VariantJson extends Json {
  code?: string;
  isSelected?: boolean;
}

const PRICES = ['price', 'basePrice', 'loyaltyPoints', 'potentialPromotions'] as const;

/** How a slice answers to the actions of its slot. */
export function addSlotCases<Slice extends SlotSlice>(
  builder: ActionReducerMapBuilder<Slice>,
  actions: SlotActions,
  names: SlotNames,
): void {
  // Which members these are is known to the slice alone.
  const at = (state: unknown, name: keyof SlotNames) => (state as Json)[names[name]] as Json | null;
  const put = (state: unknown, name: keyof SlotNames, value: Json | null) => {
    (state as Json)[names[name]] = value;
  };
  const settle = ({ loaders, error }: SlotSlice, name: keyof SlotNames, message = '') => {
    loaders[names[name]] = false;
    error[names[name]] = message;
  };
  const begin = ({ loaders, error }: SlotSlice, name: keyof SlotNames) => {
    loaders[names[name]] = true;
    error[names[name]] = '';
  };
  const isCurrent = ({ asked }: SlotSlice, { meta }: { meta: { code?: string } }, what: keyof Asked) =>
    meta.code === undefined || meta.code === asked[what];

  builder
    .addCase(actions.load, (state, { payload }) => {
      const code = payload?.code ?? '';
      // What a listing knew of this product shows until the product comes.
      if (code !== state.asked.product && at(state, 'product')?.code !== code) {
        put(state, 'product', null);
        put(state, 'selectedVariant', null);
      }
      state.asked = { product: code, variant: '' };
      begin(state, 'product');
    })
    .addCase(actions.loaded, (state, action) => {
      if (!isCurrent(state, action, 'product')) return;
      put(state, 'product', action.payload.product);
      put(state, 'selectedVariant', action.payload.selectedVariant);
      settle(state, 'product');
    })
    .addCase(actions.failed, (state, action) => {
      if (isCurrent(state, action, 'product')) settle(state, 'product', action.payload);
    })
    .addCase(actions.setDefaultVariant, (state, action) => {
      if (isCurrent(state, action, 'product')) put(state, 'selectedVariant', action.payload);
    })

    .addCase(actions.loadVariant, (state, { payload }) => {
      state.asked.variant = payload?.productCode ?? '';
      begin(state, 'selectedVariant');
    })
    .addCase(actions.variantLoaded, (state, action) => {
      if (!isCurrent(state, action, 'variant')) return;
      put(state, 'selectedVariant', action.payload);
      settle(state, 'selectedVariant');
    })
    .addCase(actions.variantFailed, (state, action) => {
      if (isCurrent(state, action, 'variant')) settle(state, 'selectedVariant', action.payload);
    })
    .addCase(actions.pricesLoaded, (state, action) => {
      const variant = at(state, 'selectedVariant');
      if (!variant || !isCurrent(state, action, 'variant')) return;
      for (const name of PRICES) variant[name] = action.payload?.[name];
      variant.promotionTimer = action.payload?.productPromotionExpiryInfoData;
      settle(state, 'pricePromotion');
    })
    .addCase(actions.pricesFailed, (state, action) => {
      if (isCurrent(state, action, 'variant')) settle(state, 'pricePromotion', action.payload);
    })
    .addCase(actions.updateSize, (state, { payload: code }) => {
      const sizes = (at(state, 'selectedVariant')?.variants ?? []) as VariantJson[];
      for (const size of sizes) size.isSelected = size.code === code;
    })

    .addCase(actions.loadStock, (state) => begin(state, 'stockData'))
    .addCase(actions.stockLoaded, (state, { payload }) => {
      mergeStock(at(state, 'product'), at(state, 'selectedVariant'), payload);
      settle(state, 'stockData');
    })
    .addCase(actions.stockFailed, (state, { payload }) => settle(state, 'stockData', payload))

    .addCase(actions.loadSizeGuide, (state) => begin(state, 'sizeGuide'))
    .addCase(actions.sizeGuideLoaded, (state, { payload }) => {
      put(state, 'sizeGuide', payload);
      settle(state, 'sizeGuide');
    })
    .addCase(actions.sizeGuideFailed, (state, { payload }) => settle(state, 'sizeGuide', payload));
}
