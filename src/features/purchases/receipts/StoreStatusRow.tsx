import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import type { Receipt } from './Receipt';

type Props = Pick<Receipt, 'status' | 'isReturn'>;

export const ReceiptStatus = ({ status, isReturn }: Props) =>
  status !== '' && (
    <View style={[styles.tag, isReturn && styles.returned]}>
      <Text
        type="small"
        textType="bold"
        style={isReturn ? styles.returnedText : styles.text}
        testID="statusText"
      >
        {status}
      </Text>
    </View>
  );

/** Store of a purchase, and whether it was returned. */
export const StoreStatusRow = ({ location, ...status }: Props & Pick<Receipt, 'location'>) => (
  <View style={styles.row}>
    <Text textType="bold" numberOfLines={1} style={styles.place} testID="locationName">
      {location}
    </Text>
    <ReceiptStatus {...status} />
  </View>
);

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  place: { flex: 1 },
  tag: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: colors.freshGreenOverlay,
  },
  text: { color: colors.jade },
  returned: { backgroundColor: colors.roseWhite },
  returnedText: { color: colors.frenchRose },
}));
