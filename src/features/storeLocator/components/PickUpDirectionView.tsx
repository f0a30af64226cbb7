import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';
import { PickUpRow } from './PickUpRow';

/** Directions to the counter for large items. */
export function PickUpDirectionView({ pickUpDeskLocation }: { pickUpDeskLocation: string }) {
  const { t } = useTranslation();
  return (
    <PickUpRow icon={Images.direction} title={t('checkOut:pickUpDirection')} text={pickUpDeskLocation} />
  );
}
