import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import type { Cart } from '@/features/cart/models/Cart.hybris';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { Address } from '@/models/Address';
import { copyWith, readModel } from '@/models/model';
import { type DeliveryChoice, isPickupChosen } from '../models/deliveryChoice';
import type { ShippingParams } from '../ShippingParams';
import { stepEvents } from './stepEvents';

export const shippingEvents = {
  trackOpened({ isLoggedInFromCart }: ShippingParams, cart?: Cart): void {
    AnalyticsServiceHelper.trackScreenName({ ga: 'Shipping', screen_class: 'ShippingScreen' });
    if (cart) {
      AnalyticsServiceHelper.setCustomDimension({
        key: 'promo_applied',
        value: cart.hasPromotionApplied ? 'yes' : 'no',
      });
    }
    stepEvents.trackOpened(isLoggedInFromCart);
  },
  trackHomeChosen: () => report('Home Delivery', 'clicked', 'Home Delivery'),

  trackProceed(cart: Cart, choice: DeliveryChoice, { isFromUpsell }: ShippingParams, mode: string): void {
    const { entries, subTotal } = cart;
    // The receiver is sent to the cart only with the next page.
    const { customerName: firstName, email, mobileNumber: phoneNumber } = choice.collector ?? {};
    const deliveryAddress = isPickupChosen(choice)
      ? readModel(Address, { firstName, email, phoneNumber })
      : choice.address;
    AnalyticsServiceHelper.trackShipping(deliveryAddress ? copyWith(cart, { deliveryAddress }) : cart);
    AnalyticsServiceHelper.trackCheckoutOption({ step: 1, option: mode });
    stepEvents.trackGoodsFromAbroad(
      flattenEntries(entries).map(({ product }) => product?.isInternationalShippable ?? false),
    );
    stepEvents.trackUpsell(isFromUpsell, subTotal.value);
  },
};
