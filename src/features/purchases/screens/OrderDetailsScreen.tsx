import { useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { useOnReturnToApp } from '@/components/base/useOnReturnToApp';
import { anyTouchProps } from '@/components/modal/anyTouchProps';
import { ListSkeleton } from '@/components/state/ListSkeleton';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { SectionTable } from '@/components/wrappers/SectionTable';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { OrderSource } from '@/features/orders/models/OrderSource';
import { shipmentsOfOrder } from '@/features/orders/models/shipmentsOfOrder';
import { useOrdersChanged } from '@/features/orders/ordersChanged';
import { UNKNOWN_ORDER } from '@/features/orders/services/unknownOrder';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useParams } from '@/navigation/useAppNavigation';
import { FieldsPage } from '@/platform/AboveKeyboard';
import { createStyles } from '@/theme/createStyles';
import { useOrderHelp } from '../help/useOrderHelp';
import { orderSections } from '../orderSections';
import { openTracking } from '../tracking/openTracking';
import { useOrder } from '../useOrder';

export interface OrderDetailsParams {
  orderId?: string;
  /** The service that holds the order, where it isn't the shop's own back end. */
  source?: OrderSource;
  /** Address for tracking a parcel. */
  trackingUrl?: string;
}

/** An order with its state, parcels, address and cost. */
export function OrderDetailsScreen() {
  const { t } = useTranslation();
  const { orderId = '', source, trackingUrl = '' } = useParams<'orderDetails'>();
  const { order, error, reload } = useOrder(orderId, source);
  const facts = useMemo(() => order && { order, shipments: shipmentsOfOrder(order) }, [order]);
  // The order may have been delivered meanwhile, for example.
  useOnReturnToApp(reload);
  useEffect(() => {
    AnalyticsServiceHelper.trackScreenName({
      ga: `My Order: ${orderId}`,
      cs: `MyOrderDetailScreen: ${orderId}`,
    });
  }, [orderId]);
  useOrdersChanged((changedOrderId) => changedOrderId === orderId && reload());
  // Anybody can write a link: it opens only if a parcel of the order has this tracking address, and once.
  const isTrackingUrl = order?.consignments.some(({ trackingURL }) => trackingURL === trackingUrl) ?? false;
  const openedUrl = useRef('');
  useEffect(() => {
    if (!isTrackingUrl || openedUrl.current === trackingUrl) return;
    openedUrl.current = trackingUrl;
    openTracking(trackingUrl);
  }, [isTrackingUrl, trackingUrl]);

  const help = useOrderHelp({ orders: order ? [order] : [], isOrderPage: true });

  return (
    <View style={styles.screen} {...anyTouchProps(help.hideHint)}>
      <ToolbarPage title={t('myAccount:orderDetails')} renderRight={order && help.button} isGrey>
        <StateAwareComponent
          error={error === UNKNOWN_ORDER ? t('myAccount:orderUnknown') : error}
          onErrorPress={reload}
          loading={!facts}
          renderLoading={<ListSkeleton />}
          renderComponent={
            facts && (
              <FieldsPage contentContainerStyle={styles.cards} testID="orderDetails">
                <SectionTable sections={orderSections} facts={facts} />
              </FieldsPage>
            )
          }
        />
        {order && help.sheet}
      </ToolbarPage>
    </View>
  );
}

const styles = createStyles(() => ({
  screen: { flex: 1 },
  cards: { gap: 8, paddingBottom: 16 },
}));
