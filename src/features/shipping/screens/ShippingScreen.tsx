import { CloseToolbar } from '@/components/toolbar/CloseToolbar';
import { useTranslation } from '@/i18n/useTranslation';
import { Entrance } from '../Entrance';
import { DeliveryStepLoader } from '../step/DeliveryStepLoader';

export function ShippingScreen() {
  const { t } = useTranslation();
  return (
    <Entrance title={t('screenTitle:checkout')} Toolbar={CloseToolbar}>
      <DeliveryStepLoader />
    </Entrance>
  );
}
