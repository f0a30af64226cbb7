import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { RadioButton } from '@/components/form/RadioButton';
import { Text } from '@/components/text/Text';
import { courierTitle } from '@/features/cart/models/deliveryRows';
import { useTranslation } from '@/i18n/useTranslation';
import type { Price } from '@/models/Price';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

interface Props {
  /** Delivery date at the usual speed. */
  estimate: string;
  sameDayCost: Price;
  isSameDay: boolean;
  onChange: (isSameDay: boolean) => void;
}

/** Standard delivery, or same-day delivery at an extra price. */
export function SpeedChoice({ estimate, sameDayCost, isSameDay, onChange }: Props) {
  const { t } = useTranslation();
  const rows = [
    { speed: false, title: t('checkOut:standardDelivery'), message: estimate, price: '' },
    {
      speed: true,
      title: courierTitle(true),
      message: t('checkOut:sameDayMessage'),
      price: `+ ${priceText(sameDayCost.value)}`,
    },
  ];
  return (
    <View role="radiogroup" aria-label={t('checkOut:chooseSpeed')}>
      {rows.map(({ speed, title, message, price }) => (
        <Touchable
          key={title}
          role="radio"
          aria-checked={speed === isSameDay}
          onPress={() => onChange(speed)}
          style={styles.row}
          testID={speed ? 'speed-sameDay' : 'speed-standard'}
        >
          <RadioButton selected={speed === isSameDay} />
          <View style={styles.words}>
            <Text>{title}</Text>
            {message !== '' && (
              <Text type="small" isQuiet>
                {message}
              </Text>
            )}
          </View>
          <Text textType="bold">{price}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  words: { flex: 1, gap: 2 },
}));
