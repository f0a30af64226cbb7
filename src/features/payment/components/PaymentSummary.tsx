import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { wayCodes } from '@/features/orders/waysToPay';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { Checkout } from '../checkout/Checkout';

interface Props {
  checkout: Checkout;
  wayCode: string;
  isChanging: boolean;
  isUntitled?: boolean;
}

/** Amounts of the order, also in the currency that its provider charges. */
export function PaymentSummary({ checkout: { rows, total, totalInDollars }, wayCode, ...summary }: Props) {
  const { t } = useTranslation();
  const isInDollars =
    wayCode === wayCodes.PAYPAL && totalInDollars > 0 && ConfigHelper.getCountryCode() !== 'in';
  return (
    <View style={styles.card}>
      <OrderSummary rows={rows} total={total} {...summary} />
      {isInDollars && (
        <View style={styles.dollars} testID="totalInDollars">
          <Text style={styles.words}>
            {t('checkOut:totalInUSD')}
            <Text type="small" isQuiet>{` (${t('checkOut:totalInUSDMsg')})`}</Text>
          </Text>
          <Text textType="bold">{`\u2066$${totalInDollars.toFixed(2)}\u2069`}</Text>
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: { backgroundColor: colors.white },
  dollars: {
    flexDirection: 'row',
    gap: 16,
    paddingHorizontal: layout.screenPadding,
    paddingBottom: layout.screenPadding,
  },
  words: { flex: 1 },
}));
