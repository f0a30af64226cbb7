import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';

const PURCHASE = [RouteNames.giftCardDetails, RouteNames.giftCardAdd, RouteNames.giftCardListScreen];

const isOfPurchase = ({ name }: { name: string }): boolean => PURCHASE.some((route) => name.endsWith(route));

/** Shows the chosen cards in the place of the form that has added or changed one: nobody goes back to that. */
export function openGiftCardList(navigation: AppNavigation): void {
  const name = routeInStack(RouteNames.giftCardListScreen, navigation);
  const reset = (state: NavigationState) => {
    const { state: _inner, ...list } = state.routes.find((route) => route.name === name) ?? { name };
    const routes = [
      ...state.routes.filter((route) => !isOfPurchase(route)),
      { ...list, params: { isChanged: true } },
    ];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as never);
  };
  navigation.dispatch(reset as unknown as NavigationAction);
}
