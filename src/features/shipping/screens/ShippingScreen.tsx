import { CloseToolbar } from '@/components/toolbar/CloseToolbar';
import { useTranslation } from '@/i18n/useTranslation';
import { CheckoutStepFrame } from '../CheckoutStepFrame';
import { DeliveryStepLoader } from '../step/DeliveryStepLoader';

export function ShippingScreen() {
  const { t } = useTranslation();
  return (
    <CheckoutStepFrame title={t('screenTitle:checkout')} Toolbar={CloseToolbar}>
      <DeliveryStepLoader />
    </CheckoutStepFrame>
  );
}
