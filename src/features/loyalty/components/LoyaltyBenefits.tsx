import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { type ImageName, Images } from '@/theme/images/Images';

const ROWS: [icon: ImageName, title: TextKey, text: TextKey][] = [
  ['iconPointsOnPurchase', 'myAccount:loyaltyBenefitsTitle1', 'myAccount:loyaltyBenefitsSubTitle1'],
  ['iconExclusiveOffer', 'myAccount:loyaltyBenefitsTitle2', 'myAccount:loyaltyBenefitsSubTitle2'],
  ['iconDelivery', 'myAccount:loyaltyBenefitsTitle3', 'myAccount:loyaltyBenefitsSubTitle3'],
];

/** Why one joins. */
export function LoyaltyBenefits() {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <Text role="heading" type="medium" textType="bold">
        {t('myAccount:whySignUpOvanti')}
      </Text>
      {ROWS.map(([icon, title, text]) => (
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

const styles = createStyles(({ colors }) => ({
  card: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: colors.white },
  row: { flexDirection: 'row', gap: 12 },
  icon: { width: 24, height: 24 },
  words: { flex: 1, gap: 2 },
  quiet: { color: colors.gray },
}));
