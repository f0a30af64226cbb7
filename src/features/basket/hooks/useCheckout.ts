import { useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { HybrisUtils } from '@/api/HybrisUtils';
import type { RootState } from '@/app/store/createStore';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { errorsForBasket } from '@/features/cart/cartConstants';
import { isMergeDue } from '@/features/cart/cartOfSession';
import { CartGateway } from '@/features/cart/services/CartGateway';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { LoginOriginSource } from '@/features/session/AuthConstants';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import { signInFirst } from '@/navigation/signInFirst';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { messageOf, type RequestResult } from '@/store/request';
import { GA } from '@/utils/AppConstants';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { singleFlight } from '@/utils/singleFlight';
import { basketEvents } from '../basketEvents';
import { knownDelivery } from '../knownDelivery';
import { isSoldOut } from '../lineFacts';
import { pendingLines } from '../pendingLines';
import { isUpsellDue } from '../upsell/isUpsellDue';

interface ShippingResult extends RequestResult {
  errorStatusCode?: string;
}

const refuse = (message: string) => AlertHelper.error({ title: HybrisUtils.apiErrorMessage(message) });
const refuseSoldOut = () => AlertHelper.error({ title: I18nService.t('checkOut:productOutOfStockError') });

/** The way from the basket to its delivery: by way of the sign-in for whoever is not signed in. */
export function useCheckout(navigation: AppNavigation, reload: () => void, isFromUpsell = false) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [isBusy, setIsBusy] = useState(false);
  const isSignedIn = () => UserSelector.isUserLoggedIn(store.getState());
  useEffect(() => {
    dispatch(RecommendationActions.fetchSkipShippingExperience());
    dispatch(RecommendationActions.getExperienceForUpSellScreenBasket());
  }, [dispatch]);

  const askForShipping = () =>
    new Promise<ShippingResult>((onCallback) => {
      const cart = CartSelector.getBasketData(store.getState());
      dispatch(CartActions.getShippingDetails({ cartId: cart?.code, guid: cart?.guid, cart, onCallback }));
    });

  async function openShipping(isLoggedInFromCart: boolean): Promise<void> {
    startPerformanceTracking(PagePerfBreakPoints.BASKET_TO_SHIPPING);
    const { status, message, errorStatusCode } = await askForShipping();
    if (status) {
      const known = await knownDelivery();
      const preSelectedApplePay = RecommendationSelector.isApplePayPreselected(store.getState());
      const params = {
        ...known,
        isFromBasket: true,
        isLoggedInFromCart,
        isFromUpsell,
        preSelectedApplePay,
      };
      navigation.navigate(RouteNames.basketStack, {
        screen: routeInStack(known ? RouteNames.payment : RouteNames.shipping, navigation),
        params,
      });
      return;
    }
    endPerformanceTracking(PagePerfBreakPoints.BASKET_TO_SHIPPING);
    if (![message, errorStatusCode].includes(errorsForBasket.outOfStock)) {
      refuse(message);
      return;
    }
    refuseSoldOut();
    reload();
  }

  /** One step at a time: a press while it runs is the same press. */
  const [run] = useState(() =>
    singleFlight(async (step: () => Promise<void>) => {
      setIsBusy(true);
      await step().catch((error) => refuse(messageOf(error)));
      setIsBusy(false);
    }),
  );

  /** The guest's basket has gone into the shopper's, or goes now. What lies in that one is checked out. */
  const goOnAfterSignIn = (status: boolean) => {
    if (!status) return;
    run(async () => {
      if (isSignedIn()) await CartGateway.open({ basketLogin: true });
      await openShipping(isSignedIn());
    });
  };

  function signIn(): void {
    AnalyticsServiceHelper.trackScreenName({ ga: GA.signIn, screen_class: 'BasketScreen' });
    const asked = { showCheckoutAsGuest: true, fromBasket: true };
    signInFirst(LoginOriginSource.BASKET, asked, navigation).then((outcome) =>
      goOnAfterSignIn(outcome !== 'closed'),
    );
  }

  const onCheckoutPress = () =>
    run(async () => {
      if (!(await pendingLines.flush())) return;
      if (await isMergeDue()) await CartGateway.open({ basketLogin: true });
      const cart = CartSelector.getBasketData(store.getState());
      if (!cart?.entries.length) return;
      if (cart.entries.some(isSoldOut)) {
        refuseSoldOut();
        return;
      }
      basketEvents.checkoutPressed();
      if (isUpsellDue(store.getState())) {
        dispatch(CartActions.showUpSell(false));
        navigation.navigate(RouteNames.basketStack, { screen: RouteNames.basketUpSell });
        return;
      }
      if (isSignedIn()) await openShipping(false);
      else signIn();
    });

  return { isBusy, onCheckoutPress };
}
