/*
 * Lists what a return pays back, then the total, the date of the refund and, in a box of its own,
 * what the shop keeps. The amounts arrive as finished text in the view, so nothing is calculated
 * here.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import type { ReturnView } from '@/features/orders/returns/ReturnView';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { useRefundName } from '../useRefundName';

/** Refunded and kept amounts. */
export function RefundAmounts({ view }: { view: ReturnView }) {
  const { t } = useTranslation();
  // Labels of refunded amounts get their names from this hook, whereas those of kept amounts are
  // text keys that go straight to t.
  const nameOf = useRefundName();
  // The key joins name and amount, so two rows called "Fee" with "5" and "10" become "Fee5" and
  // "Fee10" and stay apart.
  const row = (name: string, amount: string, isTotal = false) => (
    <View key={name + amount} style={[styles.row, isTotal && styles.total]}>
      <Text textType={isTotal ? 'bold' : undefined} style={styles.name}>
        {name}
      </Text>
      <Text textType={isTotal ? 'bold' : undefined}>{amount}</Text>
    </View>
  );
  // An empty total or date means that it isn't known, and its row is left out. Comparing with ''
  // yields a boolean; the bare string would end up in the View, while React Native wants strings
  // inside a Text.
  return (
    <View style={styles.list} testID="refundBreakdown">
      {view.amounts.map(({ label, amount }) => row(nameOf(label), amount))}
      {view.total !== '' && row(t('orderReturnRefund:totalRefund'), view.total, true)}
      {view.refundedOn !== '' && (
        <Text type="small" isQuiet testID="txtRefundedOn">
          {t('orderReturnRefund:refundedOn', { date: view.refundedOn })}
        </Text>
      )}
      {view.keptAmounts.length > 0 && (
        <View style={styles.kept}>
          <Text type="small" textType="bold">
            {t('orderReturnRefund:nonRefundableAmount')}
          </Text>
          <Text type="small">{t('orderReturnRefund:nonRefundableAmountMessage')}</Text>
          {view.keptAmounts.map(({ label, amount }) => row(t(label), amount))}
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  list: { gap: 10 },
  row: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
  total: { paddingTop: 10, borderTopWidth: 1, borderColor: colors.veryLightGray },
  kept: { gap: 6, padding: 12, borderRadius: 8, backgroundColor: colors.snow },
}));
