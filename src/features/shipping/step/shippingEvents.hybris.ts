import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import type { Cart } from '@/features/cart/models/Cart.hybris';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { Address } from '@/models/Address';
import { copyWith, readModel } from '@/models/model';
import type { ShippingParams } from '../hybris/ShippingParams';
import { type DeliveryChoice, isPickupChosen } from '../models/deliveryChoice';
import { stepEvents } from './stepEvents';

export const shippingEvents = {
  trackOpened({ isLoggedInFromCart }: Partial<ShippingParams>, cart?: Cart): void {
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

  trackProceed(
    cart: Cart,
    choice: DeliveryChoice,
    { isFromUpsell }: Partial<ShippingParams>,
    mode: string,
  ): void {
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
