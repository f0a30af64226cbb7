import { DeliveryDayNote } from '@/components/delivery/DeliveryDayNote';
import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';

/** Explains that the day for large items is agreed by phone. */
export function LaterDayNote({ isPickUp = false }: { isPickUp?: boolean }) {
  const { t } = useTranslation();
  return (
    <DeliveryDayNote
      layoutType="subTitle"
      titleMessage={t('checkOut:rescheduleTitleMessage')}
      message={t(isPickUp ? 'checkOut:scheduleYourPickupDesc' : 'checkOut:rescheduleDetailMessage')}
      icon={isPickUp ? Images.pickUpBy : undefined}
    />
  );
}
