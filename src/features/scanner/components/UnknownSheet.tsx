import { TitledSheet } from '@/components/modal/TitledSheet';
import { Text } from '@/components/text/Text';
import { NoResultsContent } from '@/features/listing/components/NoResultsContent';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** Tells that no product has that code, and offers other ways to look for it. */
export function UnknownSheet({ isVisible, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <TitledSheet
      isVisible={isVisible}
      title={t('common:productNotFound')}
      onClose={onClose}
      testID="barcodeUnknown"
    >
      <Picture source={Images.productNotFound} resizeMode="contain" style={styles.picture} />
      <Text style={styles.middle}>{t('common:productNotFoundSubtext')}</Text>
      <Text type="small" isQuiet style={styles.middle}>
        {t('common:unableToFindProduct')}
      </Text>
      <NoResultsContent onLeave={onClose} />
    </TitledSheet>
  );
}

const styles = createStyles(() => ({
  picture: { alignSelf: 'center', width: 120, height: 120 },
  middle: { textAlign: 'center' },
}));
