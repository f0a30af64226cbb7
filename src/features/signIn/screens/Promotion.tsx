import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { PictureNote } from '@/components/text/PictureNote';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { pointsValues } from '@/utils/pointsValues';
import type { AuthParams } from '../finishAuthJourney';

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
  if (params.loginOriginSource === 'GIFT_CARD') return null;
  if (ConfigHelper.isConceptVoltari() && !params.showCheckoutAsGuest) return null;
  if (isFromBasket && points <= 0) return null;
  return (
    <PictureNote
      picture={Images.ovantiIconNew}
      size={32}
      title={t('checkOut:ovantiPointDontMissOutTitle')}
      message={
        isFromBasket
          ? t('checkOut:ovantiSignInEarn', pointsValues(points))
          : t('myAccount:ovantiSignInPromotion')
      }
      style={styles.card}
      testID="authOvantiWidget"
    />
  );
}

const styles = createStyles(({ colors }) => ({
  card: { padding: 12, marginTop: 16, borderRadius: 8, backgroundColor: colors.whiteSmoke },
}));
