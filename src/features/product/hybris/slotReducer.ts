import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { Price } from '@/models/Price';
import { IPDPDataSource } from '@/utils/constants/catalogue';
import { roundAmount } from '@/utils/money';
import { mergeStock } from './mergeStock';
import type { SlotActions } from './slotActions';

export type Json = Record<string, unknown>;

/** Codes last asked for: only answers about them count. */
export interface RequestedCodes {
  product: string;
  variant: string;
  /** The page that asked: the same product may be open twice, with another choice. */
  page: string;
}

/** A product with its choice and details. */
export const emptySlot = {
  product: null as Json | null,
  /** The shown colour, from its latest answer. */
  selectedVariant: null as Json | null,
  /** Kept when a new answer arrives. A size has its own price and offers. */
  chosenSize: { code: '', prices: null as Json | null },
  requested: { product: '', variant: '', page: '' } as RequestedCodes,
  loaders: { product: false, selectedVariant: false },
  /** The failure of the product's request. */
  error: '',
};

export type Slot = typeof emptySlot;

const PRICES = ['price', 'basePrice', 'loyaltyPoints', 'potentialPromotions'] as const;

/** Fields of the article that a price answer changes. */
const priceFieldsOf = (prices: Json | null): Json => ({
  ...Object.fromEntries(PRICES.map((name) => [name, prices?.[name]])),
  promotionTimer: prices?.productPromotionExpiryInfoData,
});

const colourOf = ({ colorVariantCode, code }: Json) => colorVariantCode || code;

/** True when the shown colour stays: an arriving product only describes its first colour. */
const keepsColour = (shownColour: Json | null, opening: Json | null): boolean =>
  shownColour !== null &&
  shownColour.pdpDataSource !== IPDPDataSource.STATIC &&
  colourOf(shownColour) !== colourOf(opening ?? {});

/** The back end's instalments are those of the colour's price. A size with another price is divided equally. */
function instalmentsAt(price: number | undefined, variant: Json): Json {
  if (price === undefined || price === (variant.price as Price)?.value) return {};
  const instalments = ['tabbyEmiData', 'tamaraEMIData'].map((name) => {
    const offer = variant[name] as { installmentsCount?: number } | undefined;
    const value = roundAmount(price / (offer?.installmentsCount || 1));
    return [name, offer && { ...offer, priceData: { value } }];
  });
  return Object.fromEntries(instalments);
}

/** The shown colour with its chosen size, at that size's price. */
export function applyChosenSize(variant: Json | null, { code, prices }: Slot['chosenSize']): Json | null {
  const sizes = (variant?.variants ?? []) as Json[];
  if (!variant || code === '' || sizes.length === 0) return variant;
  const variants = sizes.map((size) => ({ ...size, isSelected: size.code === code }));
  if (!variants.some(({ isSelected }) => isSelected)) return { ...variant, variants };
  return { ...variant, ...prices, ...instalmentsAt((prices?.price as Price)?.value, variant), variants };
}

/** Adds the slot's reducers to a slice. */
export function addSlotCases<Slice extends Slot>(
  builder: ActionReducerMapBuilder<Slice>,
  actions: SlotActions,
): void {
  const isCurrent = (
    { requested }: Slot,
    { meta }: { meta: { code?: string } },
    what: keyof RequestedCodes,
  ) => meta.code === undefined || meta.code === requested[what];

  builder
    .addCase(actions.load, (state, { payload }) => {
      const { code, page = '' } = payload;
      // A page that reloads its product shows the old data until the answer.
      if (code !== state.requested.product || page !== state.requested.page) {
        const { product, selectedVariant, chosenSize } = emptySlot;
        Object.assign(state, { product, selectedVariant, chosenSize });
      }
      state.requested = { product: code, variant: '', page };
      // The answer to a pending colour request no longer counts.
      state.loaders = { product: true, selectedVariant: false };
      state.error = '';
    })
    .addCase(actions.loaded, (state, action) => {
      if (!isCurrent(state, action, 'product')) return;
      const { product, opening } = action.payload;
      state.product = product;
      if (!keepsColour(state.selectedVariant, opening)) state.selectedVariant = opening;
      state.loaders.product = false;
    })
    .addCase(actions.failed, (state, action) => {
      if (!isCurrent(state, action, 'product')) return;
      state.loaders.product = false;
      state.error = action.payload;
    })

    .addCase(actions.loadVariant, (state, { payload }) => {
      state.requested.variant = payload.productCode;
      state.loaders.selectedVariant = true;
    })
    .addCase(actions.variantLoaded, (state, action) => {
      if (!isCurrent(state, action, 'variant')) return;
      // Offers come with the prices. Until then the previous colour's offers stay on the page.
      const { potentialPromotions, promotionTimer } = state.selectedVariant ?? {};
      state.selectedVariant = { ...action.payload, potentialPromotions, promotionTimer };
      state.loaders.selectedVariant = false;
    })
    .addCase(actions.variantFailed, (state, action) => {
      if (isCurrent(state, action, 'variant')) state.loaders.selectedVariant = false;
    })
    .addCase(actions.pricesLoaded, (state, action) => {
      if (!state.selectedVariant || !isCurrent(state, action, 'variant')) return;
      Object.assign(state.selectedVariant, priceFieldsOf(action.payload));
    })
    .addCase(actions.pricesFailed, (state, action) => {
      if (!isCurrent(state, action, 'variant')) return;
      Object.assign(state.selectedVariant ?? {}, { potentialPromotions: [], promotionTimer: undefined });
    })
    .addCase(actions.updateSize, (state, { payload: { code, prices } }) => {
      state.chosenSize = { code, prices: prices && priceFieldsOf(prices) };
    })

    .addCase(actions.stockLoaded, (state, { payload }) =>
      mergeStock(state.product, state.selectedVariant, payload),
    );
}
