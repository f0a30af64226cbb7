import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { benefits } from '../benefits';

/** List of the programme's benefits. */
export function LoyaltyBenefits() {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <Text role="heading" type="medium" textType="bold">
        {t('myAccount:whySignUpOvanti')}
      </Text>
      {benefits().map(({ icon, title, text }) => (
        <View key={icon} style={styles.row}>
          <Picture source={Images[icon]} resizeMode="contain" style={styles.icon} />
          <View style={styles.words}>
            <Text textType="bold">{t(title)}</Text>
            <Text type="small" style={styles.quiet}>
              {t(text)}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(({ card, colors }) => ({
  card: { ...card, gap: 16 },
  row: { flexDirection: 'row', gap: 12 },
  icon: { width: 24, height: 24 },
  words: { flex: 1, gap: 2 },
  quiet: { color: colors.gray },
}));
