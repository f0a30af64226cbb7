import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Image } from '@/components/image/Image';
import { Text } from '@/components/text/Text';
import { flattenEntries } from '@/features/cart/models/entrySections';
import type { Order } from '@/features/orders/models/Order';
import { paidText } from '@/features/orders/models/paymentsOf';
import { createStyles } from '@/theme/createStyles';
import { OrderHead } from './OrderHead';

const MOST_PICTURES = 4;

interface Props {
  order: Order;
  onPress: (order: Order) => void;
}

/** An order in the history with its articles, cost and state. */
export function OrderCard({ order, onPress }: Props) {
  const articles = flattenEntries(order.entries);
  const hiddenCount = articles.length - MOST_PICTURES;
  return (
    <Touchable onPress={() => onPress(order)} style={styles.card} testID={`order_${order.code}`}>
      <OrderHead order={order} />
      <View style={styles.row}>
        {articles.slice(0, MOST_PICTURES).map(({ entryNumber, productCode, status, thumbnailImage }) => (
          <Image
            key={`${entryNumber}/${productCode}/${status}`}
            uri={thumbnailImage}
            width={52}
            height={65}
            resizeMode="cover"
            style={styles.picture}
          />
        ))}
        {hiddenCount > 0 && <Text isQuiet>{`+${hiddenCount}`}</Text>}
        <Text textType="bold" style={styles.total}>
          {paidText(order)}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: { gap: 14, marginBottom: 8, padding: layout.screenPadding, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.snow },
  total: { flex: 1, textAlign: 'right' },
}));
