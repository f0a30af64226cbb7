import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { articlesOf } from '@/features/cart/models/entrySections';
import { CartService } from '@/features/cart/services/CartService';
import { linesSetAside } from '@/features/cart/services/linesSetAside';
import { isMergeDue, openForCheckout } from '@/features/cart/services/openForCheckout';
import { orderedCarts } from '@/features/cart/services/orderedCarts';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { OUT_OF_STOCK } from '@/features/orders/paymentFailures';
import { LoginOriginSource } from '@/features/session/AuthConstants';
import { UserSelector } from '@/features/session/state/UserSelector';
import { type Enter, loadStepCode } from '@/features/shipping/Entrance';
import { usePaymentReturnNotice } from '@/features/shipping/hooks/usePaymentReturnNotice';
import { I18nService } from '@/i18n/I18nService';
import { MonetateMetadata } from '@/models/MonetateMetadata';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { RouteKey } from '@/navigation/RouteKey';
import { fetchAhead } from '@/navigation/screenCode';
import { signInFirst } from '@/navigation/signInFirst';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';
import { messageOf, type RequestResult } from '@/store/request';
import { GA } from '@/utils/constants/screens';
import { Logger } from '@/utils/Logger';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { singleFlight } from '@/utils/singleFlight';
import { basketEvents } from '../basketEvents';
import { basketNow, goneNow } from '../basketNow';
import { useIntent } from '../hooks/useIntent';
import { isShort, mustBeRemoved } from '../lines/lineFacts';
import { pendingLines } from '../lines/pendingLines';
import { isUpsellDue } from '../upsell/isUpsellDue';
import type { DeliveryWay } from './DeliveryWay';
import { deliveryHint } from './deliveryHint';
import { type Gate, nextGate, STOPS } from './gates';
import { knownDelivery, rootGates, settleArea } from './rootSteps';

interface ShippingResult extends RequestResult {
  errorStatusCode?: string;
  /** Articles that the refusal names. */
  params?: string[];
}

/** Milliseconds before the button shows that it is busy. Drawing that sooner would slow the checkout down. */
const QUICK = 100;

interface Settings {
  isFromUpsell?: boolean;
  /** Shows the lines that have sold out. */
  onSoldOut: () => void;
  /** Asks whether the order is collected or delivered. */
  onDivision: () => void;
}

const warnNotRestored = (error: unknown) => Logger.warn('Restoring lines failed', messageOf(error));
const refuse = (message: string) => AlertHelper.error({ title: apiErrorMessage(message) });
const refuseShort = (product: string) =>
  AlertHelper.error({ title: I18nService.t('checkOut:onlyFewLeft', { product }) });

/** Leads from the basket to the next step: upsell, delivery or payment, through the sign-in for guests. */
export function useCheckout(navigation: AppNavigation, settings: Settings) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [isBusy, setIsBusy] = useState(false);
  const look = useSelector(ExperimentSelector.checkoutButton);
  const intent = useIntent();
  const { isFromUpsell = false } = settings;
  const latest = useLatest(settings);
  const isSignedIn = () => UserSelector.isUserLoggedIn(store.getState());
  const linesNow = () => articlesOf(basketNow(store.getState())?.entries);
  const piecesNow = () => linesNow().reduce((sum, { quantity }) => sum + quantity, 0);
  useEffect(() => {
    fetchAhead('ShippingScreen');
    dispatch(ExperimentActions.getExperienceForUpSellScreenBasket());
    dispatch(ExperimentActions.getCartCallToAction());
  }, [dispatch]);

  const askForShipping = () =>
    new Promise<ShippingResult>((callback) => {
      const cart = CartSelector.getBasketData(store.getState());
      const isAsBefore = ExperimentSelector.isDeliveryAsBefore(store.getState());
      const deliveryMode = cart ? deliveryHint(cart, isAsBefore) : undefined;
      dispatch(
        CartActions.getShippingDetails({
          cartId: cart?.code,
          guid: cart?.guid,
          cart,
          deliveryMode,
          callback,
        }),
      );
    });

  /** Stock has run short meanwhile: reads the basket again and names the lines. */
  async function showShortage(): Promise<void> {
    await CartService.read({ fields: 'FULL' });
    dispatch(CartActions.saveOosProducts(goneNow(store.getState())));
    const lines = linesNow();
    const short = lines.find(isShort);
    if (lines.some(mustBeRemoved)) latest.current.onSoldOut();
    else if (short) refuseShort(short.productName);
    else refuse(I18nService.t('checkOut:productOutOfStockError'));
  }

  /** Loads the delivery details while the step opens. A refusal is explained in the basket, where it can be solved. */
  async function enterShipping(params: object): ReturnType<Enter> {
    if (isSignedIn()) await settleArea();
    const { status, message, errorStatusCode, params: named = [] } = await askForShipping();
    if (!status) {
      endPerformanceTracking(PagePerfBreakPoints.BASKET_TO_SHIPPING);
      if (![message, errorStatusCode].includes(OUT_OF_STOCK)) return () => refuse(message);
      return () => {
        dispatch(CartActions.saveOosProducts(named));
        return tellShortage();
      };
    }
    const known = await knownDelivery();
    return known && (() => open('payment', { ...params, ...known }));
  }

  const open = (step: RouteKey, params: object) =>
    navigation.navigate('basketStack', { screen: step, params });

  async function openShipping(isLoggedInFromCart: boolean): Promise<void> {
    if (!(await loadStepCode('ShippingScreen')) || !intent.isHeld()) return;
    startPerformanceTracking(PagePerfBreakPoints.BASKET_TO_SHIPPING);
    const preSelectedApplePay = ExperimentSelector.isApplePayPreselected(store.getState());
    const params = {
      isFromBasket: true,
      isLoggedInFromCart,
      isFromUpsell,
      preSelectedApplePay,
      articlesFromAbroad: CartSelector.getArticlesFromAbroad(store.getState()),
    };
    open('shipping', { ...params, enter: () => enterShipping(params) });
  }

  /** Puts back what the last checkout had set aside. Nothing is added to an order that may exist already. */
  const [restoreSetAside] = useState(() => async () => {
    const { code = '' } = CartSelector.getBasketData(store.getState()) ?? {};
    if (!isFromUpsell && !(await orderedCarts.isHeld(code))) await linesSetAside.returnToCart();
  });

  /** Runs once at a time: presses meanwhile are ignored. */
  const [run] = useState(() =>
    singleFlight(async (step: () => Promise<void>) => {
      const sign = setTimeout(() => setIsBusy(true), QUICK);
      await step().catch((error) => {
        if (intent.isHeld()) refuse(messageOf(error));
      });
      if (navigation.isFocused()) await restoreSetAside().catch(warnNotRestored);
      clearTimeout(sign);
      setIsBusy(false);
    }),
  );
  useFocusEffect(
    useCallback(() => {
      // Continues the checkout after the sign-in.
      if (!intent.isHeld()) restoreSetAside().catch(warnNotRestored);
    }, [intent, restoreSetAside]),
  );

  function tellShortage(): Promise<void> {
    intent.begin();
    return run(showShortage);
  }
  usePaymentReturnNotice({ onSoldOut: tellShortage });

  /** Merges the baskets from before and after a sign-in. The shopper is told when that has added articles. */
  async function mergeBaskets(before = piecesNow()): Promise<boolean> {
    if (!(await openForCheckout())) return false;
    if (piecesNow() > before) AlertHelper.success({ title: I18nService.t('checkOut:earlierBasketAdded') });
    return true;
  }

  function signIn(way?: DeliveryWay): void {
    AnalyticsServiceHelper.trackScreenName({ ga: GA.signIn, screen_class: 'BasketScreen' });
    const asked = { showCheckoutAsGuest: rootGates.isGuestWelcome(), fromBasket: true };
    const before = linesNow().length;
    const pieces = piecesNow();
    intent
      .through(() => signInFirst(LoginOriginSource.BASKET, asked, navigation))
      .then((outcome) => {
        if (outcome === 'closed') return;
        run(async () => {
          // The guest's basket is merged into the shopper's, unless that has happened already.
          if (isSignedIn() && !(await mergeBaskets(pieces))) return;
          // Lines of the older basket may need another delivery, so the shopper is asked again.
          await openNextStep(true, linesNow().length === before ? way : undefined);
        });
      });
  }

  async function openNextStep(isAsked: boolean, way?: DeliveryWay): Promise<void> {
    // Guests are about to sign in: the lines of their older basket are not known yet.
    if (way && (isAsked || isSignedIn())) await rootGates.keepOnly(way);
    const lines = linesNow();
    if (lines.length === 0) return;
    let short: string | undefined;
    const gate = await nextGate({
      hasSoldOut: lines.some(mustBeRemoved),
      isDivided: !way && rootGates.isDivided(lines),
      async isShort() {
        short = (await rootGates.findShortage())?.productName;
        return short !== undefined;
      },
      isUpsellDue: isUpsellDue(store.getState()),
      isSignedIn: isSignedIn(),
      isAsked,
      isVirtual: rootGates.isVirtual(lines),
    });
    if (!intent.isHeld()) return;
    if (!isAsked && !STOPS.includes(gate)) basketEvents.checkoutPressed(lines);
    const steps: Record<Gate, () => unknown> = {
      soldOut: () => latest.current.onSoldOut(),
      division: () => latest.current.onDivision(),
      shortage: () => refuseShort(short ?? ''),
      upsell() {
        dispatch(CartActions.showUpSell(false));
        navigation.navigate('basketStack', { screen: 'basketUpSell' });
      },
      signIn: () => signIn(way),
      payment: () => open('payment', { isFromBasket: true, isLoggedInFromCart: isAsked }),
      delivery: () => openShipping(isAsked && isSignedIn()),
    };
    await steps[gate]();
  }

  const [checkOut] = useState(
    () => (way?: DeliveryWay) =>
      run(async () => {
        intent.begin();
        await restoreSetAside();
        if (!(await pendingLines.flush())) return;
        if ((await isMergeDue()) && !(await mergeBaskets())) return;
        await openNextStep(false, way);
      }),
  );

  // A product from the upsell page may have divided the order again. The shopper chooses the way of delivery in the
  // basket.
  const { isCheckingOut = false } = useParams<{ isCheckingOut: boolean }>();
  useEffect(() => {
    if (!isCheckingOut) return;
    navigation.setParams({ isCheckingOut: false });
    checkOut();
  }, [isCheckingOut, navigation, checkOut]);

  return {
    isBusy,
    /** The button's text and colours, where an experiment changes them. */
    look: useMemo(() => (look ? ObjectMapper.deserialize(MonetateMetadata, look) : null), [look]),
    onCheckoutPress: () => checkOut(),
    goOnBy: (way: DeliveryWay) => checkOut(way),
  };
}
