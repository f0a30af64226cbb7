import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { SectionTable } from '@/components/wrappers/SectionTable';
import { stopSessionRecording } from '@/features/analytics/services/stopSessionRecording';
import { LoyaltyActions } from '@/features/loyalty/state/LoyaltyActions';
import { Order } from '@/features/orders/models/Order';
import { shipmentsOfOrder } from '@/features/orders/models/shipmentsOfOrder';
import { OrderService } from '@/features/orders/services/OrderService';
import { readOrder } from '@/features/orders/services/readOrder';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { readModel } from '@/models/model';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { FieldsPage } from '@/platform/AboveKeyboard';
import { isHybris } from '@/root';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';
import { mergeDeep } from '@/utils/mergeDeep';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { pollUntil } from '@/utils/pollUntil';
import { confirmationSections } from '../confirmationSections';
import { confirmationEvents, requestRecommendations } from '../services/confirmationEvents';
import { ordersAwaitingCode } from '../services/ordersAwaitingCode';

/** The end of a checkout. Another order mounts the page anew, and so does a payment that is confirmed late. */
export function OrderConfirmationScreen() {
  const { cartId, isPendingPayment } = useParams<'orderConfirmation'>();
  return <PlacedOrder key={`${cartId} ${isPendingPayment}`} />;
}

/**
 * Broadleaf answers with the ordered cart. Only the order has the parcels and their days, and it may be readable a moment
 * later.
 */
const loadWholeOrder = (json: object | null, code: string) =>
  pollUntil(
    async () => readOrder(mergeDeep({}, json, await OrderService.getOwnOrder(code))),
    () => true,
  );

/** The order as the back end accepted it. */
function PlacedOrder() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const {
    cartId,
    isPendingPayment: isPending = false,
    isLoggedInFromCart = false,
    isAgain = false,
    guestToken,
    isCash = false,
    isSelfAssembly = false,
  } = useParams<'orderConfirmation'>();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const placedOrder = useSelector(OrderSelector.placedOrder);
  const json = useSelector(OrderSelector.placedOrderJson);
  // The page keeps its order, even when a guest signs in on it and the store is emptied.
  const [firstOrder] = useState(() => placedOrder ?? readModel(Order, {}));
  // Guests can't read theirs.
  const canReadOrder = !isHybris && isSignedIn && !guestToken && !isPending;
  const wholeOrder = useOptionalData(
    (code) => loadWholeOrder(json, code),
    canReadOrder ? firstOrder.code : '',
  );
  const order = wholeOrder ?? firstOrder;
  const [isConfirmed, setConfirmed] = useState(false);
  const shipments = useMemo(() => shipmentsOfOrder(order), [order]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page opens once.
  useEffect(() => {
    endPerformanceTracking(PagePerfBreakPoints.PAYMENT_TO_THANKYOU);
    let isNewPurchase = false;
    if (json && !isAgain) {
      confirmationEvents.opened({ order, isPending, isSignedIn, isLoggedInFromCart });
      isNewPurchase = !isPending && confirmationEvents.bought(order, json);
      if (order.isOtpRequiredForOrder && guestToken)
        ordersAwaitingCode.add({ code: order.code, cartId, json, guestToken });
    }
    if (!isNewPurchase) requestRecommendations(order);
  }, []);
  // Runs when the shopper leaves, because the tab keeps the page.
  useFocusEffect(
    useCallback(
      () => () => {
        stopSessionRecording();
        // Reloads the membership only now: the page shows it as it was at the order.
        dispatch(LoyaltyActions.loyaltyChanged());
      },
      [dispatch],
    ),
  );

  // A press on the tab leads to the next basket.
  useEffect(
    () => navigation.getParent()?.addListener('tabPress' as never, () => navigation.popToTop()),
    [navigation],
  );

  function leave(): void {
    navigation.goBack();
    navigation.navigate('homeStack', { screen: 'home' });
  }

  const facts = {
    order,
    shipments,
    isPending,
    isSignedIn,
    guestToken,
    isCash,
    isSelfAssembly,
    isConfirmed,
    onConfirmed: () => setConfirmed(true),
  };
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar title={t('checkOut:confirmationTitle')} />
      <FieldsPage style={styles.content} contentContainerStyle={styles.cards}>
        <SectionTable sections={confirmationSections} facts={facts} />
      </FieldsPage>
      <View style={styles.foot}>
        <Button
          type="ghost"
          title={t('checkOut:continueShopping')}
          onPress={leave}
          testIdButton="btnContinueShopping"
        />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, backgroundColor: colors.screenBackgroundColor },
  cards: { gap: 8, paddingBottom: 16 },
  foot: { padding: layout.screenPadding, borderTopWidth: 1, borderColor: colors.veryLightGray },
}));
