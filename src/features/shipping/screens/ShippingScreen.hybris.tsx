import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { useTranslation } from '@/i18n/useTranslation';
import { fetchAhead } from '@/navigation/screenCode';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { StepToolbar } from '../components/StepToolbar';
import { Entrance } from '../Entrance';
import { DeliveryStepView } from '../hybris/DeliveryStepView';
import { modesOf } from '../hybris/initialChoice';
import { shippingEvents } from '../hybris/shippingEvents';
import { useDetails } from '../hybris/useDetails';
import type { ShippingParams } from '../models/ShippingParams';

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
  const { isFromBasket = false } = params;
  const { details, isLoading, error, load } = useDetails(params);

  const { dispatch, getState } = useStore<RootState>();
  const opening = useRef({ params, details });
  useEffect(() => {
    fetchAhead('PaymentScreen');
    shippingEvents.opened(opening.current.params, opening.current.details?.cart);
    const value = AreaSelectionSelector.getAreaName(getState());
    const customVariables = value ? [{ variable: 'Area Name', value }] : [];
    dispatch(RecommendationActions.getExperienceForShippingPage({ customVariables }));
  }, [dispatch, getState]);
  const isShown = details !== null;
  useEffect(() => {
    if (isShown) endPerformanceTracking(PagePerfBreakPoints.BASKET_TO_SHIPPING);
  }, [isShown]);

  const hasChoice = details !== null && modesOf(details).length > 1;
  const basketTitle = t(hasChoice ? 'screenTitle:checkout' : 'screenTitle:deliverTo');
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <StepToolbar
        title={isFromBasket ? basketTitle : t('screenTitle:buyNow')}
        onBackPress={navigation.goBack}
      />
      <View style={styles.content}>
        <StateAwareComponent
          error={details ? '' : error}
          loading={!details && isLoading}
          onErrorPress={load}
          renderComponent={
            details && <DeliveryStepView details={details} isReading={isLoading} reload={load} />
          }
        />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, backgroundColor: colors.screenBackgroundColor },
}));
