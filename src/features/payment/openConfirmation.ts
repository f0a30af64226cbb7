import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** Screens of a checkout, under whatever stack's name. None of them may be gone back to once its cart is paid. */
const CHECKOUT = [
  RouteNames.shipping,
  RouteNames.payment,
  RouteNames.paymentGateway,
  RouteNames.addCardPaymentOptions,
  RouteNames.storeSearch,
  RouteNames.storeMapSearch,
  RouteNames.shippingAddressNewAddress,
  RouteNames.addressList,
  RouteNames.fodelStoresListScreen,
  RouteNames.fodelStoreDetails,
  RouteNames.giftCardListScreen,
  RouteNames.giftCardDetails,
  RouteNames.giftCardAdd,
  RouteNames.giftCardAddContactDetailsScreen,
];

const isOfCheckout = (name: string): boolean => CHECKOUT.some((route) => name.endsWith(route));

/** Puts the confirmation in the place of the checkout. */
export function openConfirmation(navigation: AppNavigation, params: object): void {
  const name = routeInStack(RouteNames.orderConfirmation, navigation);
  const reset = (state: NavigationState) => {
    const routes = [
      ...state.routes
        .filter((route) => !isOfCheckout(route.name))
        .map(({ state: _inner, ...route }) => route),
      { name, params },
    ];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as never);
  };
  navigation.dispatch(reset as unknown as NavigationAction);
}
