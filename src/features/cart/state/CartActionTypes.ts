const PREFIX = 'Cart/';

type Types<Name extends string> = Record<Name | 'SUCCESS' | 'FAILURE', string>;

/** A request with its two outcomes. */
const request = <const Name extends string = 'FETCH'>(group: string, name?: Name): Types<Name> =>
  Object.fromEntries(
    [name ?? 'FETCH', 'SUCCESS', 'FAILURE'].map((member) => [member, `${PREFIX}${group}/${member}`]),
  ) as Types<Name>;

const changes = <const Name extends string>(...names: Name[]): Record<Name, string> =>
  Object.fromEntries(names.map((name) => [name, PREFIX + name])) as Record<Name, string>;

/** What is asked of the cart and what comes of it, by request. */
export const CartActionTypes = {
  CREATE: request('CREATE', 'CREATE_CART'),
  MERGE: request('MERGE', 'MERGE_CART'),
  GET_CART: request('GET_CART', 'FETCH_GET_CART'),
  DELETE: request('DELETE', 'DELETE_CART'),
  ADD_TO_CART: request('ADD_TO_CART'),
  ADD_PRODUCTS_TO_CART: request('ADD_PRODUCTS_TO_CART'),
  BUY_NOW: request('BUY_NOW'),
  CHANGE_PAY_MODE: request('CHANGE_PAY_MODE'),
  BILLING_DETAILS: request('BILLING_DETAILS'),
  SHIPPING_DETAILS: request('SHIPPING_DETAILS'),
  ADD_CLICK_COLLECT: request('ADD_CLICK_COLLECT'),
  APPLY_VOUCHERS: request('APPLY_VOUCHERS'),
  DELETE_VOUCHERS: request('DELETE_VOUCHERS'),
  GET_SLOTS: request('GET_SLOTS'),
  /** The outcomes of a slot request that names a store. */
  GET_SLOTS_FOR_CNC: request('GET_SLOTS_FOR_CNC'),
  APPLY_GIFT_CARDS: request('APPLY_GIFT_CARDS'),
  DELETE_GIFT_CARDS: request('DELETE_GIFT_CARDS'),
  CARD_PROMOTION_MESSAGE: request('CARD_PROMOTION_MESSAGE'),
  CARD_BIN_PROMOTION: request('CARD_BIN_PROMOTION'),
  DELIVERY_ESTIMATE: request('DELIVERY_ESTIMATE'),
  FODEL_SET_PICK_UP_POINT: request('FODEL_SET_PICK_UP_POINT', 'SET_PICKUP_POINT'),
  OOS_REMOVE_ENTRIES: request('OOS_REMOVE_ENTRIES'),
  CHARITY_DONATION: request('CHARITY_DONATION'),
  CHARITY_DONATION_UPDATE: request('CHARITY_DONATION_UPDATE', 'UPDATE'),
  GET_CART_VOUCHERS: request('GET_CART_VOUCHERS'),
  SAVELOCATIONS_UPDATE_FFS_DETAILS: request('SAVELOCATIONS_UPDATE_FFS_DETAILS'),
  GET_IS_MDC_PRODUCTS_DETAILS: request('GET_IS_MDC_PRODUCTS_DETAILS'),
  GET_CART_OVANTI_POINTS: request('GET_CART_OVANTI_POINTS'),
  BL_ADD_NEW_ADDRESS_FOR_GUEST: request('BL_ADD_NEW_ADDRESS_FOR_GUEST'),
  GET_SAVED_ADDRESS: request('GET_SAVED_ADDRESS'),
  GET_FULFILLMENT_OPTIONS_FOR_CART: request('GET_FULFILLMENT_OPTIONS_FOR_CART'),
  FUNNEL_MESSAGE: request('FUNNEL_MESSAGE'),
  GET_IS_TABBY_PRESCORE_DETAILS: request('GET_IS_TABBY_PRESCORE_DETAILS'),
  START_CHECKOUT: request('START_CHECKOUT'),
  /** What only the slice hears. */
  STATE: changes(
    'MARK_DIRTY',
    'CLEAR_CART',
    'SAVE_CART',
    'SAVE_CART_AFTER_PAYMENT_SUSPEND',
    'SAVE_STOCK',
    'SAVE_MARKETING_MESSAGE',
    'SHOW_UPSELL',
    'RESET_DELIVERY_ESTIMATE',
    'DELIVERY_CHANGED',
    'SELECT_WALLET_SUCCESS',
    'ADD_NEW_CARD_SUCCESS',
    'EMI_INSTALLMENT_DATA_SUCCESS',
    'EMI_INSTALLMENT_DATA_SUCCESS_BULK',
  ),
} as const;
