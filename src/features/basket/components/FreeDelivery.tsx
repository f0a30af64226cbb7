import { View } from 'react-native';
import { ProgressBar } from '@/components/progress/ProgressBar';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { I18nService } from '@/i18n/I18nService';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { priceText } from '@/utils/priceText';
import { useFocusedSelector } from '../hooks/useFocusedSelector';

/** How far the basket is from free delivery. */
export function FreeDelivery() {
  const terms = useFocusedSelector(CartSelector.getFreeDelivery);
  if (!terms || !ConfigHelper.showRemainingAmountForFreeShipping()) return null;
  const { threshold, missing } = terms;
  const { congrats, freeHousehold, awayHousehold } = ConfigHelper.getFreeShippingBarValues();
  const isReached = missing === 0;
  const color = isReached ? theme.colors.green : theme.colors.jaguar;
  return (
    <View style={styles.card} testID="freeDelivery">
      <View style={styles.words}>
        <FontIcon name="delivery" size={24} color={color} testID="icoClickCollect" />
        <Text style={[styles.text, { color }]}>
          <Text textType="bold">{isReached ? congrats : priceText(missing)}</Text>
          {` ${isReached ? freeHousehold : awayHousehold}`}
        </Text>
      </View>
      {!isReached && (
        <ProgressBar
          steps={threshold}
          step={threshold - missing}
          isAr={I18nService.isRTL}
          containerBar={styles.track}
          innerbarStyle={styles.fill}
        />
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: {
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.white,
  },
  words: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
  track: { height: 6 },
  fill: { height: 6 },
}));
