import { View } from 'react-native';
import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { DollarTotal } from '@/features/orders/components/DollarTotal';
import { createStyles } from '@/theme/createStyles';
import type { Checkout } from '../checkout/Checkout';

interface Props {
  checkout: Checkout;
  wayCode: string;
  isChanging: boolean;
  isUntitled?: boolean;
}

/** Amounts of the order, also in the currency that its provider charges. */
export const PaymentSummary = ({ checkout: { rows, total, totalInDollars }, wayCode, ...summary }: Props) => (
  <View style={styles.card}>
    <OrderSummary rows={rows} total={total} {...summary} />
    <DollarTotal amount={totalInDollars} wayCode={wayCode} style={styles.dollars} />
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  card: { backgroundColor: colors.white },
  dollars: { paddingHorizontal: layout.screenPadding, paddingBottom: layout.screenPadding },
}));
