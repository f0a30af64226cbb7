/*
 * Reports what a shopper does on the shipping step: opening it, going back and proceeding to
 * payment. It keeps no state of its own; proceeding reads the cart from the store at the moment of
 * the call and passes it on to several trackers.
 */
import { placeText } from '@/features/address/book/addressText';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { reportPageView } from '@/features/loyalty/reportPageView';
import { getState } from '@/store/getState';
import type { DeliveryChoice } from '../models/deliveryChoice';
import type { ShippingParams } from '../ShippingParams';
import { stepEvents } from './stepEvents';

export const shippingEvents = {
  trackOpened({ isLoggedInFromCart }: ShippingParams): void {
    reportPageView('Shipping');
    stepEvents.trackOpened(isLoggedInFromCart);
  },
  trackBackPressed: () => stepEvents.trackPageAction('back_button_checkout', 'checkout_screen'),

  trackProceed(
    { mode, address }: DeliveryChoice,
    params: ShippingParams,
    { isNewAddress, deliveryDate = '' }: { isNewAddress: boolean; deliveryDate?: string },
  ): void {
    const blCart = CartSelector.getBlCart(getState());
    const cart = CartSelector.getCart(getState());
    // If either form of the cart is missing, every event below is skipped, not just the payment
    // one.
    if (!blCart || !cart) return;
    // Without pricing the three amounts are undefined and go out as 0.
    const { subtotal, fulfillmentTotal, total } = blCart.cartPricing ?? {};
    const isNew = isNewAddress ? 'Yes' : 'No';
    AnalyticsServiceHelper.trackShipping(cart);
    // Member facts are spread first, so a key set below wins over one of the same name.
    AnalyticsServiceHelper.trackGa4CustomEvent('proceed_to_payment', {
      ...memberFacts(getState()),
      delivery_mode: mode === 'store' ? 'CnC' : 'HD',
      new_address: isNew,
      new_address_added: isNew,
      // The place alone: the street and door would tell who the shopper is.
      address_selected: mode === 'home' && address ? placeText(address) : '',
      subtotal: subtotal?.amount ?? 0,
      delivery_charges: fulfillmentTotal?.amount ?? 0,
      total_order_value: total?.amount ?? 0,
      delivery_date: deliveryDate,
      skip_shipping_flag: params.skipShipping ? 'yes' : 'no',
    });
    AnalyticsServiceHelper.trackCdpCheckoutEvent({
      cart,
      action: 'Shipping',
      isClickCollect: mode === 'store',
    });
    stepEvents.trackUpsell(params.isFromUpsell, cart.subTotal.value);
    const { articlesFromAbroad: skusFromAbroad = [] } = params;
    // Gives one flag per cart item, in cart order: items A and B with only B listed give [false,
    // true]. A missing list makes every flag false.
    stepEvents.trackGoodsFromAbroad((blCart.cartItems ?? []).map(({ sku }) => skusFromAbroad.includes(sku)));
  },
};
