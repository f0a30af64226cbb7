/*
 * Rewrites the navigation stack in one step, computed from the state at the time of the dispatch:
 * the purchase's screens go, and the list comes out on top.
 */
import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';
import type { AppNavigation } from '@/navigation/useAppNavigation';

const PURCHASE = ['giftCardDetails', 'giftCardAdd', 'giftCardListScreen'];

const isOfPurchase = ({ name }: { name: string }): boolean => PURCHASE.includes(name);

/** Replaces the form by the list of cards, so that nobody goes back to the form. */
export function openGiftCardList(navigation: AppNavigation): void {
  const name = 'giftCardListScreen';
  const reset = (state: NavigationState) => {
    // An existing list route is reused without its nested state. For example, [home,
    // giftCardDetails, giftCardAdd] becomes [home, giftCardListScreen] with index 1.
    const { state: _inner, ...list } = state.routes.find((route) => route.name === name) ?? { name };
    const routes = [
      ...state.routes.filter((route) => !isOfPurchase(route)),
      { ...list, params: { isChanged: true } },
    ];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as never);
  };
  navigation.dispatch(reset as unknown as NavigationAction);
}
