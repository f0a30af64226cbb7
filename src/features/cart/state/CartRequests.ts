import type { RequestCallback } from '@/store/request';

/** Payloads of the cart's requests. */

type Fields = Record<string, unknown>;

/** Level of detail in the back end's answer. */
export type CartLevel = 'BASIC' | 'DEFAULT' | 'FULL';

export interface CartIds {
  cartId?: string;
  guid?: string;
}

interface WithCallback {
  callback?: RequestCallback;
}

export interface CreateCart extends WithCallback {
  /** The shopper signed in from the basket, which then shows the merged cart. */
  basketLogin?: boolean;
}

export interface GetCart extends CartIds, WithCallback {
  fields?: CartLevel;
  fromBasket?: boolean;
}

export interface BuyNow extends WithCallback {
  code: string;
  quantity: number;
}

export interface ShippingDetailsRequest extends CartIds, WithCallback {
  cart?: object | null;
  deliveryMode?: string;
}

export interface BillingDetailsRequest extends CartIds, WithCallback {
  address?: object;
  walletSelected?: boolean;
  isOpt?: boolean;
  samedayDeliverySelected?: boolean;
}

/** Payload of any other request: the ids, its own fields and the callback. */
export type CartRequest<Own extends object = Fields> = CartIds & WithCallback & Own;
