import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { LoginOriginSource } from '@/features/session/AuthConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { pointsValues } from '@/utils/pointsValues';
import type { AuthParams } from './useAuthJourney';

interface Props {
  isFromBasket: boolean;
  params: AuthParams;
}

/**
 * The loyalty programme's offer beside the forms. Left out for gift cards and baskets that earn nothing, and in the shop
 * that doesn't take part.
 */
export function Promotion({ isFromBasket, params }: Props) {
  const { t } = useTranslation();
  const points = useSelector((state: RootState) => CartSelector.getCart(state))?.totalLoyaltyPoints ?? 0;
  if (params.loginOriginSource === LoginOriginSource.GIFT_CARD) return null;
  if (ConfigHelper.isConceptVoltari() && !params.showCheckoutAsGuest) return null;
  if (isFromBasket && points <= 0) return null;
  return (
    <View style={styles.card} testID="authOvantiWidget">
      <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.coin} />
      <View style={styles.words}>
        <Text textType="bold">{t('checkOut:ovantiPointDontMissOutTitle')}</Text>
        <Text type="small" style={styles.quiet}>
          {isFromBasket
            ? t('checkOut:ovantiSignInEarn', pointsValues(points))
            : t('myAccount:ovantiSignInPromotion')}
        </Text>
      </View>
    </View>
  );
}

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
