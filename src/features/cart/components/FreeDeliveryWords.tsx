import { View } from 'react-native';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { priceText } from '@/utils/priceText';

interface Props {
  /** What the basket lacks of free delivery. */
  missing: number;
  isFurniture?: boolean;
}

/** "AED 32 away from free delivery", or that it is reached. */
export function FreeDeliveryWords({ missing, isFurniture = false }: Props) {
  const words = ConfigHelper.getFreeShippingBarValues();
  const free = isFurniture ? words.freeFurniture : words.freeHousehold;
  const away = isFurniture ? words.awayFurniture : words.awayHousehold;
  const isReached = missing === 0;
  const color = isReached ? theme.colors.green : theme.colors.jaguar;
  return (
    <View style={styles.words}>
      <FontIcon name="delivery" size={24} color={color} testID="icoClickCollect" />
      <Text style={[styles.text, { color }]}>
        <Text textType="bold">{isReached ? words.congrats : priceText(missing)}</Text>
        {` ${isReached ? free : away}`}
      </Text>
    </View>
  );
}

const styles = createStyles(() => ({
  words: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
}));
