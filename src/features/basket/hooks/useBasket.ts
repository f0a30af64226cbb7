import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useOpened } from '@/components/base/useOpened';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { shouldOpenCart } from '@/features/cart/cartSessionSteps';
import type { Cart } from '@/features/cart/models/Cart';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { waitForCartChanges } from '@/features/cart/services/waitForCartChanges';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { isHybris } from '@/root';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { PagePerfBreakPoints, PerfAPIBreakPoints, PerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { singleFlight } from '@/utils/singleFlight';
import { basketEvents } from '../basketEvents';
import { selectBasket } from '../selectBasket';
import { useFocusedSelector } from './useFocusedSelector';

const READ = isHybris ? PerfBreakPoints.GET_CART : PerfAPIBreakPoints.API_GET_CART;

/** Shows the first problem that the back end has with a line. */
function showProblem(basket: Cart | null): void {
  const line = flattenEntries(basket?.entries).find(({ problem }) => problem !== '');
  if (line) AlertHelper.error({ title: line.problem, message: line.productName });
}

const lacksLines = (basket: Cart | null): boolean =>
  basket !== null && basket.totalUnitCount > 0 && basket.entries.length === 0;

/** True for a basket that may have changed, or whose lines aren't known. */
function isReadDue(state: RootState): boolean {
  const basket = CartSelector.getBasketData(state);
  return !basket || lacksLines(basket) || CartSelector.shouldRefreshCart(state);
}

const hasCart = (state: RootState): boolean => CartSelector.getCart(state) !== null;

/** The basket, read when the screen opens and whenever it may have changed. */
export function useBasket() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const basket = useFocusedSelector(selectBasket);
  const isLoading = useFocusedSelector(CartSelector.isCartLoading);
  const error = useFocusedSelector(CartSelector.getCartError);
  const isDirty = useFocusedSelector(CartSelector.isCartDirty);
  const hasOpenCart = useFocusedSelector(hasCart);
  /** False until the first read has ended. */
  const [isLoaded, setIsLoaded] = useState(false);
  const isViewDue = useRef(false);

  const reportView = useCallback(() => {
    const cart = CartSelector.getBasketData(store.getState());
    // After a failed read, the next one shows the basket.
    if (!cart) return;
    if (isViewDue.current) basketEvents.trackViewed(cart);
    isViewDue.current = false;
    endPerformanceTracking(PagePerfBreakPoints.BASKET_PAGE_LOAD);
  }, [store]);

  const [load] = useState(() =>
    singleFlight(async () => {
      if (await shouldOpenCart()) {
        startPerformanceTracking(READ);
        // After an add, the basket is being read already.
        await waitForCartChanges();
        const { status } = isReadDue(store.getState())
          ? await dispatchAndWait((callback) => CartActions.getCart({ fields: 'FULL', callback }))
          : { status: true };
        endPerformanceTracking(READ);
        if (status) showProblem(CartSelector.getBasketData(store.getState()));
        reportView();
      } else dispatch(CartActions.markCartDirty(false));
      setIsLoaded(true);
    }),
  );

  useOpened(basketEvents.trackOpened);
  useFocusEffect(
    useCallback(() => {
      startPerformanceTracking(PagePerfBreakPoints.BASKET_PAGE_LOAD);
      isViewDue.current = true;
      if (isReadDue(store.getState())) load();
      else {
        setIsLoaded(true);
        reportView();
      }
    }, [store, load, reportView]),
  );

  const total = basket?.totalPrice.value ?? 0;
  useEffect(() => {
    if (isLoaded && total > 0) basketEvents.trackRecommendations();
  }, [isLoaded, total]);

  // The answer may differ for each visit and each total.
  useFocusEffect(
    useCallback(() => {
      if (total > 0) dispatch(ExperimentActions.fetchSkipShippingExperience());
    }, [total, dispatch]),
  );

  const isIncomplete = lacksLines(basket);
  useEffect(() => {
    if (isIncomplete || (isDirty && !error)) load();
  }, [isIncomplete, isDirty, error, load]);

  // A cart that has just been opened, as after a sign-in, is known before its lines are.
  const willBeRead = (isDirty && !error) || hasOpenCart;
  return { basket, isLoading, error, isLoaded: (isLoaded && !willBeRead) || basket !== null, load };
}
