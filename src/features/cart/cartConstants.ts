/** Error codes that the basket and the checkout handle. */

export const errorsForBasket = { outOfStock: 'product.outofstock.error.msg' } as const;

/** The delivery mode that the way from the basket to the delivery step prefers. */
export const CartDeliveryModeMethod = { hd: 'hd', cnc: 'cnc', prev_order: 'prev_order' } as const;

/** Kinds of lines of a Broadleaf cart. */
export const CartItemType = { EXTRA_FEE: 'EXTRA_FEE' } as const;
