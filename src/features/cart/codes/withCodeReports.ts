import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';
import { shopperNow } from '@/store/shopperNow';
import type { Cart } from '../models/Cart';
import { getTendersAndCodes } from '../models/tenders';
import { CartSelector } from '../state/CartSelector';
import type { Codes } from './Codes';

const currentBasket = (): Cart | null => CartSelector.getBasketData(getState());

/** Gift cards have long numbers, promotional codes don't. */
const LONG_NUMBER = /\d{6}/;

/** Reports must not contain codes that are worth money, or numbers typed into the wrong field. */
const hideMoneyCode = (code: string): string => {
  const cart = currentBasket();
  const tender = cart && getTendersAndCodes(cart).find(({ id }) => id?.toUpperCase() === code.toUpperCase());
  const isMoney = tender ? tender.kind !== 'voucher' : LONG_NUMBER.test(code);
  return isMoney ? 'credit' : code;
};

/** Describes the shopper, and whether a promotion has lowered the price before. Only Hybris tells of those without a code. */
function setReportDimensions(): void {
  const { setCustomDimension } = AnalyticsServiceHelper;
  const cart = currentBasket();
  if (cart) {
    const hasPromotion = isHybris
      ? cart.hasPromotionApplied
      : getTendersAndCodes(cart).some(({ kind }) => kind === 'voucher');
    setCustomDimension({ key: 'promo_applied', value: hasPromotion ? 'yes' : 'no' });
  }
  setCustomDimension({ key: 'checkout_login_status', value: shopperNow() ? 'logged_in' : 'guest' });
}

/** Reports the result of a change, and passes it on. */
async function reportWhenDone(
  change: Promise<void>,
  reportOutcome: (isDone: boolean) => void,
): Promise<void> {
  await change.catch((error) => {
    reportOutcome(false);
    throw error;
  });
  reportOutcome(true);
}

/** Wraps the code field of basket or payment, and reports each code. */
export const withCodeReports = (codes: Codes, from: 'basket' | 'payment'): Codes => ({
  addCode(enteredCode) {
    setReportDimensions();
    return reportWhenDone(codes.addCode(enteredCode), (isDone) => {
      const code = hideMoneyCode(enteredCode);
      report('cart', isDone ? 'coupon_applied_basket_success' : 'coupon_applied_basket_failed', code);
      report(
        'payments',
        isDone ? 'valid_voucher_applied' : 'invalid_voucher_applied',
        from === 'payment' ? 'checkout_screen' : 'cart_screen',
      );
      const status = isDone ? 'Success' : 'Failed';
      AnalyticsServiceHelper.trackCouponApplied({ cart: currentBasket(), status, code, from });
    });
  },
  removeCode(code) {
    setReportDimensions();
    const reportedCode = hideMoneyCode(code);
    return reportWhenDone(codes.removeCode(code), (isDone) =>
      report('cart', isDone ? 'coupon_removed_basket_success' : 'coupon_removed_basket_failed', reportedCode),
    );
  },
});
