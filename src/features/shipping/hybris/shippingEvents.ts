/*
 * Turns moments of the delivery step into analytics events: its opening, the choice of home
 * delivery and the move on to payment. Apart from the screen name, they go through one small
 * helper.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { Cart } from '@/features/cart/models/Cart.hybris';
import { articlesOf } from '@/features/cart/models/entrySections';
import { GA, GAActions, GAEvents, GALabel } from '@/utils/AppConstants';

const tell = (event: string, eventAction: string, eventLabel: string) =>
  AnalyticsServiceHelper.trackEvent({ event, eventAction, eventLabel });

/** What analytics hears of the delivery step. */
export const shippingEvents = {
  opened(): void {
    AnalyticsServiceHelper.trackScreenName({ ga: GA.shipping, screen_class: 'ShippingScreen' });
    tell(GAEvents.shippingLandingPage, GAActions.view, GALabel.na);
  },
  homeChosen: () => tell(GAEvents.homeDelivery, GAActions.clicked, GAEvents.homeDelivery),

  /** Whether the cart holds what also ships abroad, and whether it holds anything else. */
  proceeded({ entries }: Cart): void {
    // With the rail switched off, none of the labels below is sent.
    if (!ConfigHelper.isInternationShippingRailEnabled()) return;
    const tellOf = (label: string) =>
      tell(GAEvents.international_shipping, GAActions.shipping_Proceed_to_Payment_app, label);
    tellOf(GALabel.any_Is_Item);
    // A line without a product or without the flag counts as not shippable abroad.
    const isAbroad = articlesOf(entries).map(({ product }) => product?.isInternationalShippable ?? false);
    // Flags [true, false] send mixed_with_IS and [true, true] only_IS; [false] or an empty list
    // sends nothing more.
    if (isAbroad.includes(true)) tellOf(isAbroad.includes(false) ? GALabel.mixed_with_IS : GALabel.only_IS);
  },
};
