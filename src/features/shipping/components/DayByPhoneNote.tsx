import { NoteCard } from '@/components/notice/NoteCard';
import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';

/** Explains that the day for large items is agreed by phone. */
export function DayByPhoneNote({ isPickUp = false }: { isPickUp?: boolean }) {
  const { t } = useTranslation();
  return (
    <NoteCard
      isAboutDay
      title={t('checkOut:rescheduleTitleMessage')}
      isBelow
      message={t(isPickUp ? 'checkOut:scheduleYourPickupDesc' : 'checkOut:rescheduleDetailMessage')}
      picture={isPickUp ? Images.pickUpBy : Images.rescheduleTruck}
    />
  );
}
