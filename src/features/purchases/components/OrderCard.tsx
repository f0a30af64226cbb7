import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { Thumbnails } from '@/features/orders/components/Thumbnails';
import type { Order } from '@/features/orders/models/Order';
import { paidText } from '@/features/orders/models/paymentsOf';
import { hasArrived, partsOf } from '@/features/orders/models/statusGroups';
import { createStyles } from '@/theme/createStyles';
import { RateListedProducts } from '../rating/RateListedProducts';
import { OrderHead } from './OrderHead';

interface Props {
  order: Order;
  onPress: (order: Order) => void;
  onRateProducts: (orderCode: string, entries: CartLine[]) => Promise<void>;
}

/** An order in the history with its articles, cost and state. */
export const OrderCard = ({ order, onPress, onRateProducts }: Props) => (
  <View style={styles.card}>
    <Touchable onPress={() => onPress(order)} style={styles.order} testID={`order_${order.code}`}>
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
    <RateListedProducts
      orderCode={order.code}
      entries={partsOf(order)
        .filter(hasArrived)
        .flatMap(({ entries }) => entries)}
      onRateProducts={onRateProducts}
    />
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  card: { gap: 14, marginBottom: 8, padding: layout.screenPadding, backgroundColor: colors.white },
  order: { gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  total: { flex: 1, textAlign: 'right' },
}));
