/*
 * Sends the analytics of the order confirmation page. `opened` covers the page view and `bought`
 * the purchase itself, which also asks for recommendations and passes the order on to the
 * advertising report. A set of order numbers at module level keeps `bought` from reporting an
 * order twice while the app runs; `opened` has no such guard.
 */
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { reportCheckoutDimensions } from '@/features/analytics/services/reportCheckoutDimensions';
import { toEngineLines } from '@/features/cart/state/basketRails';
import { RailActions } from '@/features/experiments/state/RailActions';
import type { Order } from '@/features/orders/models/Order';
import { isHybris } from '@/root';
import { dispatch } from '@/store/dispatch';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { reportSponsoredPurchase } from './sponsoredPurchase';

type Json = Record<string, unknown>;

/**
 * Taken off their object, so these functions work only as long as they don't rely on `this`.
 */
const { trackScreenName, setCustomDimension, trackPurchase } = AnalyticsServiceHelper;

/** Numbers of the orders that were reported as bought. */
const reportedOrders = new Set<string>();

interface OpenedConfirmation {
  order: Order;
  isPending: boolean;
  isSignedIn: boolean;
  isLoggedInFromCart: boolean;
}

function reportDimensions({ order, isSignedIn, isLoggedInFromCart }: OpenedConfirmation): void {
  const { loyaltyDiscount, appliedGiftCards, hasPromotionApplied } = order;
  const hasGiftCard = appliedGiftCards.giftCards.length > 0;
  reportCheckoutDimensions({ isSignedIn, isLoggedInFromCart, hasPromotionApplied, hasGiftCard });
  // Guests get no value at all, so a "no" stands for a signed-in shopper whose order has no
  // loyalty discount.
  if (isSignedIn)
    setCustomDimension({ key: 'ovanti_redemption', value: loyaltyDiscount.value > 0 ? 'yes' : 'no' });
}

/**
 * A plain call counts as a repeated request. Only the first report in `bought` passes `true` for
 * `isNewPurchase`.
 */
export const requestRecommendations = (order: Order, isNewPurchase = false): unknown =>
  dispatch(
    RailActions.getYouMayAlsoLikeProductsForThankYou({
      orderId: order.code,
      entries: toEngineLines(order),
      isNewPurchase,
    }),
  );

export const confirmationEvents = {
  opened(confirmation: OpenedConfirmation): void {
    const { order, isPending } = confirmation;
    if (order.isOfGiftCards) {
      trackScreenName({ ga: 'Gift Card Order Confirmation', screen_class: 'OrderConfirmationScreen' });
      report('Gift Card Order Confirmation', 'view', 'na');
    } else {
      // An order that is still pending gets its page view, but no successful payment.
      if (!isPending) report('payments', 'payment_successful');
      trackScreenName({ ga: 'Thank You', screen_class: 'OrderConfirmationScreen' });
      report('thank_you_landing_page', 'view', 'na');
    }
    if (isHybris) reportDimensions(confirmation);
  },
  /**
   * Reports a paid order, and only once; returns whether it was new. `json` is the order in the back end's form. The
   * engine answers with the page's recommended products.
   */
  bought(order: Order, json: Json): boolean {
    if (reportedOrders.has(order.code)) return false;
    // Noted before anything is sent, so a second call for the same order stops at the check above,
    // even if one of the reports below has failed.
    reportedOrders.add(order.code);
    requestRecommendations(order, true);
    // With two vouchers their two codes are sent. With none, the list in `json` is used, which may
    // be undefined.
    const codes = order.appliedVouchersInfo.map(({ voucherCode = '' }) => voucherCode);
    trackPurchase({
      order,
      promotionDetails: order.appliedProductPromotions.flatMap(({ promotion }) => promotion ?? []),
      // The payment adds those that it has sent.
      appliedVouchers: codes.length > 0 ? codes : (json.appliedVouchers as string[] | undefined),
    });
    // Not awaited, so the caller has its answer at once. A failure is only logged and doesn't undo
    // the purchase report.
    reportSponsoredPurchase(json).catch((error) =>
      Logger.info('An advertised purchase was not reported', messageOf(error)),
    );
    return true;
  },
  accountCreated: (): unknown => report('thank_you', 'new_account_create', 'success'),
  recommendationPressed: (): unknown => report('thank_you', 'recommendation_click', 'you_may_also_like'),
};
