import type { Context } from 'hono';
import { find, hybrisCode } from '../../catalogue/catalogue';
import { ProgrammeRefusal } from '../../loyalty/memberships';
import { type Reason, Refusal } from '../../Refusal';
import { refuse } from './refuse';

const CART = 'CommerceCartModificationError';
const VOUCHER = 'VoucherOperationError';
const DELIVERY = 'DeliveryError';
const LIST = 'WishListError';
const ORDER = 'OrderError';
const GIFT = 'GiftCardError';

/** Error type and message of the Hybris back end for each reason. */
export const WORDS: Record<Reason, [type: string, message: string]> = {
  'unknown shop': ['InvalidResourceError', 'There is no such site'],
  'unknown area': ['UnknownIdentifierError', 'There is no such area'],

  'unknown product': ['UnknownIdentifierError', 'pdp.product.notfound'],
  'wrong quantity': ['ValidationError', 'cart.quantity.invalid'],
  'not chosen': ['VariantNotChosenError', 'cartItem.configError.noVariantFound'],
  'sold in parts': ['ValidationError', 'product.not.purchasable'],
  'out of stock': ['InsufficientStockError', 'InsufficientStockError'],
  'over the limit': [CART, 'product.threshold.error.msg'],
  'basket full': [CART, 'cart.threshold.breach'],
  'no receiver': ['ValidationError', 'giftcard.receiver.missing'],
  'needs its main product': [CART, 'addon.limit.exceeded'],
  'no such line': ['CartEntryError', 'cart.entries.missing'],

  'unknown store': [DELIVERY, 'clickcollect.pos.invalid'],
  'not that way': [DELIVERY, 'clickcollect.cart.ineligible'],
  'not to that area': [DELIVERY, 'product.not.serviceable'],
  'slot taken': [DELIVERY, 'gdms.slot.notavailable.error.message'],
  'no slot': [DELIVERY, 'No slot is available'],

  'unknown code': [VOUCHER, 'voucher.not.found'],
  'code expired': [VOUCHER, 'cart.voucher.expired'],
  'code used up': [VOUCHER, 'voucher.cannot.be.redeemed'],
  'code for the web shop': [VOUCHER, 'QRTPlatformException'],
  'code without effect': [VOUCHER, 'cart.addCode.noAdjustmentsApplied'],
  'code on the basket': [VOUCHER, 'duplicate.voucher.code'],
  'too many codes': [VOUCHER, 'qrt.voucher.limit.exceeded'],

  'review incomplete': ['ValidationError', 'review.incomplete'],
  'unknown review': ['UnknownIdentifierError', 'review.notFound'],

  'list name taken': [LIST, 'WishListExist'],
  'too many lists': [LIST, 'WishListCountexceeds'],
  'list full': [LIST, 'WishListEntryCountexceeds'],
  'no such list': [LIST, 'WishListNoExists'],
  'not in the list': [LIST, 'WishListProductNotFound'],

  'basket empty': [ORDER, 'cart.entries.missing'],
  'basket changed': [ORDER, 'cart.validation.failed'],
  'no address': [ORDER, 'cart.delivery.address.missing'],
  'not confirmed': [ORDER, 'order.not.confirmed'],
  'too late': [ORDER, 'order.cancel.too.late'],
  'wrong step': [ORDER, 'order.step.not.possible'],
  'no reason': [ORDER, 'order.reason.missing'],

  'not enough': ['PaymentError', 'QRTNoBalanceException'],
  'not that way to pay': ['PaymentError', 'payment.mode.not.supported'],
  'no security code': ['PaymentError', 'fastpay.cvv.notfound'],
  'unknown card': ['PaymentError', 'payment.card.notFound'],
  'unknown gift card': [GIFT, 'qrt.giftcard.card.not.found'],
  'wrong pin': [GIFT, 'qrt.giftcard.invalid.claim.code'],
  'gift card locked': [GIFT, 'qrt.giftcard.card.temporary.blocked'],
  'gift card empty': [GIFT, 'qrt.giftcard.insufficient.balance'],
  'gift card in use': [GIFT, 'giftcard.already.applied'],
};

/** Answers refusals of the shop; anything else is a fault. */
export function answerRefusal(error: Error, c: Context): Response {
  if (error instanceof SyntaxError) return refuse(c, 400, 'ValidationError', 'The body cannot be read');
  if (error instanceof ProgrammeRefusal) return refuse(c, 400, 'LoyaltyError', error.message);
  if (!(error instanceof Refusal)) throw error;
  const [type, message] = WORDS[error.reason];
  const product = find(error.sku)?.product;
  return refuse(c, 400, type, message, { subject: product && hybrisCode(product, error.sku) });
}
