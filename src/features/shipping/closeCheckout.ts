import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';
import type { RouteParams } from '@/navigation/RouteParams';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** Screens of a checkout. Once the cart is paid or the shopper has changed, nobody may go back to them. */
const CHECKOUT: string[] = [
  'basketUpSell',
  'shipping',
  'payment',
  'paymentGateway',
  'addCardPaymentOptions',
  'storeSearch',
  'storeMapSearch',
  'shippingAddressNewAddress',
  'addressList',
  'fodelStoresListScreen',
  'fodelStoreDetails',
  'giftCardListScreen',
  'giftCardDetails',
  'giftCardAdd',
  'giftCardAddContactDetailsScreen',
];

type NextName = 'shipping' | 'orderConfirmation' | 'giftCardListScreen';
type Next = { [Name in NextName]: { name: Name; params: RouteParams[Name] } }[NextName];

/** Removes all checkout screens from their stack, and adds the next screen, if any. */
export function closeCheckout(navigation: AppNavigation, next?: Next): void {
  const reset = (state: NavigationState) => {
    const otherRoutes = state.routes
      .filter((route) => !CHECKOUT.includes(route.name))
      .map(({ state: _inner, ...route }) => route);
    const firstRoute = { name: state.routeNames[0] };
    const routes = next ? [...otherRoutes, next] : otherRoutes.length > 0 ? otherRoutes : [firstRoute];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as never);
  };
  navigation.dispatch(reset as unknown as NavigationAction);
}
