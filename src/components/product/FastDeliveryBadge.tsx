import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import type { SearchBadge } from '@/models/Badge';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Marks a product with fast delivery. The tile's buttons are on the other side. */
export function FastDeliveryBadge({ otherBadges }: { otherBadges: SearchBadge[] }) {
  const isCornerTaken = otherBadges.some(
    ({ position, visibility }) => visibility && String(position) === '3',
  );
  const { t } = useTranslation();
  const { fasterTagBadge, fasterTagBadgeAR } = Images;
  return (
    <Picture
      source={I18nService.isRTL ? fasterTagBadgeAR : fasterTagBadge}
      resizeMode="contain"
      aria-label={t('discovery:fastDelivery')}
      testID="fastDelivery"
      style={[styles.badge, isCornerTaken && styles.raised]}
    />
  );
}

const styles = createStyles(() => ({
  badge: { position: 'absolute', bottom: 12, start: 8, width: 64, height: 18 },
  raised: { bottom: 40 },
}));
