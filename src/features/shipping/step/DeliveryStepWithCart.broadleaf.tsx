import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { CartService } from '@/features/cart/services/CartService';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { fetchAhead } from '@/navigation/screenCode';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { messageOf } from '@/store/request';
import { useRequest } from '@/store/useRequest';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { useStepFrame } from '../CheckoutStepGate';
import { DeliveryStepView } from './DeliveryStepView';
import { shippingEvents } from './shippingEvents';

export function DeliveryStepWithCart() {
  const navigation = useAppNavigation();
  const params = useParams<'shipping'>();
  const hasCart = useSelector(CartSelector.getBlCart) !== null;
  const { error, reload } = useRequest(() => CartService.mergeOrOpen());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    fetchAhead('PaymentScreen');
    shippingEvents.trackOpened(params);
    if (!hasCart) reload();
  }, []);
  useEffect(() => {
    if (hasCart) endPerformanceTracking(PagePerfBreakPoints.BASKET_TO_SHIPPING);
  }, [hasCart]);

  useStepFrame({
    onBackPress: () => {
      shippingEvents.trackBackPressed();
      navigation.goBack();
    },
  });

  return (
    <View style={styles.whole} testID="savContainer">
      <StateAwareComponent
        error={hasCart || !error ? '' : messageOf(error)}
        loading={!hasCart}
        onErrorPress={reload}
        renderComponent={hasCart && <DeliveryStepView />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
