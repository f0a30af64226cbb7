import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';
import { shopperNow } from '@/store/shopperNow';
import { GAActions } from '@/utils/constants/gaActions';
import {
  GACustomDimensionKey as Key,
  GACustomDimensionValue as Value,
} from '@/utils/constants/gaCustomDimensions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';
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

const {
  couponAppliedBasketSuccess,
  couponAppliedBasketFailed,
  couponRemovedBasketSuccess,
  couponRemovedBasketFailed,
  valid_voucher_applied: voucherAccepted,
  invalid_voucher_applied: voucherRefused,
} = GAActions;

/** Describes the shopper, and whether a promotion has lowered the price before. Only Hybris tells of those without a code. */
function setReportDimensions(): void {
  const { setCustomDimension } = AnalyticsServiceHelper;
  const cart = currentBasket();
  if (cart) {
    const hasPromotion = isHybris
      ? cart.hasPromotionApplied
      : getTendersAndCodes(cart).some(({ kind }) => kind === 'voucher');
    setCustomDimension({ key: Key.promoApplied, value: hasPromotion ? Value.yes : Value.no });
  }
  setCustomDimension({ key: Key.checkoutLoginStatus, value: shopperNow() ? Value.loggedIn : Value.guest });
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
      report(GAEvents.cart, isDone ? couponAppliedBasketSuccess : couponAppliedBasketFailed, code);
      report(
        GAEvents.payments,
        isDone ? voucherAccepted : voucherRefused,
        from === 'payment' ? GALabel.checkout_screen : GALabel.cart_screen,
      );
      const status = isDone ? 'Success' : 'Failed';
      AnalyticsServiceHelper.trackCouponApplied({ cart: currentBasket(), status, code, from });
    });
  },
  removeCode(code) {
    setReportDimensions();
    const reportedCode = hideMoneyCode(code);
    return reportWhenDone(codes.removeCode(code), (isDone) =>
      report(GAEvents.cart, isDone ? couponRemovedBasketSuccess : couponRemovedBasketFailed, reportedCode),
    );
  },
});
