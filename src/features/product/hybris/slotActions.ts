import { createAction } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { ProductDetail } from '@/models/ProductDetail';
import type { PricePromotion } from '../models/PricePromotion';

/** Place from which a product was opened, for analytics. */
export interface ViewOrigin {
  screenName?: string;
  listID?: string;
  listName?: string;
  listType?: string;
  listQuery?: string;
  trackBloomreachEvent?: boolean;
}

type Callback = { callback?: (result: { status: boolean; message: string }) => void };

export interface ProductPayload extends ViewOrigin, Callback {
  code: string;
  page?: string;
  isEnhancedSimplifiedPDPEnabled?: boolean;
  isVueRecEnabled?: boolean;
}

export interface VariantPayload extends ViewOrigin, Callback {
  productCode: string;
}

export interface StockLevel {
  /** A product's or variant's code without its brand part. */
  itemId: string;
  stockLevel: number;
}

const json = (model: object | null): Record<string, unknown> | null => model && ObjectMapper.serialize(model);

/**
 * Actions of one product slot in the store: that of the product page, or that of the sheet over it. Answers name
 * their product's code, and count only while the slot still asks for that code.
 */
export function slotActions(prefix: string) {
  const action = <Payload = void>(name: string) => createAction<Payload>(prefix + name);
  /** `code` is left out when the slot's own content is restored. */
  const answer = <M extends object>(name: string) =>
    createAction(prefix + name, (model: M, code?: string) => ({ payload: json(model), meta: { code } }));
  const failure = (name: string) =>
    createAction(prefix + name, (message: string, code?: string) => ({ payload: message, meta: { code } }));

  return {
    load: action<ProductPayload>('FETCH'),
    loaded: createAction(
      `${prefix}FETCH_SUCCESS`,
      (product: ProductDetail, opening: ProductDetail, code?: string) => ({
        payload: { product: json(product), opening: json(opening) },
        meta: { code },
      }),
    ),
    failed: failure('FETCH_FAILURE'),

    loadVariant: action<VariantPayload>('FETCH_VARIANT_DETAILS'),
    variantLoaded: answer<ProductDetail>('GET_VARIANT_DETAILS_SUCCESS'),
    variantFailed: failure('GET_VARIANT_DETAILS_FAILURE'),
    pricesLoaded: answer<PricePromotion>('GET_PRICE_PROMOTION_SUCCESS'),
    pricesFailed: failure('GET_PRICE_PROMOTION_FAILURE'),
    /** The chosen size, with its own prices if it has any. */
    updateSize: createAction(
      `${prefix}UPDATE_SIZE`,
      (code: string, prices: PricePromotion | null = null) => ({
        payload: { code, prices: json(prices) },
      }),
    ),

    /** Loads the stock of the product, or of the chosen variant. */
    loadStock: action<'product' | 'variant'>('FETCH_STOCK'),
    stockLoaded: action<StockLevel[]>('FETCH_STOCK_SUCCESS'),
  };
}

export type SlotActions = ReturnType<typeof slotActions>;
