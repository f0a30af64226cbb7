import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { Thumbnails } from '@/features/orders/components/Thumbnails';
import type { Order } from '@/features/orders/models/Order';
import { paidText } from '@/features/orders/models/paymentsOf';
import { createStyles } from '@/theme/createStyles';
import { OrderHead } from './OrderHead';

interface Props {
  order: Order;
  onPress: (order: Order) => void;
}

/** An order in the history with its articles, cost and state. */
export const OrderCard = ({ order, onPress }: Props) => (
  <Touchable onPress={() => onPress(order)} style={styles.card} testID={`order_${order.code}`}>
    <OrderHead order={order} />
    <View style={styles.row}>
      <Thumbnails
        pictures={flattenEntries(order.entries).map(({ thumbnailImage }) => thumbnailImage)}
        limit={4}
      />
      <Text textType="bold" style={styles.total}>
        {paidText(order)}
      </Text>
    </View>
  </Touchable>
);

const styles = createStyles(({ colors, layout }) => ({
  card: { gap: 14, marginBottom: 8, padding: layout.screenPadding, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  total: { flex: 1, textAlign: 'right' },
}));
