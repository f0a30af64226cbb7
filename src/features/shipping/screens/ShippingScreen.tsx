import { CloseToolbar } from '@/components/toolbar/CloseToolbar';
import { useTranslation } from '@/i18n/useTranslation';
import { CheckoutStepGate } from '../CheckoutStepGate';
import { DeliveryStepWithCart } from '../step/DeliveryStepWithCart';

export function ShippingScreen() {
  const { t } = useTranslation();
  return (
    <CheckoutStepGate title={t('screenTitle:checkout')} Toolbar={CloseToolbar}>
      <DeliveryStepWithCart />
    </CheckoutStepGate>
  );
}
