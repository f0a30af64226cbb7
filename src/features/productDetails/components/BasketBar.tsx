import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { WasPrice } from '@/components/product/WasPrice';
import { ErrorText } from '@/components/text/ErrorText';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { MAX_SCALE_IN_FRAME } from '@/components/text/textDesign';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isolateText } from '@/i18n/isolateText';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

export interface BarAction {
  title: string;
  onPress: () => void;
  /** True while the press runs, or waits for data. */
  isBusy?: boolean;
  /** The reason for an unusual title. */
  reason?: string;
}

interface Props {
  price: number;
  wasPrice?: number;
  /** Replaces the price while the sizes' prices differ: "AED 249 - 399". */
  range?: string;
  action: BarAction;
  /** The chosen size, because its chip may be scrolled out of view. */
  size?: string;
  onSizePress: () => void;
}

/** Fixed at the bottom of the page: the price and the basket button. */
export function BasketBar({ price, wasPrice = 0, range = '', action, size, onSizePress }: Props) {
  const { t } = useTranslation();
  const { title, onPress, isBusy, reason } = action;
  const shownSize = `${isolateText(size ?? '')} ▾`;
  return (
    <View style={styles.bar} testID="basketBar">
      <ErrorText>{reason}</ErrorText>
      <View style={styles.row}>
        {(price > 0 || range !== '') && (
          <View style={styles.price}>
            <View style={styles.prices}>
              <Text
                type="large"
                textType="bold"
                maxFontSizeMultiplier={MAX_SCALE_IN_FRAME}
                style={styles.amount}
                testID="txtFooterPrice"
              >
                {range || priceText(price)}
              </Text>
              {price > 0 && wasPrice > price && <WasPrice price={wasPrice} testID="txtFooterWasPrice" />}
            </View>
            {ConfigHelper.isVatTerritoryEnabled() && (
              <Text type="smaller" style={styles.quiet} testID="txtInclusiveVAT">
                {t('checkOut:includingVAT')}
              </Text>
            )}
            {Boolean(size) && (
              <LinkText
                type="small"
                numberOfLines={1}
                onPress={onSizePress}
                aria-label={t('discovery:changeSize', { size })}
                style={styles.quiet}
                testID="txtFooterSize"
              >
                {shownSize}
              </LinkText>
            )}
          </View>
        )}
        <Button
          title={title}
          isBusy={isBusy}
          onPress={onPress}
          containerStyle={styles.button}
          testIdButton="btnAddToBasketButton"
          testIdTitle="ttlAddToBasketButton"
        />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  bar: {
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: layout.screenPadding,
    borderTopWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  price: { maxWidth: '46%' },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  // A long price range gets a second line.
  amount: { flexShrink: 1 },
  quiet: { color: colors.gray },
  button: { flex: 1, paddingHorizontal: 8 },
}));
