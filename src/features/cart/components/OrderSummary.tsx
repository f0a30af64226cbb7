import { View } from 'react-native';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { priceText } from '@/utils/priceText';
import type { OrderSubTotalSummary } from '../models/OrderSubTotalSummary';
import { formatRowAmount } from './formatRowAmount';

interface Props {
  rows: readonly OrderSubTotalSummary[];
  total: number;
  /** True while new amounts are loading. */
  isChanging: boolean;
  isUntitled?: boolean;
  onDeliveryInfoPress?: () => void;
}

/** The cart's amounts row by row, as the back end calculated them. */
export function OrderSummary({ rows, total, isChanging, isUntitled = false, onDeliveryInfoPress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.card} aria-busy={isChanging} testID="orderSummary">
      {!isUntitled && (
        <Text role="heading" type="medium" textType="bold">
          {t('myAccount:orderSummary')}
        </Text>
      )}
      <View style={[styles.rows, isChanging && styles.changing]}>
        {rows.map((row, at) => (
          <View key={`${row.title}/${at}`} style={styles.row}>
            <View style={styles.title}>
              <View style={styles.named}>
                <Text style={[styles.name, styles.quiet]} testID="txtTitle">
                  {row.title}
                </Text>
                {row.isDelivery && onDeliveryInfoPress && (
                  <FontIcon
                    name="Info-circle"
                    size={16}
                    color={theme.colors.gray}
                    onPress={onDeliveryInfoPress}
                    aria-label={t('checkOut:shippingCharges')}
                    testID="btnDeliveryCharges"
                  />
                )}
              </View>
              {Boolean(row.description) && (
                <Text type="small" style={styles.quiet}>
                  {row.description}
                </Text>
              )}
            </View>
            <Text style={Number(row.amount) <= 0 && styles.good} testID="txtValue">
              {formatRowAmount(row)}
            </Text>
          </View>
        ))}
        <View style={[styles.row, styles.total]}>
          <Text type="medium" textType="bold">
            {t('checkOut:total')}
          </Text>
          <Text type="medium" textType="bold" testID="txtTotal">
            {priceText(total)}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: { gap: 12, padding: layout.screenPadding, backgroundColor: colors.white },
  rows: { gap: 10 },
  changing: { opacity: 0.4 },
  row: { flexDirection: 'row', gap: 16 },
  title: { flex: 1 },
  named: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  quiet: { color: colors.gray },
  good: { color: colors.green },
  total: {
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginTop: 2,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: colors.veryLightGray,
  },
}));
