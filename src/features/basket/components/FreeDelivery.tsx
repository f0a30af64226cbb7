/*
 * Combines the words about free delivery with a progress bar, both fed by the same terms from the
 * store. Nothing is shown without terms or when the configuration turns the hint off.
 */
import { View } from 'react-native';
import { ProgressBar } from '@/components/progress/ProgressBar';
import { ConfigHelper } from '@/config/ConfigHelper';
import { FreeDeliveryWords } from '@/features/cart/components/FreeDeliveryWords';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { I18nService } from '@/i18n/I18nService';
import { createStyles } from '@/theme/createStyles';
import { useFocusedSelector } from '../hooks/useFocusedSelector';

/** How far the basket is from free delivery. */
export function FreeDelivery() {
  const terms = useFocusedSelector(CartSelector.getFreeDelivery);
  if (!terms || !ConfigHelper.showRemainingAmountForFreeShipping()) return null;
  // With a threshold of 200 and 50 missing, the bar stands at 150 of 200. Once missing is 0 the
  // bar goes and only the words stay.
  const { threshold, missing } = terms;
  return (
    <View style={styles.card} testID="freeDelivery">
      <FreeDeliveryWords missing={missing} />
      {missing > 0 && (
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

/**
 * The track and its filling need the same height, or the filling would not cover the track.
 */
const styles = createStyles(({ colors, layout }) => ({
  card: {
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.white,
  },
  track: { height: 6 },
  fill: { height: 6 },
}));
