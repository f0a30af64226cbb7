import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { TickedList } from '@/components/text/TickedList';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { fetchCrestleBenefits } from './crestleBenefits';

/** Advantages of the membership; draws nothing until they are known. */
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
      <TickedList texts={benefits} />
      <Button title={t('myAccount:crestleJoin')} onPress={onJoinPress} testIdButton="btnJoinCrestle" />
    </View>
  );
}

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, gap: 12, marginHorizontal: layout.screenPadding },
  logo: { width: 84, height: 24 },
}));
