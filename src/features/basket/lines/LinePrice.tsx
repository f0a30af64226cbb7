import { View } from 'react-native';
import { WasPrice } from '@/components/product/WasPrice';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

interface Props {
  price: number;
  wasPrice: number;
  /** The price is about to change. */
  isMuted?: boolean;
}

export function LinePrice({ price, wasPrice, isMuted = false }: Props) {
  const { t } = useTranslation();
  const isReduced = wasPrice > price;
  return (
    <View style={[styles.prices, isMuted && styles.muted]}>
      {isReduced && (
        <WasPrice price={wasPrice} testID="txtWasPrice">
          {priceText(wasPrice)}
        </WasPrice>
      )}
      <Text type="medium" textType="bold" style={isReduced && styles.reduced} testID="txtLinePrice">
        {price === 0 ? t('fodel:freeText') : priceText(price)}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  prices: { flexShrink: 1, alignItems: 'flex-end', marginStart: 'auto' },
  muted: { opacity: 0.4 },
  reduced: { color: colors.saleRed },
}));
