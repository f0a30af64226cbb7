import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { useTranslation } from '@/i18n/useTranslation';
import { fetchAhead } from '@/navigation/screenCode';
import { useParams } from '@/navigation/useAppNavigation';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { useStepFrame } from '../CheckoutStepGate';
import { listOfferedModes } from '../hybris/createInitialChoice';
import { useBasketOrStartPurchase } from '../hybris/useBasketOrStartPurchase';
import { DeliveryStepView } from './DeliveryStepView';
import { shippingEvents } from './shippingEvents';

export function DeliveryStepWithCart() {
  const { t } = useTranslation();
  const params = useParams<'shipping'>();
  const { isFromBasket = false } = params;
  const { details, isLoading, error, load } = useBasketOrStartPurchase(params);

  const { dispatch, getState } = useStore<RootState>();
  const openingData = useRef({ params, details });
  useEffect(() => {
    fetchAhead('PaymentScreen');
    shippingEvents.trackOpened(openingData.current.params, openingData.current.details?.cart);
    const value = AreaSelectionSelector.getAreaName(getState());
    const customVariables = value ? [{ variable: 'Area Name', value }] : [];
    dispatch(ExperimentActions.getExperienceForShippingPage({ customVariables }));
  }, [dispatch, getState]);
  const isShown = details !== null;
  useEffect(() => {
    if (isShown) endPerformanceTracking(PagePerfBreakPoints.BASKET_TO_SHIPPING);
  }, [isShown]);

  const hasChoice = details !== null && listOfferedModes(details).length > 1;
  const basketTitle = t(hasChoice ? 'screenTitle:checkout' : 'screenTitle:deliverTo');
  useStepFrame({ title: isFromBasket ? basketTitle : t('screenTitle:buyNow') });
  return (
    <StateAwareComponent
      error={details ? '' : error}
      loading={!details && isLoading}
      onErrorPress={load}
      renderComponent={details && <DeliveryStepView details={details} isReading={isLoading} reload={load} />}
    />
  );
}
