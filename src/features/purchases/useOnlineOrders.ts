/*
 * Supplies the list of online orders. Pages come from the order history through useListing, and
 * orders that are read again later are kept apart in newerOrders and laid over the listed ones by
 * id, so one changed order needs no new list. Pieces already sent back are applied last. The whole
 * list is loaded again when the period or the placed order changes, or when the page regains focus
 * after a return was cancelled.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useListing } from '@/components/list/useListing';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import type { Order } from '@/features/orders/models/Order';
import { useOrdersChanged } from '@/features/orders/ordersChanged';
import { showSentPieces } from '@/features/orders/returns/sentPieces';
import type { HistoryPage } from '@/features/orders/services/HistoryTypes';
import { newOrders } from '@/features/orders/services/newOrders';
import { OrderService } from '@/features/orders/services/OrderService';
import { openHistory } from '@/features/orders/services/orderHistory';
import { readOrder } from '@/features/orders/services/readOrder';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { pause } from '@/platform/pause';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { dispatch } from '@/store/dispatch';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';

/**
 * The source is part of the key, so orders of two sources that share a code stay apart.
 */
export const idOfOrder = ({ source, code }: Order): string => [source, code].join('/');

/** Milliseconds that the first orders wait for the experiment about their list. */
const TIMEOUT_MS = 1000;

/**
 * Whichever settles first ends the wait, so a slow answer holds up the orders for one second at
 * most. The request itself goes on after that.
 */
const loadExperiment = (): Promise<unknown> =>
  Promise.race([
    dispatchAndWait<void>((callback) => ExperimentActions.getMyAccountPageABTestData({ callback })),
    pause(TIMEOUT_MS),
  ]);

/** Orders of the last months, page by page, each as it was read last. */
export function useOnlineOrders(months: string) {
  const navigation = useAppNavigation();
  const [history] = useState(openHistory);
  const [isIncomplete, setIncomplete] = useState(false);
  const placedOrderCode = useSelector(OrderSelector.placedOrder)?.code;
  const openedOrder = useSelector(OrderSelector.openedOrder);
  const sentPieces = useSelector(OrderSelector.sentPieces);
  /** Orders that were read since. The list keeps its position. */
  const [newerOrders, setNewerOrders] = useState<Partial<Record<string, Order>>>({});
  // Whatever the order page has loaded also replaces the listed copy, without another request.
  useEffect(() => {
    if (openedOrder) setNewerOrders((now) => ({ ...now, [idOfOrder(openedOrder)]: openedOrder }));
  }, [openedOrder]);
  // Kept in state so that all refreshes share one guard, which has to remember earlier calls.
  const [ignoreEarlier] = useState(lateResponseGuard);
  const experiment = useRef<Promise<unknown>>(undefined);
  const [listing, loader] = useListing<Order, HistoryPage>({
    idOf: idOfOrder,
    async load(page) {
      // The promise is kept, not its result: later pages and reloads wait for the same one, so the
      // experiment is asked for once per mounted list.
      experiment.current ??= loadExperiment();
      // Both run side by side, so the first page takes as long as the slower of the two, not their
      // sum.
      const [answer] = await Promise.all([history.load(page, months), experiment.current]);
      // New orders join the first page only; otherwise each further page would repeat them.
      return page === 0 ? { ...answer, items: newOrders.addTo(answer.items) } : answer;
    },
    onResponse({ items, isIncomplete }, page) {
      dispatch(
        OrderActions.costsRead(Object.fromEntries(items.map((order) => [order.code, order.listedCost]))),
      );
      setIncomplete(isIncomplete);
      // A fresh first page is newer than the orders read before it, which would otherwise cover
      // it. Further pages leave them in place.
      if (page === 0) setNewerOrders({});
    },
  });
  // Sent pieces go on top of the newer copy, so an order that is read again still shows them.
  const items = useMemo(
    () =>
      listing.items.map((order) =>
        showSentPieces(newerOrders[idOfOrder(order)] ?? order, sentPieces[order.code]),
      ),
    [listing.items, newerOrders, sentPieces],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another period or a new order needs a new list.
  useEffect(() => {
    loader.reload({ isEmptied: true });
  }, [loader, months, placedOrderCode]);
  // Reads one listed order again and leaves the rest alone. Codes that aren't in the list are
  // ignored.
  async function refreshOrder(code: string): Promise<void> {
    const listedOrder = listing.items.find((order) => order.code === code);
    if (!listedOrder) return;
    // Taken before the request, so that an answer overtaken by a later refresh of the same code
    // can be told apart.
    const isCurrent = ignoreEarlier(code);
    try {
      const json = await OrderService.getOrderDetails(code, listedOrder.source);
      // The cost from the list is carried over, put after the answer's own fields so that it wins.
      const order = readOrder({ ...json, listedCost: listedOrder.listedCost });
      // An overtaken answer, or one without entries, leaves the listed order as it was.
      if (!isCurrent() || order.entries.length === 0) return;
      // Stored under the listed order's id, because that is the key by which items looks it up.
      setNewerOrders((now) => ({ ...now, [idOfOrder(listedOrder)]: order }));
    } catch (error) {
      // A failure ends here: callers get no rejection, and the list keeps the copy it had.
      Logger.info('Refreshing a listed order failed', error);
    }
  }
  useOrdersChanged(refreshOrder);
  // The effect returns what addListener returns, which ends the subscription on unmount.
  useEffect(
    () =>
      navigation.addListener('focus', async () => {
        if (!(await LocalStorage.get(LocalStorageKeys.RETURN_CANCEL_ACTION_PERFORMED))) return;
        // Removed before the reload, so the next focus doesn't load the list once more.
        await LocalStorage.remove(LocalStorageKeys.RETURN_CANCEL_ACTION_PERFORMED);
        loader.reload();
      }),
    [navigation, loader],
  );
  return {
    listing: { ...listing, items },
    loader,
    /** True when a service that may hold more orders didn't answer. */
    isIncomplete,
    refreshOrder,
  };
}
