import { useCallback, useEffect, useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { SectionTable } from '@/components/wrappers/SectionTable';
import { shipmentsOfOrder } from '@/features/orders/models/shipmentsOfOrder';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { orderSections } from '../orderSections';

/** One order: how it stands, what comes when and where to, and what it came to. */
export function OrderDetailsScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { orderId = '' } = useParams<{ orderId: string }>();
  const data = useSelector(OrderSelector.orderDetailsData);
  const error = useSelector(OrderSelector.orderDetailsErrorMessage);
  // Until the answer is there, the store may still hold the order that was looked at before.
  const order = data?.code === orderId ? data : null;
  const shipments = useMemo(() => (order ? shipmentsOfOrder(order) : []), [order]);
  const load = useCallback(() => {
    dispatch(OrderActions.getOrderDetails({ orderId }));
  }, [dispatch, orderId]);
  useEffect(load, [load]);

  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar title={t('myAccount:orderDetails')} />
      <StateAwareComponent
        error={order ? '' : error}
        onErrorPress={load}
        loading={!order}
        renderComponent={
          order && (
            <ScrollView contentContainerStyle={styles.cards} testID="orderDetails">
              <SectionTable sections={orderSections} facts={{ order, shipments }} />
            </ScrollView>
          )
        }
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.screenBackgroundColor },
  cards: { gap: 8, paddingBottom: 16 },
}));
