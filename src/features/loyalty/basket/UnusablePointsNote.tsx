import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { useMembership } from '../hooks/useMembership';

/** Explains that points can't pay for orders sent from another country. */
export function UnusablePointsNote() {
  const { t } = useTranslation();
  const { loyalty } = useMembership();
  if (!loyalty?.isLinkedToUser || loyalty.pointsAvailable <= 0) return null;
  return (
    <View style={styles.row} testID="crossBorderPoints">
      <Picture source={Images.ovantiIcon} resizeMode="contain" style={styles.icon} />
      <View style={styles.words}>
        <Text textType="medium">{t('checkOut:crossBorderPoints')}</Text>
        <Text type="small" isQuiet>
          {t('checkOut:crossBorderPointsText')}
        </Text>
      </View>
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  icon: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
}));
