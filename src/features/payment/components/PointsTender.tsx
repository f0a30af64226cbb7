import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import type { Cart } from '@/features/cart/models/Cart';
import { paymentPicture } from '@/features/orders/waysToPay';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { Points } from '../checkout/Checkout';
import { PointsSheet } from './PointsSheet';
import { pointsText } from './pointsText';
import { TenderRow } from './TenderRow';

interface Props {
  points: Points;
  cart: Cart;
  isChanging: boolean;
  pay: (points: number) => void;
}

/** Lets points pay: all that can, or as many as the shopper chooses. */
export function PointsTender({ points, cart, isChanging, pay }: Props) {
  const { t } = useTranslation();
  const [isChoosing, setChoosing] = useState(false);
  const { maximum, used } = points;
  return (
    <View>
      <TenderRow
        icon={paymentPicture('ovanti')}
        title={t('checkOut:usePoints')}
        offer={pointsText(points, maximum)}
        used={used}
        cart={cart}
        isChanging={isChanging}
        onToggle={(isOn) => pay(isOn ? maximum : 0)}
        testID="tglPoints"
      />
      {maximum > 0 && (used > 0 || cart.totalPrice.value > 0) && (
        <Button
          type="link"
          title={t('checkOut:choosePoints')}
          disabled={isChanging}
          onPress={() => setChoosing(true)}
          containerStyle={styles.choose}
          testIdButton="btnChoosePoints"
        />
      )}
      {isChoosing && (
        <PointsSheet
          points={points}
          onClose={() => setChoosing(false)}
          onApply={(chosen) => {
            setChoosing(false);
            pay(chosen);
          }}
        />
      )}
    </View>
  );
}

const styles = createStyles(() => ({ choose: { alignSelf: 'flex-start', marginStart: 44 } }));
