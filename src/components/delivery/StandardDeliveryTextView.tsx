import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Text } from '../text/Text';
import { DeliveredByTextView } from './DeliveredByTextView';

interface Props {
  deliveryEstimateMessage?: string;
  shouldShowSubHeader?: boolean;
  isHDSelected?: boolean;
}

/** What comes by courier, and when. */
export function StandardDeliveryTextView({
  deliveryEstimateMessage = '',
  shouldShowSubHeader = false,
  isHDSelected = true,
}: Props) {
  const { t } = useTranslation();
  if (!deliveryEstimateMessage) return null;
  return (
    <View style={styles.block}>
      <Text textType="bold">{t('checkOut:standardDelivery')}</Text>
      {shouldShowSubHeader && (
        <Text type="small" style={styles.quiet}>
          {t('checkOut:nonGdmsDeliveryText')}
        </Text>
      )}
      <DeliveredByTextView deliveryDate={deliveryEstimateMessage} isHDSelected={isHDSelected} />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({ block: { gap: 4 }, quiet: { color: colors.gray } }));
