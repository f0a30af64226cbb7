import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import type { Order } from '@/features/orders/models/Order';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { GAActions } from '@/utils/constants/gaActions';
import {
  GACustomDimensionKey as Key,
  GACustomDimensionValue as Value,
} from '@/utils/constants/gaCustomDimensions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';
import { GA } from '@/utils/constants/screens';
import { Logger } from '@/utils/Logger';
import { reportSponsoredPurchase } from './sponsoredPurchase';

type Json = Record<string, unknown>;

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
  const dimensions: [string, string][] = [
    [Key.checkoutLoginStatus, isSignedIn ? Value.loggedIn : Value.guest],
    ...(isSignedIn
      ? ([
          [Key.signInTouchpoint, isLoggedInFromCart ? Value.checkout : Value.nonCheckout],
          [Key.ovantiRedemption, loyaltyDiscount.value > 0 ? Value.yes : Value.no],
        ] as [string, string][])
      : []),
    [Key.promoApplied, hasPromotionApplied ? Value.yes : Value.no],
    [Key.ovantiGiftCard, appliedGiftCards.giftCards.length > 0 ? Value.yes : Value.no],
  ];
  for (const [key, value] of dimensions) setCustomDimension({ key, value } as never);
}

export const confirmationEvents = {
  opened(confirmation: OpenedConfirmation): void {
    const { order, isPending } = confirmation;
    if (order.isOfGiftCards) {
      trackScreenName({ ga: GA.giftCardOrderConfirmationPage, screen_class: 'OrderConfirmationScreen' });
      report(GA.giftCardOrderConfirmationPage, GAActions.view, GALabel.na);
    } else {
      if (!isPending) report(GAEvents.payments, GAActions.payment_successful);
      trackScreenName({ ga: GA.thankYou, screen_class: 'OrderConfirmationScreen' });
      report(GAEvents.thankYouLandingPage, GAActions.view, GALabel.na);
    }
    if (isHybris) reportDimensions(confirmation);
  },
  /** Reports a paid order, and only once. `json` is the order in the back end's form. */
  bought(order: Order, json: Json): void {
    if (reportedOrders.has(order.code)) return;
    reportedOrders.add(order.code);
    const promotions = order.appliedProductPromotions as { promotion?: { code?: string; title?: string } }[];
    trackPurchase({
      order,
      promotionDetails: promotions.flatMap(({ promotion }) => promotion ?? []),
      appliedVouchers: order.appliedVouchersInfo.map(({ voucherCode = '' }) => voucherCode),
      isOfGiftCards: order.isOfGiftCards,
    });
    reportSponsoredPurchase(json as never).catch((error) =>
      Logger.info('An advertised purchase was not reported', messageOf(error)),
    );
  },
  accountCreated: (): unknown => report(GAEvents.thankYou, GAActions.newAccountCreate, GALabel.success),
  recommendationPressed: (): unknown =>
    report(GAEvents.thankYou, GAActions.recommendationClick, GALabel.youMayAlsoLike),
};
