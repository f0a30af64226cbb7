import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { CartGateway } from '@/features/cart/services/CartGateway';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { useTranslation } from '@/i18n/useTranslation';
import { fetchAhead } from '@/navigation/screenCode';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { messageOf } from '@/store/request';
import { createStyles } from '@/theme/createStyles';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { DeliveryStepView } from '../broadleaf/DeliveryStepView';
import type { ShippingParams } from '../broadleaf/ShippingParams';
import { shippingEvents } from '../broadleaf/shippingEvents';
import { StepToolbar } from '../components/StepToolbar';
import { Entrance } from '../Entrance';

/** The first step of the checkout: how the order comes to the shopper. */
export function ShippingScreen() {
  const { t } = useTranslation();
  return (
    <Entrance title={t('screenTitle:checkout')} Toolbar={StepToolbar}>
      <DeliveryStep />
    </Entrance>
  );
}

function DeliveryStep() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const params = useParams<ShippingParams>();
  const hasCart = useSelector(CartSelector.getBlCart) !== null;
  const [error, setError] = useState('');

  const load = () => {
    setError('');
    CartGateway.open().catch((reason) => setError(messageOf(reason)));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    fetchAhead('PaymentScreen');
    shippingEvents.opened(params);
    if (!hasCart) load();
  }, []);
  useEffect(() => {
    if (hasCart) endPerformanceTracking(PagePerfBreakPoints.BASKET_TO_SHIPPING);
  }, [hasCart]);

  return (
    <View style={styles.screen} testID="savContainer">
      <StatusBarColor />
      <StepToolbar
        title={t('screenTitle:checkout')}
        onBackPress={() => {
          shippingEvents.left();
          navigation.goBack();
        }}
      />
      <View style={styles.content}>
        <StateAwareComponent
          error={hasCart ? '' : error}
          loading={!hasCart && !error}
          onErrorPress={load}
          renderComponent={hasCart && <DeliveryStepView />}
        />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, backgroundColor: colors.screenBackgroundColor },
}));
