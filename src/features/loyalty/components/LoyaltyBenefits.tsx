import { View } from 'react-native';
import { PictureNote } from '@/components/text/PictureNote';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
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
        <PictureNote
          key={icon}
          picture={Images[icon]}
          title={t(title)}
          message={t(text)}
          style={styles.benefit}
        />
      ))}
    </View>
  );
}

const styles = createStyles(({ card }) => ({
  card: { ...card, gap: 16 },
  benefit: { alignItems: 'flex-start' },
}));
