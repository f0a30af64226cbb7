import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AddressUtils } from '@/features/address/AddressUtils.broadleaf';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { UserSelector } from '@/features/session/state/UserSelector';
import { StoreProviderService } from '@/store/StoreProviderService';
import {
  GAActions,
  GAEvents,
  GALabel,
  GACustomDimensionKey as Key,
  GACustomDimensionValue as Value,
} from '@/utils/AppConstants';
import type { DeliveryChoice } from '../models/deliveryChoice';
import type { ShippingParams } from './ShippingParams';

const state = (): RootState => StoreProviderService.getStore().getState();

const pageEvent = (eventAction: string, eventLabel: string) =>
  AnalyticsServiceHelper.trackEvent({ event: GAEvents.shippingLandingPage, eventAction, eventLabel });

const ga4 = (
  event: string,
  eventData: Parameters<typeof AnalyticsServiceHelper.trackGa4Event>[0]['eventData'],
) => AnalyticsServiceHelper.trackGa4Event({ event, eventData });

/** The invitation in the basket to buy up to the next tier has worked. */
function upsold({ isFromUpsell }: Partial<ShippingParams>): void {
  const { overview } = UserSelector.getUserProfile(state()) ?? {};
  if (!isFromUpsell || !overview?.isTierBenefitEnabled || !overview.loyalty?.tierStatus) return;
  const { customerTier, ovanti_id, CustomerPK } = memberFacts(state());
  ga4('upsell_popup_clicked', {
    customerTier,
    ovanti_id,
    CustomerPK,
    basket_value: CartSelector.getCart(state())?.subTotal.value ?? 0,
    upsell_type: overview.loyalty.pendingTranxCount === 0 ? GALabel.TIER_UPGRADE : GALabel.TIER_PURCHASE,
    button_clicked: GAActions.proceedToPayment,
  });
}

/** What is sent from abroad, alone or with other things: each is told in two forms. */
function soldAbroad({ cartItems = [] }: BroadleafCart, fromAbroad: readonly string[] = []): void {
  if (!ConfigHelper.isInternationShippingRailEnabled()) return;
  const count = cartItems.filter(({ sku }) => fromAbroad.includes(sku)).length;
  if (count === 0) return;
  const action = GAActions.shipping_Proceed_to_Payment_app;
  for (const label of [
    GALabel.any_Is_Item,
    count < cartItems.length ? GALabel.mixed_with_IS : GALabel.only_IS,
  ]) {
    AnalyticsServiceHelper.trackEvent({
      event: GAEvents.international_shipping,
      eventAction: action,
      eventLabel: label,
    });
    ga4(GAEvents.international_shipping, { IS_type: label, page_action: action });
  }
}

/** What analytics hears of the delivery step. */
export const shippingEvents = {
  opened({ isLoggedInFromCart }: Partial<ShippingParams>): void {
    const isSignedIn = UserSelector.isUserLoggedIn(state());
    const { setCustomDimension } = AnalyticsServiceHelper;
    setCustomDimension({ key: Key.checkoutLoginStatus, value: isSignedIn ? Value.loggedIn : Value.guest });
    if (isSignedIn) {
      setCustomDimension({
        key: Key.signInTouchpoint,
        value: isLoggedInFromCart ? Value.checkout : Value.nonCheckout,
      });
    }
    pageEvent(GAActions.view, GALabel.na);
  },
  left: () => pageEvent(GAActions.back_button_checkout, GALabel.checkout_screen),

  proceeded(
    { mode, address }: DeliveryChoice,
    params: Partial<ShippingParams>,
    { isNewAddress, deliveryDate = '' }: { isNewAddress: boolean; deliveryDate?: string },
  ): void {
    const blCart = CartSelector.getBlCart(state());
    const cart = CartSelector.getCart(state());
    if (!blCart || !cart) return;
    const { subtotal, fulfillmentTotal, total } = blCart.cartPricing ?? {};
    const isNew = isNewAddress ? 'Yes' : 'No';
    AnalyticsServiceHelper.trackShipping(cart);
    ga4('proceed_to_payment', {
      ...memberFacts(state()),
      delivery_mode: mode === 'store' ? 'CnC' : 'HD',
      new_address: isNew,
      new_address_added: isNew,
      address_selected: address ? AddressUtils.formattedAddressToDisplayForPayment(address) : '',
      subtotal: subtotal?.amount ?? 0,
      delivery_charges: fulfillmentTotal?.amount ?? 0,
      total_order_value: total?.amount ?? 0,
      delivery_date: deliveryDate,
      skip_shipping_flag: params.skipShipping ? Value.yes : Value.no,
    });
    AnalyticsServiceHelper.trackCdpCheckoutEvent({
      cart,
      source: 'Shipping',
      action: 'Shipping',
      isClickCollect: mode === 'store',
      totalPrice: cart.totalPrice.value,
    });
    upsold(params);
    soldAbroad(blCart, params.getISProduct);
  },
};
