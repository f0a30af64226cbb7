import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';
import type { RouteKey } from '@/navigation/RouteKey';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** Screens of a checkout. Once its cart is paid, or its shopper gone, none may be gone back to. */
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

interface Next {
  name: RouteKey;
  params: object;
}

/** Takes the whole checkout off its stack, and puts the next screen in its place, if there is one. */
export function closeCheckout(navigation: AppNavigation, next?: Next): void {
  const reset = (state: NavigationState) => {
    const others = state.routes
      .filter((route) => !CHECKOUT.includes(route.name))
      .map(({ state: _inner, ...route }) => route);
    const first = { name: state.routeNames[0] };
    const routes = next ? [...others, next] : others.length > 0 ? others : [first];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as never);
  };
  navigation.dispatch(reset as unknown as NavigationAction);
}
