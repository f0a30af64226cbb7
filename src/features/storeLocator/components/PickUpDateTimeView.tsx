import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';
import { PickUpRow } from './PickUpRow';

/** The time for collecting large items. */
export function PickUpDateTimeView({ CNCSelectedSlot = '' }: { CNCSelectedSlot?: string }) {
  const { t } = useTranslation();
  return <PickUpRow icon={Images.distance} title={t('checkOut:pickupDateAndTime')} text={CNCSelectedSlot} />;
}
