import type { RequestCallback } from '@/store/request';

/** Payloads of the cart's requests. */

type Fields = Record<string, unknown>;

/** Level of detail in the back end's answer. */
export type CartLevel = 'BASIC' | 'DEFAULT' | 'FULL';

export interface CartIds {
  cartId?: string;
  guid?: string;
}

interface Answered {
  callback?: RequestCallback;
}

export interface CreateCart extends Answered {
  /** The shopper signed in from the basket, which then shows the merged cart. */
  basketLogin?: boolean;
}

export interface GetCart extends CartIds, Answered {
  fields?: CartLevel;
  fromBasket?: boolean;
}

export interface BuyNow extends Answered {
  code: string;
  quantity: number;
}

export interface ShippingDetailsRequest extends CartIds, Answered {
  cart?: object | null;
  deliveryMode?: string;
}

export interface BillingDetailsRequest extends CartIds, Answered {
  address?: object;
  walletSelected?: boolean;
  isOpt?: boolean;
  samedayDeliverySelected?: boolean;
}

/** Payload of any other request: the ids, its own fields and the callback. */
export type CartRequest<Own extends object = Fields> = CartIds & Answered & Own;
