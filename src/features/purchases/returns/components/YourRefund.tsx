import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import type { Order } from '@/features/orders/models/Order';
import { refundLines } from '@/features/orders/returns/RefundData';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import { useRefundName } from '../useRefundName';

/** Refunded amounts of an order, by destination. */
export function YourRefund({ order: { refundData } }: { order: Order }) {
  const { t } = useTranslation();
  const nameOf = useRefundName();
  if (!refundData) return null;
  const takesPoints = refundData.totalLoyaltyReversalAmount > 0;
  return (
    <Card
      title={t('myAccount:yourRefund')}
      action={
        <Text type="medium" textType="bold">
          {priceText(refundData.totalRefundAmount)}
        </Text>
      }
      testID="refundContainer"
    >
      {refundLines(refundData).map(({ label, amount }) => (
        <View key={label} style={styles.row}>
          <Text type="small" isQuiet style={styles.name}>
            {nameOf(label)}
          </Text>
          <Text type="small" isQuiet>
            {priceText(amount)}
          </Text>
        </View>
      ))}
      {takesPoints && <Text type="small">{t('myAccount:ovantiBalanceInsufficientMessage')}</Text>}
    </Card>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
}));
