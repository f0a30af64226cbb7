/*
 * Stacks the price of a line under its former price, which appears only when it was higher. The
 * component compares and formats the amounts it is given and does no price arithmetic.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { displayAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';

interface Props {
  price: number;
  wasPrice: number;
  /** Another one is on its way. */
  isMuted?: boolean;
}

/** What a line comes to, and what it did before reductions and offers. */
export function LinePrice({ price, wasPrice, isMuted = false }: Props) {
  const { t } = useTranslation();
  // Strictly greater, so equal amounts show a single price in the normal colour. With 100 before
  // and 60 now, 100 is struck through above a red 60; with 0 now, the free text takes the place of
  // the amount, also in red.
  const isReduced = wasPrice > price;
  return (
    <View style={[styles.prices, isMuted && styles.muted]}>
      {isReduced && (
        <Text
          type="small"
          style={styles.was}
          aria-label={t('discovery:wasPrice', { price: displayAmount(wasPrice) })}
          testID="txtWasPrice"
        >
          {priceText(wasPrice)}
        </Text>
      )}
      <Text type="medium" textType="bold" style={isReduced && styles.reduced} testID="txtLinePrice">
        {price === 0 ? t('fodel:freeText') : priceText(price)}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  prices: { flexShrink: 1, alignItems: 'flex-end' },
  muted: { opacity: 0.4 },
  was: { color: colors.gray, textDecorationLine: 'line-through' },
  reduced: { color: colors.saleRed },
}));
