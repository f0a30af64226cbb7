/*
 * Lists orders page by page for a chosen period and tells the parent which ones are shown. The
 * period goes into useOnlineOrders, whose listing and loader feed the paged list. Rows are
 * tracking cards or plain cards, a choice that is settled when the first orders arrive. Products
 * are rated in a sheet kept here, while the rating of a delivery is left to the parent. When older
 * orders are missing a notice offers to reload, and a return to the app on another day reloads by
 * itself.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useOnReturnToApp } from '@/components/base/useOnReturnToApp';
import { Button } from '@/components/button/Button';
import { PillChoice } from '@/components/button/PillChoice';
import { PagedList } from '@/components/list/PagedList';
import { EmptyState } from '@/components/state/EmptyState';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { isoDay } from '@/features/orders/models/arrivalText';
import type { Order } from '@/features/orders/models/Order';
import type { DeliveryToRate } from '@/features/orders/ratings/RatingTypes';
import { productsOf, useReviewSheet } from '@/features/orders/reviews/useReviewSheet';
import { ALL_TIME } from '@/features/orders/services/HistoryTypes';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { prepareHelp } from '../help/useOrderHelp';
import { TrackingCard } from '../tracking/TrackingCard';
import { useTrackingCardsEnabled } from '../tracking/useTrackingCardsEnabled';
import { idOfOrder, useOnlineOrders } from '../useOnlineOrders';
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

interface Props {
  /** Called with the shown orders. */
  onOrdersChange: (orders: readonly Order[]) => void;
  onRate: (part: DeliveryToRate) => void;
}

/** Orders from app and web shop, the newest first. */
export function OnlineOrders({ onOrdersChange, onRate }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { orderId } = useParams<'purchaseHistory'>();
  const scroller = useRef<FlashListRef<Order>>(null);
  // Only Hybris with its filter enabled starts with the last 30 days. Elsewhere the periods can be
  // chosen as well, but the list starts with all orders.
  const [months, setMonths] = useState(isHybris && hasPeriods() ? PERIODS[0][0] : ALL_TIME);
  const reviews = useReviewSheet();
  const hasTrackingCards = useTrackingCardsEnabled();
  const { listing, loader, isIncomplete, refreshOrder } = useOnlineOrders(months);
  const { items } = listing;
  /** Place of the order that a message asks about. */
  const linkedIndex = listing.nextPage === 1 ? items.findIndex(({ code }) => code === orderId) : -1;
  // Index 0 is already at the top and -1 means no match, so neither scrolls. A match at index 4
  // scrolls there while only the first page is loaded. With further pages linkedIndex falls back
  // to -1, so the list does not jump while the shopper reads on. An order beyond the first page is
  // not searched for.
  useEffect(() => {
    if (linkedIndex > 0) scroller.current?.scrollToIndex({ index: linkedIndex });
  }, [linkedIndex]);
  /** The experiment's decision when the first orders arrived: a later one would change the list in use. */
  const [initialTracking, setInitialTracking] = useState<boolean>();
  // Setting state while rendering is allowed here because the condition ends it: once a boolean is
  // stored, the first test fails and React does not render in a loop.
  if (initialTracking === undefined && items.length > 0) setInitialTracking(hasTrackingCards);
  // Until orders arrive the current decision applies. The ?? matters, since || would pass over a
  // stored false. Rows read this value and today from outside their order, so both go into
  // extraData below; otherwise the list would not know that it has to redraw them.
  const isTracked = initialTracking ?? hasTrackingCards;
  /** Orders say "today" and "tomorrow", also when the app was left open overnight. */
  const [today, setToday] = useState(() => isoDay(Date.now()));
  // On the same day nothing is reloaded, and setting an equal string causes no change. On another
  // day the orders are fetched again, and the new value, which is also the key of the tracking
  // cards, makes these start afresh instead of keeping yesterday's state.
  useOnReturnToApp(() => {
    const day = isoDay(Date.now());
    if (day !== today) loader.reload();
    setToday(day);
  });
  // Runs for an empty list too, so the parent also learns when a change of period leaves no
  // orders. The callback is a dependency: a parent that passes a new function on each render is
  // called after each one.
  useEffect(() => onOrdersChange(items), [onOrdersChange, items]);

  // Placed above the orders and also in the empty state, so that a list left empty by a failed
  // load still offers a retry. Undefined when the listing is complete.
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
  // Fills the sentence for a period without orders, hence the lower case. For months '3' it is the
  // translated last90days.
  const period = choices.find(({ value }) => value === months)?.title.toLowerCase();

  // The screen receives only the order's code and source, while prepareHelp gets the order that is
  // already loaded here.
  function openOrder(order: Order): void {
    navigation.navigate('orderDetails', { orderId: order.code, source: order.source });
    prepareHelp(order);
  }
  // Serves both kinds of card. productsOf turns the order's entries into what the review sheet
  // takes.
  const rateProducts = (code: string, entries: CartLine[]) => reviews.open(code, productsOf(entries));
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
        list={[listing, loader]}
        idOf={idOfOrder}
        extraData={`${isTracked} ${today}`}
        renderItem={(order) =>
          isTracked ? (
            <TrackingCard
              key={today}
              order={order}
              onPress={openOrder}
              onShortened={refreshOrder}
              onRateDelivery={onRate}
              onRateProducts={rateProducts}
            />
          ) : (
            <OrderCard order={order} onPress={openOrder} onRateProducts={rateProducts} />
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

/**
 * The style fill stretches the whole page and also the notice's text, which pushes the retry link
 * to the end of its row.
 */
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
