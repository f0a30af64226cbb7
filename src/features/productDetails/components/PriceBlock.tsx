import { View } from 'react-native';
import { WasPrice } from '@/components/product/WasPrice';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import { isSavingShown, savingOf } from '../facts/saving';

interface Props {
  price: number;
  wasPrice?: number;
  /** Replaces the price while the sizes' prices differ: "AED 249 - 399". */
  range?: string;
  testID?: string;
}

/** Price, earlier price and saving, which Broadleaf's pages only show in percent. */
export function PriceBlock({ price, wasPrice = 0, range, testID = 'txtProductPrice' }: Props) {
  const { t } = useTranslation();
  const { amount, percent } = savingOf(price, wasPrice);
  if (range) {
    return (
      <Text type="extraLarge" textType="bold" testID={testID}>
        {range}
      </Text>
    );
  }
  if (price <= 0) return null;
  return (
    <View style={styles.row}>
      <Text type="extraLarge" textType="bold" style={amount > 0 && styles.reduced} testID={testID}>
        {priceText(price)}
      </Text>
      {amount > 0 && <WasPrice type="medium" price={wasPrice} testID="txtProductWasPrice" />}
      {percent > 0 && isSavingShown() && (
        <View style={styles.off}>
          <Text type="small" textType="bold" style={styles.offText}>
            {t('discovery:percentOff', { discount: percent })}
          </Text>
        </View>
      )}
      {isHybris && amount > 0 && isSavingShown() && (
        <Text type="small" style={styles.saving} testID="txtSavedAmount">
          {t('discovery:saveAmount', { amount: priceText(amount) })}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  reduced: { color: colors.saleRed },
  off: { borderRadius: 4, paddingHorizontal: 6, paddingVertical: 2, backgroundColor: colors.roseWhite },
  offText: { color: colors.saleRed },
  saving: { color: colors.green },
}));
