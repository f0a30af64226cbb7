import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { fetchCrestleBenefits } from './crestleBenefits';

/** Why one buys the membership; nothing as long as nobody has said why. */
export function CrestleBenefits({ onJoinPress }: { onJoinPress: () => void }) {
  const { t } = useTranslation();
  const [benefits, setBenefits] = useState<string[]>();
  useEffect(() => {
    fetchCrestleBenefits().then(setBenefits, () => undefined);
  }, []);
  if (!benefits) return null;
  return (
    <View style={styles.card} testID="crestleBenefits">
      <Picture source={Images.crestleLogo} resizeMode="contain" style={styles.logo} />
      <Text role="heading" type="medium" textType="bold">
        {t('myAccount:crestleBenefitsTitle')}
      </Text>
      {benefits.map((benefit) => (
        <View key={benefit} style={styles.row}>
          <FontIcon name="check" size={18} color={theme.colors.emerald} />
          <Text style={styles.fill}>{benefit}</Text>
        </View>
      ))}
      <Button
        title={t('myAccount:crestleJoin')}
        viewClassName="checkout:ctaButton"
        onPress={onJoinPress}
        testIdButton="btnJoinCrestle"
      />
    </View>
  );
}

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, gap: 12, marginHorizontal: layout.screenPadding },
  logo: { width: 84, height: 24 },
  row: { flexDirection: 'row', gap: 10 },
  fill: { flex: 1 },
}));
