const PREFIX = 'Cart/';

type Types<Name extends string> = Record<Name | 'SUCCESS' | 'FAILURE', string>;

/** A request with its two outcomes. */
const request = <const Name extends string = 'FETCH'>(group: string, name?: Name): Types<Name> =>
  Object.fromEntries(
    [name ?? 'FETCH', 'SUCCESS', 'FAILURE'].map((member) => [member, `${PREFIX}${group}/${member}`]),
  ) as Types<Name>;

const changes = <const Name extends string>(...names: Name[]): Record<Name, string> =>
  Object.fromEntries(names.map((name) => [name, PREFIX + name])) as Record<Name, string>;

/** Requests about the cart and their results. */
export const CartActionTypes = {
  CREATE: request('CREATE', 'CREATE_CART'),
  GET_CART: request('GET_CART', 'FETCH_GET_CART'),
  BUY_NOW: request('BUY_NOW'),
  BILLING_DETAILS: request('BILLING_DETAILS'),
  SHIPPING_DETAILS: request('SHIPPING_DETAILS'),
  ADD_CLICK_COLLECT: request('ADD_CLICK_COLLECT'),
  GET_IS_MDC_PRODUCTS_DETAILS: request('GET_IS_MDC_PRODUCTS_DETAILS'),
  GET_CART_OVANTI_POINTS: request('GET_CART_OVANTI_POINTS'),
  GET_FULFILLMENT_OPTIONS_FOR_CART: request('GET_FULFILLMENT_OPTIONS_FOR_CART'),
  FUNNEL_MESSAGE: request('FUNNEL_MESSAGE'),
  START_CHECKOUT: request('START_CHECKOUT'),
  /** Changes of the slice without a request. */
  STATE: changes(
    'MARK_DIRTY',
    'CLEAR_CART',
    'PAY_APART',
    'SAVE_CART',
    'SAVE_OOS_PRODUCTS',
    'SAVE_MARKETING_MESSAGE',
    'SHOW_UPSELL',
    'DELIVERY_CHANGED',
    'DONATION_CHANGED',
  ),
} as const;
