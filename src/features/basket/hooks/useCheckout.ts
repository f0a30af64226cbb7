import { useEffect, useMemo, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { HybrisUtils } from '@/api/HybrisUtils';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { errorsForBasket } from '@/features/cart/cartConstants';
import { articlesOf } from '@/features/cart/models/entrySections';
import { CartGateway } from '@/features/cart/services/CartGateway';
import { isMergeDue, openForCheckout } from '@/features/cart/services/openForCheckout';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { LoginOriginSource } from '@/features/session/AuthConstants';
import { UserSelector } from '@/features/session/state/UserSelector';
import { canOpen, type Enter } from '@/features/shipping/Entrance';
import { useReturnReason } from '@/features/shipping/hooks/useReturnReason';
import { I18nService } from '@/i18n/I18nService';
import { MonetateMetadata } from '@/models/MonetateMetadata';
import { ObjectMapper } from '@/models/ObjectMapper';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import { fetchAhead } from '@/navigation/screenCode';
import { signInFirst } from '@/navigation/signInFirst';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { messageOf, type RequestResult } from '@/store/request';
import { GA } from '@/utils/AppConstants';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { singleFlight } from '@/utils/singleFlight';
import { basketEvents } from '../basketEvents';
import { basketNow, goneNow } from '../basketNow';
import { deliveryHint } from '../checkout/deliveryHint';
import { type Gate, nextGate, STOPS } from '../checkout/gates';
import { ownGates } from '../checkout/ownGates';
import { settleArea } from '../checkout/settleArea';
import type { Way } from '../checkout/Way';
import { knownDelivery } from '../knownDelivery';
import { isShort, isToTakeOut } from '../lineFacts';
import { pendingLines } from '../pendingLines';
import { isUpsellDue } from '../upsell/isUpsellDue';
import { useIntent } from './useIntent';

interface ShippingResult extends RequestResult {
  errorStatusCode?: string;
  /** The articles that it is about. */
  params?: string[];
}

/** Milliseconds. A way that takes no longer needs no sign that it is being gone: drawing one would hold it up. */
const QUICK = 100;

interface Settings {
  isFromUpsell?: boolean;
  /** Shows the lines that nobody can have any more. */
  onSoldOut: () => void;
  /** Lets the shopper choose the way that the order comes by. */
  onDivision: () => void;
}

const refuse = (message: string) => AlertHelper.error({ title: HybrisUtils.apiErrorMessage(message) });
const refuseShort = (product: string) =>
  AlertHelper.error({ title: I18nService.t('checkOut:onlyFewLeft', { product }) });

/** The way from the basket to its delivery: by way of the sign-in for whoever is not signed in. */
export function useCheckout(navigation: AppNavigation, settings: Settings) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [isBusy, setIsBusy] = useState(false);
  const look = useSelector(RecommendationSelector.checkoutButton);
  const chosenWay = useRef<Way>(undefined);
  const intent = useIntent();
  const { isFromUpsell = false } = settings;
  const latest = useLatest(settings);
  const isSignedIn = () => UserSelector.isUserLoggedIn(store.getState());
  const linesNow = () => articlesOf(basketNow(store.getState())?.entries);
  useEffect(() => {
    fetchAhead('ShippingScreen');
    dispatch(RecommendationActions.getExperienceForUpSellScreenBasket());
    dispatch(RecommendationActions.getCartCallToAction());
  }, [dispatch]);

  const askForShipping = () =>
    new Promise<ShippingResult>((onCallback) => {
      const cart = CartSelector.getBasketData(store.getState());
      const isAsBefore = RecommendationSelector.isDeliveryAsBefore(store.getState());
      const deliveryMode = cart ? deliveryHint(cart, isAsBefore) : undefined;
      dispatch(
        CartActions.getShippingDetails({
          cartId: cart?.code,
          guid: cart?.guid,
          cart,
          deliveryMode,
          onCallback,
        }),
      );
    });

  /** Somebody was quicker: the basket is read again and says what is gone, or of what too little is left. */
  async function showShortage(): Promise<void> {
    await CartGateway.read({ fields: 'FULL' });
    dispatch(CartActions.saveOosProducts(goneNow(store.getState())));
    const lines = linesNow();
    const short = lines.find(isShort);
    if (lines.some(isToTakeOut)) latest.current.onSoldOut();
    else if (short) refuseShort(short.productName);
    else refuse(I18nService.t('checkOut:productOutOfStockError'));
  }

  /** What the delivery step stands on. A reason not to go there is told in the basket, where it can be mended. */
  async function enterShipping(params: object): ReturnType<Enter> {
    if (chosenWay.current) await ownGates.keepOnly(chosenWay.current);
    if (isSignedIn()) await settleArea();
    const { status, message, errorStatusCode, params: named = [] } = await askForShipping();
    if (!status) {
      endPerformanceTracking(PagePerfBreakPoints.BASKET_TO_SHIPPING);
      const isShort = [message, errorStatusCode].includes(errorsForBasket.outOfStock);
      if (!isShort) return () => refuse(message);
      return () => {
        dispatch(CartActions.saveOosProducts(named));
        return tellShortage();
      };
    }
    const known = await knownDelivery();
    return known && (() => open(RouteNames.payment, { ...params, ...known }));
  }

  const open = (step: string, params: object) =>
    navigation.navigate(RouteNames.basketStack, { screen: routeInStack(step, navigation), params });

  async function openShipping(isLoggedInFromCart: boolean): Promise<void> {
    if (!(await canOpen('ShippingScreen')) || !intent.isHeld()) return;
    startPerformanceTracking(PagePerfBreakPoints.BASKET_TO_SHIPPING);
    const preSelectedApplePay = RecommendationSelector.isApplePayPreselected(store.getState());
    const params = {
      isFromBasket: true,
      isLoggedInFromCart,
      isFromUpsell,
      preSelectedApplePay,
      getISProduct: CartSelector.getIsMdcProducts(store.getState()),
    };
    open(RouteNames.shipping, { ...params, enter: () => enterShipping(params) });
  }

  /** One step at a time: a press while it runs is the same press. */
  const [run] = useState(() =>
    singleFlight(async (step: () => Promise<void>) => {
      const sign = setTimeout(() => setIsBusy(true), QUICK);
      await step().catch((error) => {
        if (intent.isHeld()) refuse(messageOf(error));
      });
      clearTimeout(sign);
      setIsBusy(false);
    }),
  );

  function tellShortage(): Promise<void> {
    intent.begin();
    return run(showShortage);
  }
  useReturnReason({ onSoldOut: tellShortage });

  function signIn(): void {
    AnalyticsServiceHelper.trackScreenName({ ga: GA.signIn, screen_class: 'BasketScreen' });
    const asked = { showCheckoutAsGuest: ownGates.isGuestWelcome(), fromBasket: true };
    const before = linesNow().length;
    intent
      .through(() => signInFirst(LoginOriginSource.BASKET, asked, navigation))
      .then((outcome) => {
        if (outcome === 'closed') return;
        run(async () => {
          // The guest's basket has gone into the shopper's, or goes now. What lies in that one is checked out.
          if (isSignedIn() && !(await openForCheckout())) return;
          // Nobody has said yet how the lines of the older basket are to come.
          if (linesNow().length !== before) chosenWay.current = undefined;
          await depart(true);
        });
      });
  }

  async function depart(isAsked: boolean): Promise<void> {
    const lines = linesNow();
    if (lines.length === 0) return;
    let short: string | undefined;
    const gate = await nextGate({
      hasSoldOut: lines.some(isToTakeOut),
      isDivided: !chosenWay.current && ownGates.isDivided(lines),
      async isShort() {
        short = (await ownGates.findShortage())?.productName;
        return short !== undefined;
      },
      isUpsellDue: isUpsellDue(store.getState()),
      isSignedIn: isSignedIn(),
      isAsked,
      isVirtual: ownGates.isVirtual(lines),
    });
    if (!intent.isHeld()) return;
    if (!isAsked && !STOPS.includes(gate)) basketEvents.checkoutPressed(lines);
    const ways: Record<Gate, () => unknown> = {
      soldOut: () => latest.current.onSoldOut(),
      division: () => latest.current.onDivision(),
      shortage: () => refuseShort(short ?? ''),
      upsell() {
        dispatch(CartActions.showUpSell(false));
        navigation.navigate(RouteNames.basketStack, { screen: RouteNames.basketUpSell });
      },
      signIn,
      payment: () =>
        open(RouteNames.payment, {
          params: {},
          isFromBasket: true,
          isLoggedInFromCart: isAsked,
          isClickCollect: false,
        }),
      delivery: () => openShipping(isAsked && isSignedIn()),
    };
    await ways[gate]();
  }

  const checkOut = (way?: Way) =>
    run(async () => {
      intent.begin();
      chosenWay.current = way;
      if (!(await pendingLines.flush())) return;
      if ((await isMergeDue()) && !(await openForCheckout())) return;
      await depart(false);
    });

  return {
    isBusy,
    /** Of the button, as editors try it out. */
    look: useMemo(() => (look ? ObjectMapper.deserialize(MonetateMetadata, look) : null), [look]),
    onCheckoutPress: () => checkOut(),
    goOnBy: (way: Way) => checkOut(way),
  };
}
