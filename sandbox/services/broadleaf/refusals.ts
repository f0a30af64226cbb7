/*
 * Translates errors thrown while a call is handled into the answers that clients of these services
 * expect. A Refusal carries only a reason; WORDS gives it a type and a code, and answerRefusal
 * builds the body from them, with a shape of its own for cart errors. Each answer made here has
 * status 400, and errors of other kinds are thrown on.
 */
import type { Context } from 'hono';
import { ProgrammeRefusal } from '../../loyalty/memberships';
import { type Reason, Refusal } from '../../Refusal';
import { inSecondForm } from '../../secondForms';
import { refuse } from './refuse';

/**
 * Reasons of one group share these types. CART also decides the shape of the body in
 * answerRefusal, so a reason moved to or from it changes shape as well.
 */
const CART = 'CART_ITEM_INVALID';
const CODE = 'OFFER_CODE_REFUSED';
const DELIVERY = 'FULFILLMENT_INVALID';
const LIST = 'ITEM_LIST_REFUSED';
const ORDER = 'ORDER_REFUSED';
const GIFT = 'GIFT_CARD_REFUSED';

/** Error type and title of the Broadleaf services for each reason. */
const WORDS: Record<Reason, [type: string, title: string]> = {
  'unknown shop': ['PRICE_CONTEXT_MISSING', 'X-Price-Context names no shop of ours'],
  'unknown area': ['AREA_NOT_FOUND', 'AREA_NOT_FOUND'],

  'unknown product': [CART, 'pdp.product.notfound'],
  'wrong quantity': [CART, 'INVALID_QUANTITY'],
  'not chosen': [CART, 'NO_VARIANT_FOUND'],
  'sold in parts': [CART, 'NOT_PURCHASABLE'],
  'out of stock': [CART, 'INVENTORY_UNAVAILABLE'],
  'over the limit': [CART, 'sku.limit.exceeded'],
  'basket full': [CART, 'sku.limit.exceeded'],
  'no receiver': [CART, 'giftcard.receiver.missing'],
  'needs its main product': [CART, 'addon.limit.exceeded'],
  'no such line': [CART, 'cart.entries.missing'],

  'unknown store': [DELIVERY, 'STORE_NOT_FOUND'],
  'not that way': [DELIVERY, 'FULFILLMENT_OPTION_NOT_POSSIBLE'],
  'not to that area': [DELIVERY, 'NOT_SERVICEABLE'],
  'slot taken': [DELIVERY, 'gdms.slot.notavailable.error.message'],
  'no slot': [DELIVERY, 'DELIVERY_SLOT_NOT_AVAILABLE'],

  'unknown code': [CODE, 'voucher.not.found'],
  'code expired': [CODE, 'cart.voucher.expired'],
  'code used up': [CODE, 'voucher.cannot.be.redeemed'],
  'code for the web shop': [CODE, 'QRTPlatformException'],
  'code without effect': [CODE, 'cart.addCode.noAdjustmentsApplied'],
  'code on the basket': [CODE, 'duplicate.voucher.code'],
  'too many codes': [CODE, 'qrt.voucher.limit.exceeded'],

  'review incomplete': ['REVIEW_INVALID', 'REVIEW_INVALID'],
  'unknown review': ['REVIEW_NOT_FOUND', 'REVIEW_NOT_FOUND'],

  'list name taken': [LIST, 'LIST_NAME_TAKEN'],
  'too many lists': [LIST, 'TOO_MANY_LISTS'],
  'list full': [LIST, 'LIST_FULL'],
  'no such list': [LIST, 'LIST_NOT_FOUND'],
  'not in the list': [LIST, 'ITEM_NOT_FOUND'],

  'basket empty': [ORDER, 'CART_EMPTY'],
  'basket changed': [ORDER, 'STALE_CART_ERROR'],
  'no address': [ORDER, 'ADDRESS_MISSING'],
  'not confirmed': [ORDER, 'NOT_CONFIRMED'],
  'too late': [ORDER, 'TOO_LATE'],
  'wrong step': [ORDER, 'NOT_POSSIBLE'],
  'no reason': [ORDER, 'REASON_MISSING'],

  'not enough': ['PAYMENT_REFUSED', 'NOT_ENOUGH'],
  'not that way to pay': ['PAYMENT_REFUSED', 'PAYMENT_MODE_NOT_AVAILABLE'],
  'no security code': ['PAYMENT_REFUSED', 'CVV_MISSING'],
  'unknown card': ['PAYMENT_REFUSED', 'CARD_NOT_FOUND'],
  'unknown gift card': [GIFT, 'qrt.giftcard.card.not.found'],
  'wrong pin': [GIFT, 'qrt.giftcard.invalid.claim.code'],
  'gift card locked': [GIFT, 'qrt.giftcard.card.temporary.blocked'],
  'gift card empty': [GIFT, 'qrt.giftcard.insufficient.balance'],
  'gift card in use': [GIFT, 'giftcard.already.applied'],
};

/**
 * Gives the second word of the pair, without the type. It cannot be turned back into a reason, as
 * "over the limit" and "basket full" share one code.
 */
export const codeOf = ({ reason }: Refusal): string => WORDS[reason][1];

/** Answers refusals of the shop; anything else is a fault. */
export function answerRefusal(error: Error, c: Context): Response {
  // Parsing a malformed JSON body throws a SyntaxError, which is the caller's mistake and not a
  // fault of the service.
  if (error instanceof SyntaxError) return refuse(c, 400, 'BODY_INVALID');
  if (error instanceof ProgrammeRefusal) return refuse(c, 400, 'LOYALTY_REFUSED', error.message);
  if (!(error instanceof Refusal)) throw error;
  // The Record type of WORDS covers every Reason, so this lookup needs no fallback, and a new
  // reason does not compile until it has its words.
  const [type, code] = WORDS[error.reason];
  if (type !== CART) return refuse(c, 400, type, code);
  // The forms differ in both the list's name and the key in it. "out of stock" gives globalErrors
  // with code INVENTORY_UNAVAILABLE in the first form, and globalConfigErrors with the same text
  // as errorCode in the second.
  const reason = inSecondForm(c.var.world)
    ? { globalConfigErrors: [{ errorCode: code }] }
    : { globalErrors: [{ code }] };
  return c.json({ type, status: 400, ...reason }, 400);
}
