import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Reasons to trust the shop. */
export function BuyWithConfidenceSection() {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <Picture source={Images.authorizeIcon} resizeMode="contain" style={styles.icon} />
      <View style={styles.words}>
        <Text textType="bold" style={styles.heading}>
          {t('common:buyWithConfidence')}
        </Text>
        <Text type="small" isQuiet>
          {t('common:buyWithConfidencesummary')}
        </Text>
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.saltPan,
  },
  icon: { width: 24, height: 24 },
  words: { flex: 1, gap: 2 },
  heading: { color: colors.green },
}));
