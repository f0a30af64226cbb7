import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import type { Order } from '../models/Order';
import { paymentsOf } from '../models/paymentsOf';
import { paymentPicture } from '../waysToPay';
import { DollarTotal } from './DollarTotal';

export function Payments({ order }: { order: Order }) {
  const { t } = useTranslation();
  return (
    <Card title={t('myAccount:paymentDetails')} testIdTitle="txtPaymentDetails" testID="orderPayments">
      {paymentsOf(order).map(({ name, amount, picture }, at) => (
        <View key={`${at}${name}`} style={styles.row}>
          <Picture source={paymentPicture(picture)} resizeMode="contain" style={styles.sign} />
          <Text style={styles.name}>{name}</Text>
          {amount !== undefined && <Text>{priceText(amount)}</Text>}
        </View>
      ))}
      <DollarTotal amount={order.totalPriceInUSD.value} wayCode={order.paymentMode?.code} />
    </Card>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sign: { width: 32, height: 20 },
  name: { flex: 1, color: colors.gray },
}));
