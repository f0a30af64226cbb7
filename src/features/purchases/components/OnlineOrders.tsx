import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useOnReturnToApp } from '@/components/base/useOnReturnToApp';
import { Button } from '@/components/button/Button';
import { PillChoice } from '@/components/button/PillChoice';
import { PagedList } from '@/components/list/PagedList';
import { useListing } from '@/components/list/useListing';
import { EmptyState } from '@/components/state/EmptyState';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { isoDay } from '@/features/orders/models/arrivalText';
import type { Order } from '@/features/orders/models/Order';
import { useOrdersChanged } from '@/features/orders/ordersChanged';
import type { DeliveryToRate } from '@/features/orders/ratings/RatingTypes';
import { showSentPieces } from '@/features/orders/returns/sentPieces';
import { productsOf, useReviewSheet } from '@/features/orders/reviews/useReviewSheet';
import { ALL_TIME, type HistoryPage } from '@/features/orders/services/HistoryTypes';
import { newOrders } from '@/features/orders/services/newOrders';
import { OrderService } from '@/features/orders/services/OrderService';
import { openHistory } from '@/features/orders/services/orderHistory';
import { readOrder } from '@/features/orders/services/readOrder';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { copyWith } from '@/models/model';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { pause } from '@/platform/pause';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { dispatch } from '@/store/dispatch';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { createStyles } from '@/theme/createStyles';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { prepareHelp } from '../help/useOrderHelp';
import { TrackingCard } from '../tracking/TrackingCard';
import { useTrackingCardsEnabled } from '../tracking/useTrackingCardsEnabled';
import { OrderCard } from './OrderCard';

/** Number of months, and its name. */
const PERIODS: [months: string, name: TextKey][] = [
  ['1', 'myAccount:last30days'],
  ['3', 'myAccount:last90days'],
  ['6', 'myAccount:last6Months'],
  ['12', 'myAccount:last12Months'],
  [ALL_TIME, 'myAccount:allOrders'],
];

/** True where shoppers can choose a period. All orders are listed otherwise. */
const hasPeriods = (): boolean => !isHybris || ConfigHelper.isEnabledOrderFilter();

const idOf = ({ source, code }: Order): string => [source, code].join('/');

/** Milliseconds that the first orders wait for the experiment about their list. */
const TIMEOUT_MS = 1000;

const loadExperiment = (): Promise<unknown> =>
  Promise.race([
    dispatchAndWait<void>((callback) => ExperimentActions.getMyAccountPageABTestData({ callback })),
    pause(TIMEOUT_MS),
  ]);

interface Props {
  /** Called with the shown orders. */
  onOrdersChange: (orders: readonly Order[]) => void;
  onRate: (part: DeliveryToRate) => void;
}

/** Orders from app and web shop, the newest first. */
export function OnlineOrders({ onOrdersChange, onRate }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { orderId } = useParams<{ orderId: string }>();
  const scroller = useRef<FlashListRef<Order>>(null);
  const [months, setMonths] = useState(isHybris && hasPeriods() ? PERIODS[0][0] : ALL_TIME);
  const [history] = useState(openHistory);
  const [isIncomplete, setIncomplete] = useState(false);
  const reviews = useReviewSheet();
  const hasTrackingCards = useTrackingCardsEnabled();
  const placedOrderCode = useSelector(OrderSelector.placedOrder)?.code;
  const openedOrder = useSelector(OrderSelector.openedOrder);
  const sentPieces = useSelector(OrderSelector.sentPieces);
  /** Orders that were read since. The list keeps its position. */
  const [newerOrders, setNewerOrders] = useState<Partial<Record<string, Order>>>({});
  useEffect(() => {
    if (openedOrder) setNewerOrders((now) => ({ ...now, [idOf(openedOrder)]: openedOrder }));
  }, [openedOrder]);
  const [ignoreEarlier] = useState(lateResponseGuard);
  const experiment = useRef<Promise<unknown>>(undefined);
  const [listing, loader] = useListing<Order, HistoryPage>({
    idOf,
    async load(page) {
      experiment.current ??= loadExperiment();
      const [answer] = await Promise.all([history.load(page, months), experiment.current]);
      return page === 0 ? { ...answer, items: newOrders.addTo(answer.items) } : answer;
    },
    onResponse({ items, isIncomplete }, page) {
      dispatch(
        OrderActions.costsRead(Object.fromEntries(items.map((order) => [order.code, order.listedCost]))),
      );
      setIncomplete(isIncomplete);
      if (page === 0) setNewerOrders({});
    },
  });
  /** Place of the order that a message asks about. */
  const linkedIndex = listing.nextPage === 1 ? listing.items.findIndex(({ code }) => code === orderId) : -1;
  useEffect(() => {
    if (linkedIndex > 0) scroller.current?.scrollToIndex({ index: linkedIndex });
  }, [linkedIndex]);
  /** The experiment's decision when the first orders arrived: a later one would change the list in use. */
  const [initialTracking, setInitialTracking] = useState<boolean>();
  if (initialTracking === undefined && listing.items.length > 0) setInitialTracking(hasTrackingCards);
  const isTracked = initialTracking ?? hasTrackingCards;
  /** Orders say "today" and "tomorrow", also when the app was left open overnight. */
  const [today, setToday] = useState(() => isoDay(Date.now()));
  useOnReturnToApp(() => {
    const day = isoDay(Date.now());
    if (day !== today) loader.reload();
    setToday(day);
  });
  const items = useMemo(
    () =>
      listing.items.map((order) => {
        const { code, listedCost } = order;
        return showSentPieces(copyWith(newerOrders[idOf(order)] ?? order, { listedCost }), sentPieces[code]);
      }),
    [listing.items, newerOrders, sentPieces],
  );
  useEffect(() => onOrdersChange(items), [onOrdersChange, items]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another period or a new order needs a new list.
  useEffect(() => {
    loader.reload({ isEmptied: true });
  }, [loader, months, placedOrderCode]);
  async function refreshOrder(code: string): Promise<void> {
    const listedOrder = listing.items.find((order) => order.code === code);
    if (!listedOrder) return;
    const isCurrent = ignoreEarlier(code);
    try {
      const order = readOrder(await OrderService.getOrderDetails(code, listedOrder.source));
      if (!isCurrent() || order.entries.length === 0) return;
      setNewerOrders((now) => ({ ...now, [idOf(listedOrder)]: order }));
    } catch (error) {
      Logger.info('Refreshing a listed order failed', error);
    }
  }
  useOrdersChanged(refreshOrder);
  useEffect(
    () =>
      navigation.addListener('focus', async () => {
        if (!(await LocalStorage.get(LocalStorageKeys.RETURN_CANCEL_ACTION_PERFORMED))) return;
        await LocalStorage.remove(LocalStorageKeys.RETURN_CANCEL_ACTION_PERFORMED);
        loader.reload();
      }),
    [navigation, loader],
  );

  const missingNotice = isIncomplete ? (
    <View style={styles.missing} testID="ordersMissing">
      <Text style={styles.fill}>{t('myAccount:loadingOlderFailed')}</Text>
      <Button
        type="link"
        title={t('common:retry')}
        onPress={() => loader.reload()}
        testIdButton="btnLoadMissing"
      />
    </View>
  ) : undefined;
  const choices = PERIODS.map(([value, name]) => ({ value, title: t(name) }));
  const period = choices.find(({ value }) => value === months)?.title.toLowerCase();

  function openOrder(order: Order): void {
    navigation.navigate('orderDetails', { orderId: order.code, source: order.source });
    prepareHelp(order);
  }
  return (
    <View style={styles.fill}>
      {hasPeriods() && (
        <View style={styles.periods}>
          <PillChoice
            choices={choices}
            value={months}
            onChange={setMonths}
            testID="dpnDropDown"
            pillTestID="period_"
          />
        </View>
      )}
      <PagedList
        ref={scroller}
        list={[{ ...listing, items }, loader]}
        idOf={idOf}
        extraData={`${isTracked} ${today}`}
        renderItem={(order) =>
          isTracked ? (
            <TrackingCard
              key={today}
              order={order}
              onPress={openOrder}
              onShortened={refreshOrder}
              onRateDelivery={onRate}
              onRateProducts={(code, entries) => reviews.open(code, productsOf(entries))}
            />
          ) : (
            <OrderCard order={order} onPress={openOrder} />
          )
        }
        header={missingNotice}
        empty={
          <>
            {missingNotice}
            {months === ALL_TIME ? (
              <EmptyState
                icon="delivery"
                title={t('myAccount:noOrderHistory')}
                action={{
                  title: t('checkOut:startShopping'),
                  onPress: () => navigation.navigate('homeStack', { screen: 'home' }),
                  testID: 'btnStartShopping',
                }}
              />
            ) : (
              <EmptyState icon="delivery" title={t('myAccount:noOrdersInPeriod', { period })}>
                <Button
                  type="ghost"
                  title={t('myAccount:showAllOrders')}
                  onPress={() => setMonths(ALL_TIME)}
                  testIdButton="btnShowAll"
                />
              </EmptyState>
            )}
          </>
        }
        testID="orderHistory"
      />
      {reviews.sheet}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  fill: { flex: 1 },
  periods: { paddingVertical: 10, backgroundColor: colors.white, marginBottom: 8 },
  missing: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    paddingVertical: 10,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.goldenYellowTint,
  },
}));
