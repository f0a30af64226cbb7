import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { leftToRight } from '@/utils/leftToRight';
import type { KnetPayment } from '../models/Order';

const STATES = {
  CAPTURED: 'checkOut:knetCaptured',
  'NOT CAPTURED': 'checkOut:knetNotCaptured',
} as const;

/** Numbers by which Kuwait's banks find an Apple Pay payment. */
export function KnetPaymentView({ applePayTrxnInfo }: { applePayTrxnInfo?: KnetPayment }) {
  const { t } = useTranslation();
  const { status, transactionContext: transaction } = applePayTrxnInfo ?? {};
  const state = STATES[status as keyof typeof STATES];
  const rows = [
    [t('common:knetPaymentId'), leftToRight(transaction?.knet_payment_id ?? '')],
    [t('common:knetReferenceId'), leftToRight(transaction?.knet_reference_id ?? '')],
    ...(state ? [[t('common:knetpaymentStatus'), t(state)]] : []),
  ];
  return (
    <Card testID="knetDetails">
      <View style={styles.tile}>
        {rows.map(([label, value]) => (
          <Text key={label} type="small" isQuiet>
            <Text type="small" textType="bold">{`${label} `}</Text>
            {value}
          </Text>
        ))}
      </View>
    </Card>
  );
}

const styles = createStyles(({ colors }) => ({
  tile: { gap: 4, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: colors.veryLightGray },
}));
