import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import type { Order } from '../models/Order';
import { paymentsOf } from '../models/paymentsOf';

/** How an order was paid. */
export function Payments({ order }: { order: Order }) {
  const { t } = useTranslation();
  return (
    <Card title={t('myAccount:orderPayment')} testID="orderPayments">
      {paymentsOf(order).map(({ name, amount }) => (
        <View key={name} style={styles.row}>
          <Text style={styles.name}>{name}</Text>
          <Text>{priceText(amount)}</Text>
        </View>
      ))}
    </Card>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 12 },
  name: { flex: 1, color: colors.gray },
}));
