import type { RequestCallback } from '@/store/request';

/** Payloads of the cart's requests. */

/** Level of detail in the back end's answer. */
export type CartLevel = 'BASIC' | 'DEFAULT' | 'FULL';

export interface CartIds {
  cartId?: string;
  guid?: string;
}

interface WithCallback {
  callback?: RequestCallback;
}

export interface OpenCart extends WithCallback {
  /** The shopper signed in from the basket, which then shows the merged cart. */
  basketLogin?: boolean;
}

export interface GetCart extends WithCallback {
  fields?: CartLevel;
}

export interface BuyNow extends WithCallback {
  code: string;
  quantity: number;
}

export interface ShippingDetailsRequest extends CartIds, WithCallback {
  cart?: object | null;
  deliveryMode?: string;
}

export interface DeliveryAddressRequest extends CartIds, WithCallback {
  address?: object;
  walletSelected?: boolean;
  isOpt?: boolean;
  samedayDeliverySelected?: boolean;
}

export interface PickUpRequest extends CartIds, WithCallback {
  /** Store and collector. */
  data: object;
  params?: object;
}

/** The code of its error for each article that a refusal names. */
export type RefusedArticles = Partial<Record<string, string>>;
