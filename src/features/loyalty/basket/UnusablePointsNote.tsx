import { PictureNote } from '@/components/text/PictureNote';
import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';
import { useMembership } from '../hooks/useMembership';

/** Explains that points can't pay for orders sent from another country. */
export function UnusablePointsNote() {
  const { t } = useTranslation();
  const { loyalty } = useMembership();
  if (!loyalty?.isLinkedToUser || !loyalty.pointsAvailable) return null;
  return (
    <PictureNote
      picture={Images.ovantiIcon}
      size={32}
      title={t('checkOut:crossBorderPoints')}
      message={t('checkOut:crossBorderPointsText')}
      testID="crossBorderPoints"
    />
  );
}
