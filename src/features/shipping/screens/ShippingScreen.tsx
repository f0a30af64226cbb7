import { CloseToolbar } from '@/components/toolbar/CloseToolbar';
import { useTranslation } from '@/i18n/useTranslation';
import { CheckoutStepGate } from '../CheckoutStepGate';
import { DeliveryStepCartOpener } from '../step/DeliveryStepCartOpener';

export function ShippingScreen() {
  const { t } = useTranslation();
  return (
    <CheckoutStepGate title={t('screenTitle:checkout')} Toolbar={CloseToolbar}>
      <DeliveryStepCartOpener />
    </CheckoutStepGate>
  );
}
