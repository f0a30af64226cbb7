/*
 * Shows a card that promotes the loyalty programme, with a text that depends on widgetOrigin. From
 * the checkout it names the points for the basket; on the sign-in page it is a general promotion
 * without a number.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { pointsValues } from '@/utils/pointsValues';

interface Props {
  widgetOrigin: 'checkoutSignIn' | 'signIn';
  /** Points for the basket. */
  ovantiPoints?: number;
}

/** Advantages of the loyalty programme for members. Hidden when the basket earns nothing. */
export function AuthOvantiWidget({ widgetOrigin, ovantiPoints = 0 }: Props) {
  const { t } = useTranslation();
  const isFromBasket = widgetOrigin === 'checkoutSignIn';
  // Only the checkout variant depends on the points: with 0, or with none passed, it renders
  // nothing, while the signIn variant shows its card regardless.
  if (isFromBasket && ovantiPoints <= 0) return null;
  return (
    <View style={styles.card} testID="authOvantiWidget">
      <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.coin} />
      <View style={styles.words}>
        <Text textType="bold">{t('checkOut:ovantiPointDontMissOutTitle')}</Text>
        <Text type="small" style={styles.quiet}>
          {isFromBasket
            ? t('checkOut:ovantiSignInEarn', pointsValues(ovantiPoints))
            : t('myAccount:ovantiSignInPromotion')}
        </Text>
      </View>
    </View>
  );
}

/**
 * The flex of 1 on words gives the texts the width left beside the picture, so long ones wrap
 * inside the card.
 */
const styles = createStyles(({ colors }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    marginTop: 16,
    borderRadius: 8,
    backgroundColor: colors.whiteSmoke,
  },
  coin: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
  quiet: { color: colors.gray },
}));
