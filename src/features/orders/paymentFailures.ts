import type { CartValidation } from '@/features/cart/models/CartValidation';
import type { RefusedArticles } from '@/features/cart/state/CartRequests';
import type { RouteKey } from '@/navigation/RouteKey';
import { isHybris } from '@/root';

/** Reasons for a failed payment, in the words of the commerce back end. */
export const PaymentFailureCode = {
  PaymentGeneralError: 'checkout.error.authorization.failed',
  PaymentTryAgainError: 'checkout.card.technical.tryagain.error',
  PaymentTechnicalDiffError: 'checkout.card.technical.use.different.error',
  PaymentDeclineBankError: 'checkout.card.declined.by.bank.error',
  PaymentInternetIssueError: 'checkout.card.internet.issue.error',
  Payment3dSecureError: 'checkout.card.3d.secure.error',
  PaymentInsufficientFundError: 'checkout.card.insufficient.funds.error',
  PaymentExceededWithdrawLimitError: 'checkout.card.exceeded.withdrawl.limit.error',
  PaymentCardExpiredError: 'checkout.card.expired.error',
  PaymentCardInvalidError: 'checkout.card.invalid.details.error',
  PaymentPendingStatus: 'checkout.payment.pending.issue',
  /** Refused by an instalment provider. */
  PaymentInstalmentsError: 'checkout.error.bnpl.failed.msg',
} as const;

const LABELS: Partial<Record<string, string>> = {
  [PaymentFailureCode.PaymentTryAgainError]: 'Bank Technical Issue',
  [PaymentFailureCode.PaymentTechnicalDiffError]: 'Bank Technical Issue',
  [PaymentFailureCode.PaymentDeclineBankError]: 'Declined By Bank',
  [PaymentFailureCode.PaymentInternetIssueError]: 'Internet Issue',
  [PaymentFailureCode.Payment3dSecureError]: '3D Secure Failed',
  [PaymentFailureCode.PaymentInsufficientFundError]: 'Insufficient Funds',
  [PaymentFailureCode.PaymentExceededWithdrawLimitError]: 'Exceeded Withdrawl Limit',
  [PaymentFailureCode.PaymentCardExpiredError]: 'Expired Card',
  [PaymentFailureCode.PaymentCardInvalidError]: 'Invalid Card Details',
  [PaymentFailureCode.PaymentPendingStatus]: 'Payment On Hold Status Check',
};

/** A failure's name in reports. */
export const failureInReports = (code: string): string => LABELS[code] ?? 'General Error';

export const SLOT_TAKEN = 'gdms.slot.notavailable.error.message';

/** Failures of large items' delivery: another time has to be chosen. Not every service has the same codes. */
export const isSlotError = (code: string): boolean => /^gdms\.|slot/i.test(code);

/** The cart's delivery has changed since the shopper saw it. */
export const DELIVERY_CHANGED = 'cart.delivery.changed';

export const OUT_OF_STOCK = 'product.outofstock.error.msg';
/** The same at Broadleaf. */
export const FAILED_INVENTORY_CHECK = 'FAILED_INVENTORY_CHECK';

/** Articles that the shop no longer sells. */
export const DISCONTINUED = 'product.discontinued.error.msg';

/** Articles that are out of stock, in the warehouse or in the store that was to send them. */
export const stockErrorCodes: readonly string[] = [OUT_OF_STOCK, 'product.ffs.outofstock.error.msg'];

/** Failures that are only solved by changing the basket. */
const basketErrorCodes: readonly string[] = [
  ...stockErrorCodes,
  DISCONTINUED,
  'product.lowstock.error.msg',
  'cart.entries.missing',
  'cart.validation.failed',
  'cart.generic.checkout.global.error',
  'reservation.failure.code',
];

export const isBasketError = (code: string): boolean => basketErrorCodes.includes(code);

/**
 * Articles that can't be bought any more. Those missing in the nearby store aren't among them: they can still be sent
 * from elsewhere.
 */
export function findRefusedArticles({ globalErrors, cartEntryErrors }: CartValidation): RefusedArticles {
  const articles: RefusedArticles = {};
  const errors = globalErrors.filter(({ statusCode }) => [OUT_OF_STOCK, DISCONTINUED].includes(statusCode));
  for (const { statusCode, params } of errors) for (const code of params) articles[code] = statusCode;
  if (errors.length > 0)
    for (const { value } of cartEntryErrors) articles[value.addedProductCode] ??= errors[0].statusCode;
  delete articles[''];
  return articles;
}

/** An order that is too small or too dear for an instalment provider. */
export const instalmentLimitCodes: readonly string[] = ['tabby.threshold.minimum', 'tabby.threshold.maximum'];

/** Failures that are solved by another time, store or address, and not by another way to pay. */
export const isDeliveryError = (code: string): boolean =>
  isSlotError(code) || /^clickcollect\.(?!invalid\.payment)|\.delivery\.|fulfil/i.test(code);

/** The screen where a failure can be mended; none when that is the payment step itself. */
export function screenToMend(code: string, isBoughtAtOnce: boolean, isGiftCard = false): RouteKey | '' {
  if (isBasketError(code)) {
    if (isGiftCard) return 'giftCardListScreen';
    return isBoughtAtOnce ? 'productDetails' : 'basket';
  }
  if (!isDeliveryError(code)) return '';
  if (!isGiftCard) return 'shipping';
  return isHybris ? 'giftCardListScreen' : 'giftCardAddContactDetailsScreen';
}
