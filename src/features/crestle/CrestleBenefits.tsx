import { View } from 'react-native';
import { Button, type ButtonProps } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { TickedList } from '@/components/text/TickedList';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  benefits: readonly string[];
  join: Pick<ButtonProps, 'isBusy' | 'onPress'>;
}

/** Advantages of the membership, and the button to join. */
export function CrestleBenefits({ benefits, join }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.card} testID="crestleBenefits">
      <Picture source={Images.crestleLogo} resizeMode="contain" style={styles.logo} />
      <Text role="heading" type="medium" textType="bold">
        {t('myAccount:crestleBenefitsTitle')}
      </Text>
      <TickedList texts={benefits} />
      <Button title={t('myAccount:crestleJoin')} {...join} testIdButton="btnJoinCrestle" />
    </View>
  );
}

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, gap: 12, marginHorizontal: layout.screenPadding },
  logo: { width: 84, height: 24 },
}));
