/** Reasons for which the shop refuses something. Each back end has its own words for them. */
export type Reason =
  // Any call
  | 'unknown shop'
  | 'unknown area'
  // Baskets
  | 'unknown product'
  | 'wrong quantity'
  | 'not chosen'
  | 'sold in parts'
  | 'out of stock'
  | 'over the limit'
  | 'basket full'
  | 'no receiver'
  | 'needs its main product'
  | 'no such line'
  // Delivery
  | 'unknown store'
  | 'not that way'
  | 'not to that area'
  | 'slot taken'
  | 'no slot'
  // Discount codes
  | 'unknown code'
  | 'code expired'
  | 'code used up'
  | 'code for the web shop'
  | 'code without effect'
  | 'code on the basket'
  | 'too many codes'
  // Reviews
  | 'review incomplete'
  | 'unknown review'
  // Lists
  | 'list name taken'
  | 'too many lists'
  | 'list full'
  | 'no such list'
  | 'not in the list'
  // Orders
  | 'basket empty'
  | 'basket changed'
  | 'no address'
  | 'not confirmed'
  | 'too late'
  | 'wrong step'
  | 'no reason'
  // Money
  | 'not enough'
  | 'not that way to pay'
  | 'no security code'
  | 'unknown card'
  | 'unknown gift card'
  | 'wrong pin'
  | 'gift card locked'
  | 'gift card empty'
  | 'gift card in use';

/** A refused request, which changes nothing. */
export class Refusal extends Error {
  readonly reason: Reason;
  /** The article that it is about. */
  readonly sku: string;

  constructor(reason: Reason, sku = '') {
    super(reason);
    this.reason = reason;
    this.sku = sku;
  }
}

/**
 * The answer to a refused change where no status was agreed: services may say it in any of these forms, with status
 * 200. The same reason always comes in the same form.
 */
export function refusalInSuccess(reason: string): object {
  const forms = [
    { success: false, message: reason },
    { status: 'FAILED', message: reason },
    { errorCode: reason },
  ];
  return forms[reason.length % forms.length];
}

/** Recognises such an answer. */
export const isRefusalText = (text: string): boolean =>
  /"success":false|"status":"FAILED"|"errorCode"|"errors"/.test(text);
