import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import type { CartLine } from '@/features/cart/models/CartLine';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import { groupByOffer, type OfferGroup } from '../models/groupByOffer';
import { OrderItemRow } from './OrderItemRow';

interface Props {
  groups: readonly OfferGroup[];
  onPress?: (entry: CartLine) => void;
}

/** Articles of one offer share a frame and a price. */
export const OfferGroupRows = ({ groups, onPress }: Props) =>
  groups.map(({ offer, total, entries }) => {
    const rows = entries.map((entry) => (
      <OrderItemRow
        key={`${entry.entryNumber}/${entry.productCode}/${entry.status}`}
        entry={entry}
        isJoined={offer !== ''}
        onPress={onPress}
      />
    ));
    if (!offer) return rows;
    return (
      <View key={`offer/${entries[0].entryNumber}`} style={styles.frame} testID="offerGroup">
        <View style={styles.head}>
          <Text type="small" textType="bold" style={styles.offer}>
            {offer}
          </Text>
          <Text type="small" textType="bold" testID="txtOfferTotal">
            {priceText(total)}
          </Text>
        </View>
        {rows}
      </View>
    );
  });

/** The articles of an order. */
export const OrderItemRows = ({ entries }: { entries: readonly CartLine[] }) => (
  <OfferGroupRows groups={groupByOffer(entries)} />
);

const styles = createStyles(({ colors }) => ({
  frame: { gap: 12, padding: 12, borderWidth: 1, borderRadius: 10, borderColor: colors.veryLightGray },
  head: { flexDirection: 'row', gap: 12 },
  offer: { flex: 1, color: colors.emerald },
}));
